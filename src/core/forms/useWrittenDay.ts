import { useEffect, useEffectEvent, useRef } from 'react';

import { noteLost, whenFound } from '../connection';
import { askYesNo, showError } from '../feedback';
import { makeNotice } from '../pages/changes';
import { unreadable } from '../pages/records';
import { useHeld } from '../pages/useHeld';
import { useReturn } from '../pages/useReturn';
import { type Failure, type Reply, type Success, succeeded } from '../server';
import { perSession } from '../session/present';
import { inTurn, noLimit } from '../turns/turns';
import { draftOf, draftsLike } from './drafts';
import { isSameForm } from './isSameForm';

type Rules<Day, Form> = {
  /** Names the drafts of these pages. */
  name: string;
  /** Days are "2027-01-31". */
  today: () => string;
  /** The only day of this page, where it does not go with the calendar. */
  fixedDate?: string;
  load: (date: string) => Promise<Reply<Day>>;
  /** What the server has of a day, or a blank form. */
  formOf: (day: Day) => Form;
  hasEntry: (day: Day) => boolean;
  /** Whether nothing can be written on it any more. */
  isClosed?: (day: Day) => boolean;
  /** What outlives the page; all, unless said otherwise. */
  lasting?: (form: Form) => Form;
  blank: Form;
};

type Saving<Day, Form, Payload> = {
  /** Sends what the form needs before it can go. */
  prepare?: () => Promise<Failure | undefined>;
  send: (form: Form, day: Success<Day>, date: string) => Promise<Reply<Payload>>;
  /** Runs as soon as the server has the page, before that is loaded anew; gives what is known of the day. */
  onSaved: (reply: Success<Payload>, form: Form, day: Success<Day>) => Success<Day>;
};

type Held<Day, Form> = {
  /** The day of the page that is held, and one that is on its way or could not be loaded. */
  date: string;
  wanted?: string;
  state: 'loading' | 'ready' | 'failed';
  day?: Success<Day>;
  form: Form;
  /** The member has written what the server does not have yet, ... */
  isUnsaved: boolean;
  /** ... and began when the day had no entry. */
  isFirst: boolean;
  isSaving: boolean;
  /** The present day, as of the last event, and whether the page was opened as that day's. */
  today: string;
  isToday: boolean;
  /** The newest earlier day whose page was written and never saved. */
  older?: string;
};

/** What is written on a page: another one of the same day that lies below follows, and never brings back older words. */
const { announce: announceWriting, useNotice: useWriting } = makeNotice<{
  page: string;
  form: object;
  from: object;
}>();

/** What was sent last of each page: the server has it, or may have it when no answer came. */
const lastSent = perSession(() => new Map<string, object>());

const replacing =
  'This page has been saved in another place meanwhile. Do you want to replace that text by yours?';

/**
 * The page of one day, as the member writes it, and its way to the server; today's, until the member picks another one.
 * What is not saved yet stays on the device, for each day apart. Nothing that was saved elsewhere is replaced unasked.
 */
