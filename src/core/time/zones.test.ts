import {
  convertTimezoneForTime,
  convertTimezoneForTimeV2,
  convertTimezoneForTimeV3,
  convertTimezoneForTimeV4,
  convertTimezoneToRegion,
  formatTime,
} from './zones';

const pattern = 'YYYY-MM-DD HH:mm:ss';
const zones = (adminTimeZone: string, userTimeZone: string) => ({ adminTimeZone, userTimeZone });

// The same server text is read in different ways, on purpose
test.each([
  [
    'an offset is a moment',
    convertTimezoneForTime('2024-03-01T10:15:00.000Z', 'Europe/London', 'Asia/Kolkata'),
    '2024-03-01 15:45:00',
  ],
  [
    'no offset is a clock',
    convertTimezoneForTime('2024-07-01 10:15', 'Europe/London', 'UTC'),
    '2024-07-01 09:15:00',
  ],
  [
    'V2 takes the zones',
    convertTimezoneForTimeV2('2024-07-01 10:15', zones('Europe/London', 'UTC')),
    '2024-07-01 09:15:00',
  ],
  [
    'V3 passes over "Z"',
    convertTimezoneForTimeV3('2024-07-01T10:15:00.000Z', zones('Europe/London', 'UTC')),
    '2024-07-01 09:15:00',
  ],
  [
    'V3 takes a date alone',
    convertTimezoneForTimeV3('2024-07-01', zones('UTC', 'UTC')),
    '2024-07-01 00:00:00',
  ],
  [
    'V4 drops the seconds',
    convertTimezoneForTimeV4('2024-07-01 10:15:59', 'UTC', 'Europe/London'),
    '2024-07-01 11:15:00',
  ],
  [
    'a text for a region is UTC',
    convertTimezoneToRegion('2024-07-01 10:15:00', zones('Asia/Kolkata', 'Europe/London')),
    '2024-07-01 11:15:00',
  ],
  [
    'a moment for a region stays',
    convertTimezoneToRegion(new Date('2024-07-01T10:15:00Z'), zones('UTC', 'Europe/London')),
    '2024-07-01 11:15:00',
  ],
  [
    'a clock that was skipped',
    convertTimezoneForTime('2024-03-31 01:30', 'Europe/London', 'Europe/London'),
    '2024-03-31 02:30:00',
  ],
  [
    'a clock that came twice',
    convertTimezoneForTime('2024-10-27 01:30', 'Europe/London', 'UTC'),
    '2024-10-27 00:30:00',
  ],
  ['no time', convertTimezoneForTime(null, 'UTC', 'UTC'), ''],
  ['no time for V3', convertTimezoneForTimeV3(undefined, zones('UTC', 'UTC')), ''],
  ['no date at all', convertTimezoneForTimeV3('soon', zones('UTC', 'UTC')), ''],
])('%s', (_, time, written) => {
  expect(formatTime(time, pattern)).toBe(written);
});
