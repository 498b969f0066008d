import { countdownParts, reminderMoment, secondsUntil, targetMoment } from './countdown';

const now = (time: string) => jest.useFakeTimers({ now: new Date(time) });
afterEach(() => jest.useRealTimers());

// London keeps summer time in June: its clock is an hour ahead of these moments
test.each([
  ['three and a half hours before', '2026-06-10T16:30:20Z', '3', 12_580],
  ['the first minute of the time before it', '2026-06-10T16:00:59Z', 3, undefined],
  ['the last minute', '2026-06-10T19:59:30Z', 3, 30],
  ['the very minute', '2026-06-10T20:00:30Z', 3, undefined],
  ['half an hour late', '2026-06-10T20:30:00Z', 3, undefined],
  ['no setting', '2026-06-10T19:59:30Z', undefined, undefined],
])('a reminder at 21:00 in London, %s', (_, time, beforeHours, left) => {
  now(time);
  const reminder = reminderMoment('21:00', 'Europe/London', beforeHours);
  expect(reminder && secondsUntil(reminder)).toBe(left);
});

test.each([
  ['a moment to come', 1900, 1],
  ['a moment long past', -40_000, 0],
  ['no moment', NaN, 0],
])('seconds until %s', (_, ahead, left) => {
  now('2026-06-10T12:00:00Z');
  expect(secondsUntil(Date.now() + ahead)).toBe(left);
});

test('a date is read year, day, month', () => {
  expect(targetMoment('2024-05-10', true)).toBe(new Date(2024, 9, 5).valueOf());
  expect(targetMoment('2024-05-13', true)).toBeNaN();
});

test.each([
  [9 * 86_400 + 4 * 3600 + 5 * 60 + 6, '09 04 05 06'],
  [123 * 86_400 + 23 * 3600 + 59 * 60 + 59, '123 23 59 59'],
])('%d seconds are shown as %s', (seconds, parts) => expect(countdownParts(seconds).join(' ')).toBe(parts));
