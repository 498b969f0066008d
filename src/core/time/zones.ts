import type { Moment } from 'moment';
import moment from 'moment-timezone/builds/moment-timezone-with-data-1970-2030';

type Time = string | Date | Moment | null | undefined;
type Zones = { adminTimeZone: string; userTimeZone: string };

const wallClock = 'YYYY-MM-DD HH:mm:ss';

/** An unknown zone is taken as the device's own. */
export const knownZone = (zone: string) => (zone && moment.tz.zone(zone) ? zone : moment.tz.guess());

/** The digits of a time, read as the clock on a wall of the zone; an offset in the text is passed over. */
const onTheWall = (time: Time, zone: string, pattern = wallClock) =>
  moment.tz(typeof time === 'string' ? time : moment(time ?? null).format(pattern), pattern, knownZone(zone));

/** A text with an offset is that moment, a text without one a clock in `fromZone`; "" for no time. */
export function convertTimezoneForTime(time: Time, fromZone: string, toZone: string): Moment | '' {
  if (!time) return '';
  const digits = typeof time === 'string' && /^(\d{4})-(\d\d)-(\d\d) (\d\d):(\d\d):(\d\d)$/.exec(time);
  const zone = digits && moment.tz.zone(knownZone(fromZone));
  if (!zone) return moment.tz(time, knownZone(fromZone)).tz(knownZone(toZone));
  // The server's own form, read five times faster: every row of a list has such a time
  const [year = 0, month = 1, ...rest] = digits.slice(1).map(Number);
  const wall = Date.UTC(year, month - 1, ...rest);
  return moment.tz(wall + zone.parse(wall) * 60_000, knownZone(toZone));
}

export const convertTimezoneForTimeV2 = (time: Time, zones: Zones) =>
  convertTimezoneForTime(time, zones.adminTimeZone, zones.userTimeZone);

/** Always a clock in the admin's zone, whatever offset the text names. */
export const convertTimezoneForTimeV3 = (time: Time, zones: Zones) =>
  onTheWall(time, zones.adminTimeZone).tz(knownZone(zones.userTimeZone));

/** As V3, between two given zones, in whole minutes. */
export const convertTimezoneForTimeV4 = (time: Time, fromZone: string, toZone: string) =>
  onTheWall(time, fromZone, 'YYYY-MM-DD HH:mm').tz(knownZone(toZone));

/** A text is a clock in UTC, a date-time its own moment. */
export const convertTimezoneToRegion = (time: Time, zones: Zones) =>
  (typeof time === 'string' ? onTheWall(time, 'UTC') : moment(time))
    .clone()
    .tz(knownZone(zones.userTimeZone));

/** Writes a converted time; "" when there is none or it could not be read. */
export const formatTime = (time: Moment | '' | null | undefined, pattern: string) =>
  time && time.isValid() ? time.format(pattern) : '';

/** How long ago a converted time was, in words. A server whose clock is a little ahead is not in the future. */
export const ageOf = (time: Moment | '') =>
  time && time.isValid() ? moment.min(time, moment()).fromNow() : '';

/** A moment as the device's clock shows it, a text without an offset as it stands; "" when there is none. */
export const deviceTime = (time: string | undefined, pattern: string) =>
  formatTime(time ? moment(time) : undefined, pattern);