export function useWrittenDay<Day, Form extends object>(rules: Rules<Day, Form>) {
  const { name, today, fixedDate, formOf, hasEntry, isClosed, blank } = rules;
  const lasting = rules.lasting ?? ((form: Form) => form);
  const [drawn, held] = useHeld<Held<Day, Form>>(() => ({
    date: fixedDate ?? today(),
    state: 'loading',
    form: blank,
    isUnsaved: false,
    isFirst: true,
    isSaving: false,
    today: today(),
    isToday: !fixedDate,
  }));
  const run = useRef(0); // counts loads: the reply of an earlier one is dropped
  /** It reads what is written on the page, so that is turned only afterwards. */
  const saving = useRef<Promise<unknown>>(undefined);
  const load = (date: string) => rules.load(date).catch(unreadable);
  const draftFor = (date: string) => draftOf<Form & { isFirst?: boolean }>(`${name}/${date}`, blank);

  const findOlder = async () => {
    const days = await draftsLike(`${name}/`);
    const { isToday, date } = held.now();
    held.change({
      older: isToday
        ? days
            .filter(day => day < date)
            .toSorted()
            .at(-1)
        : undefined,
    });
  };

  /** Loads a day and shows it; the reply, unless a newer load has overtaken it. */
  const fetch = async (date: string) => {
    const mine = ++run.current;
    const [reply, draft] = await Promise.all([load(date), draftFor(date).read()]);
    if (mine !== run.current) return undefined;
    if (!succeeded(reply)) return reply;
    const saved = formOf(reply);
    const now = held.now();
    const isWriting = now.isUnsaved && now.date === date;
    const { isFirst, ...kept } = draft ?? {};
    const written = isWriting ? now.form : draft ? (kept as Form) : saved;
    const isUnsaved = !isClosed?.(reply) && !isSameForm(written, saved);
    held.change({
      date,
      wanted: undefined,
      state: 'ready',
      today: today(),
      isToday: date === now.date ? now.isToday : !fixedDate && date === today(),
      day: reply,
      form: isUnsaved ? written : saved,
      isUnsaved,
      isFirst: isUnsaved ? (isWriting ? now.isFirst : (isFirst ?? false)) : !hasEntry(reply),
    });
    if (!isUnsaved && !hasEntry(reply)) await findOlder();
    return reply;
  };

  const open = async (date: string, isPressed = true) => {
    held.change({ wanted: date, state: 'loading', older: undefined });
    await saving.current;
    if (held.now().wanted !== date) return;
    const reply = await fetch(date);
    if (!reply || succeeded(reply)) return;
    held.change({ state: 'failed' });
    const isLost = reply.code === 'ERR_NETWORK';
    // The line about the connection says enough, unless the member has pressed something
    if (!isLost || isPressed) showError(reply);
    if (!isLost) return;
    const mine = run.current;
    noteLost();
    whenFound(() => mine === run.current && void open(date, false));
  };

  const start = useEffectEvent(() => void open(held.now().date, false));
  useEffect(() => {
    start();
    return () => {
      run.current += 1;
      held.change({ wanted: undefined });
    };
  }, [held]);

  // The next morning the app may still be there, on yesterday's page; or the day was written on another device
  useReturn(() => {
    held.change({ today: today() });
    const { date, isUnsaved, isSaving, isToday, state } = held.now();
    if (isSaving || isUnsaved || state !== 'ready') return;
    if (isToday && date !== today()) void open(today(), false);
    else void fetch(date);
  });

  /** Whoever goes on with the page that is there wants no other one any more that could not be opened. */
  const stay = () => {
    if (held.now().state !== 'failed') return;
    run.current += 1;
    held.change({ wanted: undefined, state: 'ready' });
  };

  const change = (edit: (form: Form) => Partial<Form>) => {
    const { day, form, isUnsaved: hasWritten, isFirst, isToday, date: shown } = held.now();
    if (!day) return;
    stay();
    // An empty page that was open over midnight turns to the new day with its first letter
    const turns = isToday && shown !== today() && !hasWritten && !hasEntry(day);
    const date = turns ? today() : shown;
    const next = { ...form, ...edit(form) };
    const isUnsaved = !isSameForm(next, formOf(day));
    held.change({ date, form: next, isUnsaved, today: today() });
    announceWriting({ page: `${name}/${date}`, form: next, from: held });
    draftFor(date).keep(isUnsaved ? { ...lasting(next), isFirst } : undefined);
    if (turns) void fetch(date);
  };

  useWriting(({ page, form, from }) => {
    const { day, date } = held.now();
    if (from === held || page !== `${name}/${date}` || !day) return;
    held.change({ form: form as Form, isUnsaved: !isSameForm(form, formOf(day)) });
  });

  /** Whether the page may be sent: a first one must not replace what was saved elsewhere since it was opened. */
  const look = async (date: string): Promise<Success<Day> | undefined> => {
    const { day, form, isFirst } = held.now();
    if (!isFirst) return day;
    const found = await load(date);
    if (!succeeded(found)) {
      showError(found);
      return undefined;
    }
    const own = [form, lastSent().get(`${name}/${date}`)];
    const isOurs = !hasEntry(found) || own.some(one => one && isSameForm(one, formOf(found)));
    return isOurs || (await askYesNo('Alert', replacing)) ? found : undefined;
  };

  const store = async <Payload>({ prepare, send, onSaved }: Saving<Day, Form, Payload>) => {
    const { date } = held.now();
    /** Unless the member has asked for a day meanwhile. */
    const loadAnew = async () => held.now().wanted === undefined && (await fetch(date));
    const found = await look(date);
    if (!found) return;
    if (isClosed?.(found)) return loadAnew();
    const failure = await prepare?.();
    const { form } = held.now();
    const reply = failure ?? (await send(form, found, date));
    if (succeeded(reply) || reply.code === 'ERR_NETWORK') lastSent().set(`${name}/${date}`, form);
    if (!succeeded(reply)) return showError(reply);
    const draft = await draftFor(date).read();
    if (draft && isSameForm(lasting(form), draft)) draftFor(date).keep(undefined);
    const day = onSaved(reply, form, found);
    // Meanwhile more may have been written
    held.change({ day, isFirst: false, isUnsaved: !isSameForm(held.now().form, form) });
    await loadAnew();
  };

  return {
    ...drawn,
    /** The page was opened as today's, and another day has begun since. */
    isPast: drawn.isToday && drawn.date !== drawn.today,
    /** Tells this page from others. */
    self: held,
    /** What is written now, also between two drawings. */
    current: () => held.now().form,
    open,
    /** Asks again for a day that could not be loaded. */
    retry: () => open(held.now().wanted ?? held.now().date),
    /** Asks again without a word, after a step that has failed, as it seems. */
    recheck: async () => {
      if (held.now().state === 'ready') await fetch(held.now().date);
    },
    change,
    /** Brings back what the server has. */
    undo: () => {
      const { day } = held.now();
      if (day) change(() => formOf(day));
    },
    /** Lets go of what was written on the older day. */
    discardOlder: async () => {
      const { older } = held.now();
      if (older) draftFor(older).keep(undefined);
      await findOlder();
    },
    save: async <Payload>(steps: Saving<Day, Form, Payload>) => {
      const { day, date, isSaving, state } = held.now();
      if (!day || isSaving || state === 'loading') return;
      stay();
      held.change({ isSaving: true });
      // After the save of a page that the member has left: this one then finds its entry
      saving.current = inTurn(`saving ${name}/${date}`, () => store(steps), { limit: noLimit });
      await saving.current;
      held.change({ isSaving: false });
    },
  };
}
