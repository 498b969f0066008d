import type { CalendarEvent } from '@/core/records/calendar';
import { dayAfter, weekdayOf, writtenDay } from '@/core/time/days';
import { convertTimezoneForTimeV3, formatTime } from '@/core/time/zones';

export type View = 'month' | 'week' | 'day';
type Zones = { adminTimeZone: string; userTimeZone: string };

export const viewOf = (value: unknown): View => (value === 'week' || value === 'day' ? value : 'month');

/** The first and the last day that a view shows. Weeks begin on Monday; a Sunday looks ahead to the next one. */
export function rangeOf(view: View, day: string): [string, string] {
  if (view === 'day') return [day, day];
  if (view === 'week') {
    const monday = dayAfter(day, 1 - weekdayOf(day));
    return [monday, dayAfter(monday, 6)];
  }
  const first = `${day.slice(0, 7)}-01`;
  return [first, dayAfter(dayAfter(first, 1, 'month'), -1)];
}

/**
 * More days than are shown: the server may cut them by its own clock, which can be a day off for the member, and may
 * leave the last one out.
 */
export const daysToAskFor = ([first, last]: [string, string]) => ({
  start_date: dayAfter(first, -1),
  end_date: dayAfter(last, 2),
});

export function headingOf(view: View, day: string) {
  if (view === 'day') return writtenDay(day, 'dddd DD, YYYY');
  const [first, last] = rangeOf(view, day);
  return `${writtenDay(first, 'MMMM D')} - ${writtenDay(last, 'MMMM D, YYYY')}`;
}

/** An occurrence on the member's clock. */
export type Placed = { event: CalendarEvent; day: string; times: string; starts: number };

/** Puts each occurrence on the day on which it starts for the member. */
export const placed = (events: CalendarEvent[], zones: Zones): Placed[] =>
  events.map(event => {
    const start = convertTimezoneForTimeV3(event.start_date_time, zones);
    const end = convertTimezoneForTimeV3(event.end_date_time, zones);
    return {
      event,
      day: formatTime(start, 'YYYY-MM-DD'),
      times: [formatTime(start, 'hh:mm A'), formatTime(end, 'hh:mm A')].filter(Boolean).join(' -- '),
      starts: start ? start.valueOf() : 0,
    };
  });

/** The occurrences of some days, day by day and earliest first. */
export function byDay(occurrences: Placed[], [first, last]: [string, string]) {
  const shown = occurrences
    .filter(({ day }) => day >= first && day <= last)
    .toSorted((one, other) => one.starts - other.starts);
  return [...new Set(shown.map(({ day }) => day))].map(day => ({
    day,
    occurrences: shown.filter(one => one.day === day),
  }));
}
