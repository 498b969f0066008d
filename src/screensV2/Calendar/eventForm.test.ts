import type { CalendarEvent, EventReminder, ReminderUnit } from '@/core/records/calendar';

import { firstDayOf, formOf, movesEvent, problemIn, recurrenceOf, withUnit } from './eventForm';

const reminder = (notify_before_time: string | number, notify_before_unit: ReminderUnit): EventReminder => ({
  notification_title: '',
  notify_before_time,
  notify_before_unit,
});
const event = {
  title: 'Walk',
  color: 'green',
  start_date_time: '2027-03-20 23:30:00',
  end_date_time: '2027-03-21 00:30:00',
  notify_before: [{ notify_before_time: 15, notify_before_unit: undefined }],
} as object as CalendarEvent;
const zones = { adminTimeZone: 'Europe/London', userTimeZone: 'Asia/Kolkata' };
const form = formOf(event, zones);

test.each([
  ['blanks are a title', { title: ' ' }, undefined],
  ['no title', { title: '' }, 'Please enter event title.'],
  [
    'the most',
    { reminders: [reminder(24, 'hours'), reminder('60', 'minutes'), reminder('365', 'days')] },
    undefined,
  ],
  [
    'too many hours',
    { reminders: [reminder(1, 'days'), reminder('25', 'hours')] },
    'Notification 2 hours must be less or eqal to 24 ',
  ],
  [
    'too many minutes',
    { reminders: [reminder('61', 'minutes')] },
    'Notification 1 minutes must be less or eqal to 60 ',
  ],
  [
    'empty comes first',
    { reminders: [reminder('90', 'minutes'), reminder('', 'days')] },
    'Please enter time of Notification 2',
  ],
  ['zero is a count', { reminders: [reminder(0, 'days')] }, undefined],
])('%s', (_, change, problem) => expect(problemIn({ ...form, ...change })?.text).toBe(problem));

test('an event opens with the times of the member, and asks for a scope only when it moves', () => {
  expect(form).toMatchObject({
    startDate: '2027-03-21',
    startTime: '05:00',
    endDate: '2027-03-21',
    endTime: '06:00',
    weekdays: [0],
    reminders: [reminder('15', 'minutes')],
  });
  expect(
    movesEvent({ ...form, color: 'blue', description: 'x', reminders: [reminder(1, 'days')] }, form),
  ).toBe(false);
  expect(movesEvent({ ...form, endTime: '06:01' }, form)).toBe(true);
});

test('a new unit brings its count, the same one keeps what was typed', () => {
  const typed = reminder('45', 'minutes');
  expect(withUnit(typed, 'minutes')).toBe(typed);
  expect(withUnit(typed, 'hours')).toEqual(reminder(24, 'hours'));
});

// 2027-03-21 is a Sunday
test.each([
  ['daily', [3, 1], [0], '2027-03-21'],
  ['weekly', [3, 1], [3, 1], '2027-03-22'],
  ['weekly', [], [], '2027-03-21'],
] as const)('%s on %j', (recurringType, weekdays, weekday, first) => {
  const changed = { ...form, recurringType, weekdays: [...weekdays] };
  expect(recurrenceOf(changed).weekday).toEqual(weekday);
  expect(firstDayOf(changed)).toBe(first);
});
