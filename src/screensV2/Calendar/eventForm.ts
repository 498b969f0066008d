import type { Mistake } from '@/components/layout/FormScroll';
import type { CalendarEvent, EventReminder, RecurringType, ReminderUnit } from '@/core/records/calendar';
import { completed } from '@/core/session/keptAs';
import { clockOfMember, dayAfter, weekdayOf } from '@/core/time/days';
import { convertTimezoneForTimeV3, formatTime } from '@/core/time/zones';
import type { EventFields } from './api';

type Zones = { adminTimeZone: string; userTimeZone: string };

/** What the member sees and changes; days and times are those of the member's clock. */
export type EventForm = {
  title: string;
  color: string;
  recurringType: RecurringType;
  weekdays: number[];
  startDate: string;
  startTime: string;
  endDate: string;
  endTime: string;
  description: string;
  reminders: EventReminder[];
};

export const recurringTypes: RecurringType[] = ['daily', 'weekly', 'monthly'];

/** The count that a reminder starts with in a unit, and the largest that it takes. */
export const reminderUnits: Record<ReminderUnit, { start: number; most: number }> = {
  days: { start: 7, most: Number.POSITIVE_INFINITY },
  minutes: { start: 30, most: 60 },
  hours: { start: 24, most: 24 },
};

export const newReminder = (): EventReminder => ({
  notification_title: '',
  notify_before_unit: 'minutes',
  notify_before_time: '30',
});

export function newForm(): EventForm {
  const date = clockOfMember('YYYY-MM-DD');
  const time = clockOfMember('HH:mm');
  return {
    title: '',
    color: '#000000',
    recurringType: 'daily',
    weekdays: [weekdayOf(date)],
    startDate: date,
    startTime: time,
    endDate: date,
    endTime: time,
    description: '',
    reminders: [newReminder()],
  };
}

export function formOf(event: CalendarEvent, zones: Zones): EventForm {
  const clock = (text: string, pattern: string) => formatTime(convertTimezoneForTimeV3(text, zones), pattern);
  const { start_date_time: start, end_date_time: end } = event;
  const startDate = clock(start, 'YYYY-MM-DD');
  return {
    title: event.title,
    color: event.color,
    recurringType: event.recurring_type ?? 'daily',
    weekdays: event.weekday ?? [weekdayOf(startDate)],
    startDate,
    startTime: clock(start, 'HH:mm'),
    endDate: clock(end, 'YYYY-MM-DD'),
    endTime: clock(end, 'HH:mm'),
    description: event.description ?? '',
    // One without a unit or a count could not be shown
    reminders: (event.notify_before ?? []).map(reminder => completed(newReminder(), reminder)),
  };
}

/** A new unit brings its own count; choosing the same one again changes nothing. */
export const withUnit = (reminder: EventReminder, unit: ReminderUnit): EventReminder =>
  reminder.notify_before_unit === unit
    ? reminder
    : { ...reminder, notify_before_unit: unit, notify_before_time: reminderUnits[unit].start };

/** What keeps the form from being sent: an empty count is told before any that is too large. */
export function problemIn({ title, color, startDate, endTime, reminders }: EventForm): Mistake | undefined {
  if (!title) return { part: 'title', text: 'Please enter event title.' };
  if (!color) return { part: 'color', text: 'Please enter event color.' };
  if (!startDate) return { part: 'Start', text: 'Please enter event start Date.' };
  if (!endTime) return { part: 'End', text: 'Please enter event end time.' };
  const empty = reminders.findIndex(one => String(one.notify_before_time) === '');
  if (empty >= 0)
    return { part: reminderPart(empty), text: `Please enter time of Notification ${empty + 1}` };
  const large = reminders.findIndex(
    one => Number(one.notify_before_time) > reminderUnits[one.notify_before_unit].most,
  );
  const unit = reminders[large]?.notify_before_unit;
  return (
    unit && {
      part: reminderPart(large),
      text: `Notification ${large + 1} ${unit} must be less or eqal to ${reminderUnits[unit].most} `,
    }
  );
}

/** The part of the form that holds a reminder. */
export const reminderPart = (index: number) => `reminder ${index}`;

/** Whether a change concerns the other occurrences, too: then the member says which ones. */
export const movesEvent = (form: EventForm, start: EventForm) =>
  (['title', 'startDate', 'startTime', 'endDate', 'endTime'] as const).some(
    field => form[field] !== start[field],
  );

export const fieldsOf = (form: EventForm): EventFields => ({
  title: form.title,
  color: form.color,
  start_date: form.startDate,
  start_time: form.startTime,
  end_date: form.endDate,
  end_time: form.endTime,
  description: form.description,
  is_notify_user: form.reminders.length > 0,
  notify_before: form.reminders,
});

export const recurrenceOf = ({ recurringType, weekdays, startDate }: EventForm) => ({
  recurring_type: recurringType,
  weekday: recurringType === 'weekly' ? weekdays : [weekdayOf(startDate)],
});

/** The first day on which a new event takes place. */
export function firstDayOf(form: EventForm) {
  const { weekday } = recurrenceOf(form);
  const week = Array.from({ length: 7 }, (_, i) => dayAfter(form.startDate, i));
  return week.find(day => weekday.includes(weekdayOf(day))) ?? form.startDate;
}
