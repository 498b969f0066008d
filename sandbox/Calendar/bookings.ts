import type { Booking, BookingSlot } from '../../src/core/records/calendar.ts';
import { digits, text } from '../server/fields.ts';
import { type MemberCall, member, Refusal } from '../server/routes.ts';
import { momentOf } from '../server/time.ts';
import { records } from '../server/world.ts';
import { weekdayOf } from './occurrences.ts';
import { ownBookings } from './seed.ts';

/** A call can be moved or cancelled until so many hours before it. */
const hoursBefore = 24;

const bookings = records((_, world) => new Map([['member-maya', ownBookings(world.now())]]));

const own = ({ world, member: self }: MemberCall) => bookings(world).get(self._id) ?? [];

function bookingOf(call: MemberCall, id: unknown) {
  const found = own(call).find(one => one._id === id);
  if (!found) throw new Refusal(404, 'This booking is no longer there');
  return found;
}

function openOne(call: MemberCall) {
  const booking = bookingOf(call, call.params['id']);
  const left = momentOf(booking.start_date_time, booking.time_zone).getTime() - call.world.now().getTime();
  if (['complete', 'cancelled'].includes(booking.status) || left < hoursBefore * 3_600_000)
    throw new Refusal(400, 'This booking can no longer be changed');
  return booking;
}

member('GET', 'api/member/bookings/list', { query: { page: digits, limit: digits } }, call => {
  const limit = Number(call.query['limit']);
  const from = Number(call.query['page']) * limit;
  return {
    bookings: own(call).slice(from, from + limit),
    total_count: own(call).length,
    hours_for_pass_booking: hoursBefore,
  };
});

member('GET', 'api/member/cancel_booking/:id', {}, call => {
  openOne(call).status = 'cancelled';
  return { message: 'Your booking has been cancelled' };
});

const clock = (minutes: number) => {
  const hour = Math.floor(minutes / 60);
  const parts = [hour % 12 || 12, minutes % 60].map(part => String(part).padStart(2, '0'));
  return `${parts.join(':')} ${hour < 12 ? 'AM' : 'PM'}`;
};

/** The free times of a day ("2027/01/05") on the clock of the booking's zone. Sundays have none. */
function slotsOn({ world }: MemberCall, date: string, { time_zone, slot_duration }: Booking): BookingSlot[] {
  if (!/^\d{4}\/\d\d\/\d\d$/.test(date)) throw new Refusal(400, 'This is no date');
  const day = date.replaceAll('/', '-');
  if (weekdayOf(day) === 0) return [];
  return Array.from({ length: 9 }, (_, i) => 9 * 60 + i * 60).flatMap(start => {
    const time = `${String(start / 60).padStart(2, '0')}:00`;
    if (momentOf(`${day} ${time}`, time_zone) < world.now()) return [];
    const end_time = clock(start + slot_duration);
    return [{ slot_id: `slot-${time}`, start_time: clock(start), end_time, slot_duration }];
  });
}

member('POST', 'api/member/slots/list', { body: { date: text, booking_id: text } }, call => ({
  slots: slotsOn(call, String(call.body['date']), bookingOf(call, call.body['booking_id'])),
}));

member('PUT', 'api/member/booking/update/:id', { body: { date: text, slot_id: text, time: text } }, call => {
  const booking = openOne(call);
  const { date, slot_id, time } = call.body as Record<string, string>;
  const day = String(date).replaceAll('/', '-');
  const start = booking.start_date_time.slice(11, 16).split(':').map(Number);
  const isSame =
    day === booking.date && slot_id === booking.slot_id && time === clock(start[0]! * 60 + start[1]!);
  if (isSame) return { message: 'Your booking has been updated', booking };
  const slot = slotsOn(call, String(date), booking).find(
    one => one.slot_id === slot_id && one.start_time === time,
  );
  if (!slot) throw new Refusal(409, 'This time is no longer free');
  const hour = slot.slot_id.slice(5, 7);
  Object.assign(booking, {
    date: day,
    start_date_time: `${day} ${hour}:00:00`,
    end_date_time: `${day} ${hour}:${String(slot.slot_duration).padStart(2, '0')}:00`,
    slot_id: slot.slot_id,
    status: 'reschedule',
  });
  return { message: 'Your booking has been updated', booking };
});
