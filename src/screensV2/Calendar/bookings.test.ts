import type { Booking } from '@/core/records/calendar';

import { bookedSlot, canChange, timesOf, writtenSlot } from './bookings';

const booking = (start: string, end = start, more: Partial<Booking> = {}) =>
  ({
    start_date_time: start,
    end_date_time: end,
    time_zone: 'America/New_York',
    status: 'pending',
    slot_id: 'slot',
    slot_duration: 45,
    ...more,
  }) as Booking;

test('a call in another zone has its day and times on the member’s clock', () => {
  const late = booking('2027-01-05 20:30:00', '2027-01-05 21:15:00');
  expect(timesOf(late, 'Europe/London')).toEqual({ date: '06-01-2027', time: '01:30 AM - 02:15 AM' });
  expect(timesOf(late, 'America/New_York').date).toBe('05-01-2027');
  expect(writtenSlot(bookedSlot(late))).toBe('08:30 PM - 09:15 PM');
  expect(writtenSlot(bookedSlot(booking('2027-01-05 23:30:00')))).toBe('11:30 PM - 12:15 AM');
});

// New York: five hours behind UTC
test.each([
  ['25 hours before', '2027-01-04T14:00:00Z', {}, true],
  ['24 and a half', '2027-01-04T14:30:00Z', {}, false],
  ['over', '2027-01-09T14:30:00Z', {}, false],
  ['cancelled', '2027-01-01T00:00:00Z', { status: 'cancelled' }, false],
  ['complete', '2027-01-01T00:00:00Z', { status: 'complete' }, false],
] as const)('changing a call: %s', (_, now, more, can) =>
  expect(canChange(booking('2027-01-05 10:00:00', undefined, more), 24, Date.parse(now))).toBe(can),
);
