import { formatLessonTime } from './formatLessonTime';

test.each([
  ['00:05:00', '5m'],
  ['01:00:00', '1h 0m'],
  ['01:02:03', '1h 2m 3s'],
  ['00:00:00', '0s'],
  ['02:30', '2h 30m'],
  ['soon', '0s'],
])('%s is %s', (text, short) => expect(formatLessonTime(text)).toBe(short));
