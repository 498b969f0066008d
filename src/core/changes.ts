import { useEffect, useRef } from 'react';

/** The records that one screen changes while another one, further down, shows them. */
export type ChangedRecord = 'journal' | 'affirmation' | 'memory' | 'earning';

type Listener = (id?: string) => void;
const listeners = new Map<ChangedRecord, Set<Listener>>();

/** Tells the screens below that the server has accepted a change of a record, or of several when no id is given. */
export function announceChange(record: ChangedRecord, id?: string) {
  for (const listener of listeners.get(record) ?? []) listener(id);
}

/** Hears of changes while the screen is there, also while another one covers it: the place to load again. */
export function useChanges(record: ChangedRecord, onChange: Listener) {
  const latest = useRef(onChange);
  useEffect(() => {
    latest.current = onChange;
  });
  useEffect(() => {
    const listener: Listener = id => latest.current(id);
    const all = listeners.get(record) ?? new Set();
    listeners.set(record, all.add(listener));
    return () => void all.delete(listener);
  }, [record]);
}
