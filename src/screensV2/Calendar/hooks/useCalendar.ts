import { useEffect, useEffectEvent, useRef } from 'react';

import { useChanges } from '@/core/pages/changes';
import { useHeld } from '@/core/pages/useHeld';
import type { CalendarEvent } from '@/core/records/calendar';
import { call, succeeded } from '@/core/server';
import { useApp } from '@/core/store';
import { dayAfter, todayOfMember } from '@/core/time/days';

import { eventList } from '../api';
import { daysToAskFor, placed, rangeOf, type View } from '../views';

type Held = {
  view: View;
  day: string;
  events: CalendarEvent[];
  /** What the events are complete for; nothing before the first reply. */
  loaded?: [string, string];
  hasFailed: boolean;
};

/** The member's events round a day, as a month, a week or that day alone. The newest request decides. */
export function useCalendar(start: View) {
  const [drawn, held] = useHeld<Held>(() => ({
    view: start,
    day: todayOfMember(),
    events: [],
    hasFailed: false,
  }));
  const run = useRef(0);

  const load = async (change: Partial<Pick<Held, 'view' | 'day'>> = {}) => {
    const mine = ++run.current;
    held.change({ ...change, hasFailed: false });
    const { view, day } = held.now();
    const range = rangeOf(view, day);
    const reply = await call(eventList, { ...daysToAskFor(range), default_caleder_value: view });
    if (mine !== run.current) return;
    if (succeeded(reply)) held.change({ events: reply.event ?? [], loaded: range });
    else held.change({ hasFailed: true });
  };
  const first = useEffectEvent(() => void load());
  useEffect(() => {
    first();
    return () => {
      run.current += 1;
    };
  }, []);
  useChanges('event', () => void load({ view: 'month' }));

  const adminTimeZone = useApp(state => state.adminTimeZone);
  const userTimeZone = useApp(state => state.userTimeZone);
  const { view, day, events, loaded, hasFailed } = drawn;
  const [firstDay, lastDay] = rangeOf(view, day);
  return {
    view,
    day,
    occurrences: placed(events, { adminTimeZone, userTimeZone }),
    /** Whether all events of the shown days are there: only then "none" means none. */
    isComplete: !!loaded && loaded[0] <= firstDay && loaded[1] >= lastDay,
    isFirst: !loaded && !hasFailed,
    hasFailed,
    show: (next: View) => load({ view: next }),
    /** To the month, the week or the day before (-1) or after (1). */
    turn: (by: -1 | 1) => load({ day: dayAfter(held.now().day, by, held.now().view) }),
    pick: (next: string) => held.change({ day: next }),
    retry: () => load(),
  };
}
