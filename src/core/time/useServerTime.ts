import { useApp } from '../store';
import { ageOf, convertTimezoneForTimeV2, convertTimezoneForTimeV3, formatTime } from './zones';

/** Writes the server's times in the member's zone. */
export function useServerTime() {
  const adminTimeZone = useApp(state => state.adminTimeZone);
  const userTimeZone = useApp(state => state.userTimeZone);
  const zones = { adminTimeZone, userTimeZone };
  return {
    /** Of a text that is a clock in the admin's zone, whatever offset it names. */
    clock: (text: string | undefined, pattern: string) =>
      formatTime(convertTimezoneForTimeV3(text, zones), pattern),
    /** Of a text that may name its offset. */
    moment: (text: string | undefined, pattern: string) =>
      formatTime(convertTimezoneForTimeV2(text, zones), pattern),
    /** How long ago they were: the first reads as `clock` does, the second as `moment`. */
    clockAge: (text: string | undefined) => (text ? ageOf(convertTimezoneForTimeV3(text, zones)) : ''),
    momentAge: (text: string | undefined) => ageOf(convertTimezoneForTimeV2(text, zones)),
  };
}
