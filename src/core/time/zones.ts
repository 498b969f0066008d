import type { Moment } from 'moment';
import moment from 'moment-timezone/builds/moment-timezone-with-data-1970-2030';

type Time = string | Date | Moment | null | undefined;
type Zones = { adminTimeZone: string; userTimeZone: string };

/** An unknown zone is taken as the device's own. */
export const knownZone = (zone: string) => (zone && moment.tz.zone(zone) ? zone : moment.tz.guess());

const serverClock = /^(\d{4})-(0[1-9]|1[0-2])-(0[1-9]|[12]\d|3[01])[ T](\d\d):(\d\d)(?::(\d\d))?/;

/**
 * When the clock on a wall of the zone shows what a text begins with. The server's own forms, read several times
 * faster than by the library: every row of a list has such a time. Nothing for other forms.
 */
function momentOnWall(text: string, zone: string) {
  const digits = serverClock.exec(text);
  const known = digits && moment.tz.zone(zone);
  if (!known) return undefined;
  const [year = 0, month = 1, ...rest] = digits.slice(1).map(part => Number(part ?? 0));
  const wall = Date.UTC(year, month - 1, ...rest);
  return wall + known.parse(wall) * 60_000;
}

/** The digits of a time, read as the clock on a wall of one zone and shown in another; an offset is passed over. */
function convertClock(time: Time, fromZone: string, toZone: string, isInMinutes = false) {
  const [from, to] = [knownZone(fromZone), knownZone(toZone)];
  const quick =
    typeof time === 'string' ? momentOnWall(isInMinutes ? time.slice(0, 16) : time, from) : undefined;
  if (quick !== undefined) return moment.tz(quick, to);
  const pattern = isInMinutes ? 'YYYY-MM-DD HH:mm' : 'YYYY-MM-DD HH:mm:ss';
  const text = typeof time === 'string' ? time : moment(time ?? null).format(pattern);
  return moment.tz(text, pattern, from).tz(to);
}

/** A text with an offset is that moment, a text without one a clock in `fromZone`; "" for no time. */
export function convertTimezoneForTime(time: Time, fromZone: string, toZone: string): Moment | '' {
  if (!time) return '';
  if (typeof time === 'string') {
    const hasNoOffset = time.length === 19 && time[16] === ':';
    const quick = hasNoOffset
      ? momentOnWall(time, knownZone(fromZone))
      : time.endsWith('Z') && Date.parse(time);
    if (quick) return moment.tz(quick, knownZone(toZone));
  }
  return moment.tz(time, knownZone(fromZone)).tz(knownZone(toZone));
}

export const convertTimezoneForTimeV2 = (time: Time, zones: Zones) =>
  convertTimezoneForTime(time, zones.adminTimeZone, zones.userTimeZone);

/** Always a clock in the admin's zone, whatever offset the text names. */
export const convertTimezoneForTimeV3 = (time: Time, zones: Zones) =>
  convertClock(time, zones.adminTimeZone, zones.userTimeZone);

/** As V3, between two given zones, in whole minutes. */
export const convertTimezoneForTimeV4 = (time: Time, fromZone: string, toZone: string) =>
  convertClock(time, fromZone, toZone, true);

/** A text is a clock in UTC, a date-time its own moment. */
export const convertTimezoneToRegion = (time: Time, zones: Zones) =>
  typeof time === 'string'
    ? convertClock(time, 'UTC', zones.userTimeZone)
    : moment(time).clone().tz(knownZone(zones.userTimeZone));

/** Whether the device shows another time than the clocks of a zone. */
export const isElsewhere = (zone: string, at: number) =>
  moment.tz(at, knownZone(zone)).utcOffset() !== moment(at).utcOffset();

/** Writes a converted time; "" when there is none or it could not be read. */
export const formatTime = (time: Moment | '' | null | undefined, pattern: string) =>
  time && time.isValid() ? time.format(pattern) : '';

/** How long ago a converted time was, in words. A server whose clock is a little ahead is not in the future. */
export const ageOf = (time: Moment | '', now: number) =>
  time && time.isValid() ? moment.min(time, moment(now)).from(now) : '';

/** A moment as the device's clock shows it, a text without an offset as it stands; "" when there is none. */
export const deviceTime = (time: string | undefined, pattern: string) =>
  formatTime(time ? moment(time) : undefined, pattern);
