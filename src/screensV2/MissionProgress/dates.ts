import type { MissionRecord } from '@/core/records/mission';
import { deviceTime } from '@/core/time/zones';

/** From when to when a quest runs; a mission begins when its member begins. */
export const questDates = ({ type, start_date, end_date }: MissionRecord) =>
  type === 'quest'
    ? [start_date, end_date]
        .map(date => deviceTime(date, 'DD MMM'))
        .filter(Boolean)
        .join('  -  ')
    : '';
