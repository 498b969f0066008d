export type RecurringType = 'daily' | 'weekly' | 'monthly';
export type ReminderUnit = 'days' | 'minutes' | 'hours';

/** Tells the member some time before an event. */
export type EventReminder = {
  notification_title: string;
  notify_before_unit: ReminderUnit;
  /** As typed, or as a number. */
  notify_before_time: string | number;
};

/** One occurrence of an event: a recurring one has many. */
export type CalendarEvent = {
  _id: string;
  /** The event that it belongs to. */
  event_id: string;
  event_slug: string;
  title: string;
  /** Hexadecimal, or one of a few names. */
  color: string;
  /** HTML */
  description?: string;
  /** Clocks in the admin's zone: "2027-01-05 18:30:00". */
  start_date_time: string;
  end_date_time: string;
  /** "member_user" for the member's own; the programme's can only be read. */
  action_by?: string;
  recurring_type?: RecurringType;
  /** 0 for Sunday to 6 for Saturday. */
  weekday?: number[];
  notify_before?: EventReminder[];
};

/** The Google account whose calendar the programme's server may use. */
export type GoogleAccount = { picture?: string; name?: string; email?: string };

export type BookingStatus = 'pending' | 'no_action' | 'reschedule' | 'complete' | 'cancelled';

/** A booked call. */
export type Booking = {
  _id: string;
  page?: { sale_page_title?: string } | null;
  /** The day of the call in its own zone. */
  date: string;
  /** Clocks in `time_zone`: "2027-01-05 18:30:00". */
  start_date_time: string;
  end_date_time: string;
  time_zone: string;
  status: BookingStatus;
  slot_id: string;
  /** In minutes. */
  slot_duration: number;
};

/** A free time for a call, on the clock of the booking's zone: "09:30 AM". */
export type BookingSlot = { slot_id: string; start_time: string; end_time: string; slot_duration: number };
