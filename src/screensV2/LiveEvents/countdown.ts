import { convertTimezoneForTime, convertTimezoneForTimeV3, formatTime } from '@/core/time/zones';

import type { EventTimer } from './records';

type Zones = { adminTimeZone: string; userTimeZone: string };

/**
 * The moment to which a portal counts down; nothing when this member sees no countdown. Its day and its time are the
 * admin's: on the member's device the same date may be another day.
 */
export function countdownTarget(timer: EventTimer | undefined, memberKind: unknown, zones: Zones) {
  const { is_enable, show_for, event_date, event_time = '' } = timer ?? {};
  if (!is_enable || (show_for !== 'all' && show_for !== memberKind)) return undefined;
  const { adminTimeZone: admin } = zones;
  const day = formatTime(convertTimezoneForTime(event_date, admin, admin), 'YYYY-MM-DD');
  if (!day || !/^\d{1,2}:\d\d/.test(event_time)) return undefined;
  const target = convertTimezoneForTimeV3(`${day} ${event_time}:00`, zones);
  return target && target.isValid() ? target : undefined;
}
