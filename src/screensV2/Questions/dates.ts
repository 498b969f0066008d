import moment from 'moment-timezone/builds/moment-timezone-with-data-1970-2030';

import { formatTime } from '@/core/time/zones';

import type { NinetyDayPlan } from './records';

/** The day on which the goal of a 90-day plan will be reached. */
export const goalDay = ({ target_date }: NinetyDayPlan) =>
  target_date ? formatTime(moment(target_date).add(90, 'days'), 'DD MMM YYYY') : '';

/** Whether a plan ended before today. */
export const hasEnded = (plan?: NinetyDayPlan) =>
  Boolean(plan?.target_date) && moment(plan?.target_date).isBefore(moment(), 'day');
