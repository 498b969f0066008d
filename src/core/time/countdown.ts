import type { Moment } from 'moment';
import moment from 'moment-timezone/builds/moment-timezone-with-data-1970-2030';
import { useSyncExternalStore } from 'react';

import { knownZone } from './zones';

/** The seconds left until a moment, each time reckoned from the clock: a phone that slept is right at once. */
export function useSecondsLeft(until: number) {
  const left = () => secondsUntil(until);
  const tick = (listener: () => void) => {
    const timer = setInterval(() => {
      listener();
      if (left() === 0) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  };
  return useSyncExternalStore(tick, left);
}

/** Whole seconds until a moment; 0 when it has passed or is none. */
export const secondsUntil = (moment: number) => Math.max(0, Math.floor((moment - Date.now()) / 1000)) || 0;

/**
 * The moment at which a member's clock shows a reminder's time ("21:00") today. Nothing when it has passed, and when
 * more than `beforeHours` whole hours are left.
 */
export function reminderMoment(time: string, zone: string, beforeHours: number | string | undefined) {
  const now = moment.tz(knownZone(zone)).startOf('minute');
  const reminder = moment.tz(`${now.format('YYYY-MM-DD')} ${time}`, 'YYYY-MM-DD HH:mm', knownZone(zone));
  const hours = reminder.diff(now, 'hours', true);
  return hours > 0 && Math.floor(hours) <= Number(beforeHours ?? NaN) ? reminder.valueOf() : undefined;
}

/** A point in time; a date without a time is written year, day, month, and means its first moment. */
export const targetMoment = (time: string | Date | Moment, isDate: boolean) =>
  (isDate ? moment(time, 'YYYY-DD-MM', true) : moment(time)).valueOf();

const twoDigits = (count: number) => String(Math.floor(count)).padStart(2, '0');

/** Days, hours, minutes and seconds, each with two digits at least. */
export const countdownParts = (seconds: number) =>
  [seconds / 86_400, (seconds / 3600) % 24, (seconds / 60) % 60, seconds % 60].map(twoDigits);
