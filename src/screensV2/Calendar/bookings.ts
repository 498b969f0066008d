import type { Booking, BookingSlot, BookingStatus } from '@/core/records/calendar';
import { colors, theme } from '@/core/theme';
import { clockAfter } from '@/core/time/days';
import { convertTimezoneForTimeV4, formatTime } from '@/core/time/zones';

/** A status that is not known here shows as the server names it. */
export const statusOf = (status = '') =>
  statuses[status as BookingStatus] ?? { label: status.replaceAll('_', ' '), color: colors.gray };

const statuses: Record<BookingStatus, { label: string; color: string }> = {
  pending: { label: 'Pending', color: colors.primary },
  no_action: { label: 'No Action', color: colors.warn },
  reschedule: { label: 'Reschedule', color: colors.warn },
  complete: { label: 'Complete', color: colors.success },
  cancelled: { label: 'Cancelled', color: colors.danger },
};

/** A booking's day and times on the member's clock. */
export function timesOf({ start_date_time, end_date_time, time_zone }: Booking, userTimeZone: string) {
  const start = convertTimezoneForTimeV4(start_date_time, time_zone, userTimeZone);
  const end = convertTimezoneForTimeV4(end_date_time, time_zone, userTimeZone);
  const { date, time } = theme.dateTimeFormats;
  return { date: formatTime(start, date), time: `${formatTime(start, time)} - ${formatTime(end, time)}` };
}

/** A call can be moved or cancelled while more than so many whole hours remain before it. */
export function canChange(booking: Booking, beforeHours: number, now = Date.now()) {
  const { start_date_time, time_zone, status } = booking;
  const start = convertTimezoneForTimeV4(start_date_time, time_zone, time_zone).valueOf();
  const isOver = status === 'complete' || status === 'cancelled';
  return !isOver && Math.trunc((start - now) / 3_600_000) > beforeHours;
}

export type ChosenSlot = Pick<BookingSlot, 'slot_id' | 'start_time' | 'slot_duration'>;

/** What is booked now. Slots are on the clock of the booking's zone, and so is this. */
export const bookedSlot = ({ slot_id, slot_duration, ...booking }: Booking): ChosenSlot => ({
  slot_id,
  slot_duration,
  start_time: formatTime(
    convertTimezoneForTimeV4(booking.start_date_time, booking.time_zone, booking.time_zone),
    theme.dateTimeFormats.time,
  ),
});

export const writtenSlot = ({ start_time, slot_duration }: ChosenSlot) =>
  `${start_time} - ${clockAfter(start_time, slot_duration)}`;
