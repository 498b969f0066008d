import { useSyncExternalStore } from 'react';

import { useApp } from '../store';
import { ageOf, convertTimezoneForTimeV2, convertTimezoneForTimeV3, formatTime } from './zones';

function useZones() {
  const adminTimeZone = useApp(state => state.adminTimeZone);
  const userTimeZone = useApp(state => state.userTimeZone);
  return { adminTimeZone, userTimeZone };
}

/** Writes the server's times in the member's zone. */
export function useServerTime() {
  const zones = useZones();
  return {
    /** Of a text that is a clock in the admin's zone, whatever offset it names. */
    clock: (text: string | undefined, pattern: string) =>
      formatTime(convertTimezoneForTimeV3(text, zones), pattern),
    /** Of a text that may name its offset. */
    moment: (text: string | undefined, pattern: string) =>
      formatTime(convertTimezoneForTimeV2(text, zones), pattern),
  };
}

const minute = 60_000;
const presentMinute = () => Math.floor(Date.now() / minute) * minute;
const everyMinute = (listener: () => void) => {
  const timer = setInterval(listener, minute);
  return () => clearInterval(timer);
};

/** How long ago the server's times were, also when the page has stood for a while. They are read as by `useServerTime`. */
export function useAges() {
  const zones = useZones();
  const now = useSyncExternalStore(everyMinute, presentMinute, presentMinute);
  return {
    clockAge: (text: string | undefined) => (text ? ageOf(convertTimezoneForTimeV3(text, zones), now) : ''),
    momentAge: (text: string | undefined) => ageOf(convertTimezoneForTimeV2(text, zones), now),
  };
}
