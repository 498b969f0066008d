import { dayOfEntry, endOf, progressOf } from './progress';

const today = '2027-03-30';
const running = { challange_start_date: today, no_of_days: 21, challange_completed_days: 0 };

test.each([
  ['begun today', running, 1, 0],
  [
    'four days ago, two done',
    { ...running, challange_start_date: '2027-03-26', challange_completed_days: 2 },
    5,
    9,
  ],
  // The clocks have changed meanwhile
  ['over its end', { ...running, challange_start_date: '2027-03-06' }, 25, 0],
  ['two of three', { ...running, no_of_days: 3, challange_completed_days: 2 }, 1, 66],
  ['29 of 100', { ...running, no_of_days: 100, challange_completed_days: 29 }, 1, 29],
  ['without a length', { challange_start_date: today, challange_completed_days: 2 }, 1, 0],
  [
    'completed',
    {
      challange_start_date: '2027-02-01',
      challange_completed_date: '2027-02-21',
      challange_completed_days: 21,
      no_of_days: 21,
      is_complete: true,
    },
    21,
    100,
  ],
])('how far a challenge is: %s', (_, info, day, percent) =>
  expect(progressOf(info, today)).toMatchObject({ day, percent }),
);

test('a challenge that the member has not begun has no progress', () => {
  expect(progressOf(undefined)).toBeUndefined();
  expect(progressOf({})).toBeUndefined();
});

test('the last day counts in full, by the clock of the device', () => {
  expect(endOf({ challange_end_date: '2027-03-12' })).toBe(new Date(2027, 2, 13).getTime());
  expect(endOf({})).toBeUndefined();
});

test.each(['2027-07-05 00:00:00', '2027-07-04T23:00:00.000Z', '2027-07-05T00:00:00.000Z'])(
  'an entry stays on its day for members of every zone: %s',
  moment => expect(dayOfEntry(moment, 'Europe/London')).toBe('2027-07-05'),
);
