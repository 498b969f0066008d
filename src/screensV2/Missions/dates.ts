import moment from 'moment-timezone/builds/moment-timezone-with-data-1970-2030';

import { theme } from '@/core/theme';
import { deviceTime } from '@/core/time/zones';

/** The dates of missions and days stand as the server writes them, whatever zone the member is in. */
export const dateText = (time?: string) => deviceTime(time, theme.dateTimeFormats.date_v1);

/** When a day was completed: today, until the server has said so. */
export const completionDate = ({ completed_at }: { completed_at?: string }) =>
  dateText(completed_at ?? moment().format());

export const isAhead = (time?: string) => time !== undefined && moment(time).isAfter();
