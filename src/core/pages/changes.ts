import { useEffect, useEffectEvent } from 'react';

/**
 * A notice of what one screen has changed while another one, further down, shows it. The listener hears it while
 * its screen is there, also while another one covers it.
 */
export function makeNotice<Change>() {
  const listeners = new Set<(change: Change) => void>();
  const announce = (change: Change) => {
    for (const listener of [...listeners]) listener(change);
  };
  const useNotice = (onChange: (change: Change) => void) => {
    const hear = useEffectEvent(onChange);
    useEffect(() => {
      const listener = (change: Change) => hear(change);
      listeners.add(listener);
      return () => void listeners.delete(listener);
    }, []);
  };
  return { announce, useNotice };
}

/** The records of which an id says enough: the screen below loads them again. */
export type ChangedRecord =
  | 'affirmation'
  | 'memory'
  | 'event'
  | 'booking'
  | 'supportTicket'
  | 'order'
  | 'bonusPlan'
  | 'challenge'
  | 'eventPage';

const records = makeNotice<{ record: ChangedRecord; id?: string }>();

/**
 * Tells the screens below of a change of a record, or of several when no id is given. To be said after every attempt,
 * also a refused or lost one: the server may have taken it all the same, or the record is gone.
 */
export const announceChange = (record: ChangedRecord, id?: string) => records.announce({ record, id });

/** Hears of changes of one kind of record: the place to load again. */
export const useChanges = (record: ChangedRecord, onChange: (id?: string) => void) =>
  records.useNotice(change => change.record === record && onChange(change.id));
