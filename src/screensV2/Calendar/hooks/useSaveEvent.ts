import { showError } from '@/core/feedback';
import { useAddOnce } from '@/core/forms/useAddOnce';
import { openScreen } from '@/core/navigation';
import { announceChange } from '@/core/pages/changes';
import { useLeave } from '@/core/pages/useLeave';
import type { CalendarEvent } from '@/core/records/calendar';
import { call, succeeded } from '@/core/server';
import { getState } from '@/core/store';
import { useOnce } from '@/core/turns/useOnce';

import { addEvent, eventList, updateEvent } from '../api';
import { type EventForm, fieldsOf, firstDayOf, formOf, recurrenceOf } from '../eventForm';
import type { Scope } from '../scopes';
import { daysToAskFor } from '../views';

/** Sends an event to the server, one request at a time, and closes its form. */
export function useSaveEvent(event: CalendarEvent | undefined, onSaved: () => void) {
  const { running, once } = useOnce<'saving'>();
  const addOnce = useAddOnce(`event/${event?._id ?? ''}`);
  const leave = useLeave();

  const add = (form: EventForm) => {
    const first = firstDayOf(form);
    return addOnce(
      () => call(addEvent, { ...fieldsOf(form), ...recurrenceOf(form) }),
      () => call(eventList, { ...daysToAskFor([first, first]), default_caleder_value: 'day' }),
      ({ event: events = [] }) =>
        events
          .map(one => formOf(one, getState()))
          .some(
            ({ title, startDate, startTime, endTime }) =>
              title === form.title &&
              startDate === first &&
              startTime === form.startTime &&
              endTime === form.endTime,
          ),
    );
  };
  const save = (form: EventForm, scope: Scope) =>
    once('saving', async () => {
      const reply = event
        ? await call(updateEvent, {
            slug: event.event_slug,
            fields: { ...fieldsOf(form), iteration_id: event._id, update_type: scope },
          })
        : await add(form);
      announceChange('event', event?._id);
      if (!succeeded(reply)) return showError(reply, 'Alert');
      onSaved();
      // The event's own page closes with the form of a change
      leave(event && (() => openScreen('calendarList')));
    });
  return { isSaving: !!running, save };
}
