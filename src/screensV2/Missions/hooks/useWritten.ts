import { useEffect, useRef, useState } from 'react';

import { draftOf } from '@/core/drafts';

import { nothingWritten, type Written } from '../day';

/**
 * What the member writes on a day. It stays on the device until the day is completed: a refused reply, a refresh and
 * going away take nothing. Nothing is shown before it is known what was written earlier.
 */
export function useWritten(dayId: string, isDone: boolean) {
  const [held, setHeld] = useState<{ dayId: string; written: Written }>();
  const latest = useRef(nothingWritten); // the same, for changes between two drawings
  useEffect(() => {
    let isThere = true;
    void draftOf<Written>(`mission-day/${dayId}`)
      .read()
      .then((written = nothingWritten) => {
        if (!isThere) return;
        latest.current = written;
        setHeld({ dayId, written });
      });
    return () => {
      isThere = false;
    };
  }, [dayId]);
  useEffect(() => {
    if (isDone) draftOf<Written>(`mission-day/${dayId}`).keep(undefined);
  }, [dayId, isDone]);

  return {
    written: held?.dayId === dayId ? (isDone ? nothingWritten : held.written) : undefined,
    /** The same, also between two drawings. */
    latest: () => latest.current,
    write: (edit: (now: Written) => Written) => {
      const written = edit(latest.current);
      latest.current = written;
      draftOf<Written>(`mission-day/${dayId}`).keep(written);
      setHeld({ dayId, written });
    },
  };
}
