import { getState } from '@/core/store';
import { convertTimezoneForTime, convertTimezoneForTimeV2, formatTime } from '@/core/time/zones';

/** Today by the member's clock: "2027-01-31". */
export const todayOfMember = () => formatTime(convertTimezoneForTimeV2(new Date(), getState()), 'YYYY-MM-DD');

/** Screens hold "2027-01-31", the server writes "31-01-2027": this turns each into the other. */
export const turnDate = (date: string) => date.split('-').toReversed().join('-');

/** The month some months later: "2027-01" and 1 give "2027-02". */
export function monthAfter(month: string, by: number) {
  const first = new Date(`${month}-01T00:00:00Z`);
  first.setUTCMonth(first.getUTCMonth() + by);
  return first.toISOString().slice(0, 7);
}

/** The weeks of a month, from Monday on, with gaps where the neighbouring months lie. */
export function weeksOf(month: string) {
  const first = new Date(`${month}-01T00:00:00Z`);
  const gaps = (first.getUTCDay() + 6) % 7;
  const length = new Date(`${monthAfter(month, 1)}-01T00:00:00Z`).getTime() - first.getTime();
  const days = [
    ...Array.from({ length: gaps }, () => undefined),
    ...Array.from({ length: length / 86_400_000 }, (_, i) => `${month}-${String(i + 1).padStart(2, '0')}`),
  ];
  return Array.from({ length: Math.ceil(days.length / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, day) => days[week * 7 + day]),
  );
}

/** Writes a day in another pattern. What a text says about the time is passed over: a day has no zone. */
export const writtenDay = (text: string, pattern: string) =>
  formatTime(convertTimezoneForTime(text.slice(0, 10), 'UTC', 'UTC'), pattern);
