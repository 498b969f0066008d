import { useEffect } from 'react';

import { draftOf } from '@/core/forms/drafts';
import { makeNotice } from '@/core/pages/changes';
import { useHeld } from '@/core/pages/useHeld';
import type { MissionSchedule } from '@/core/records/mission';

import { isCompleted, leftOver, nothingWritten, type Written } from '../day';

/** What is written on a day: another page of it that lies below follows, and never brings back older words. */
const { announce, useNotice } = makeNotice<{ dayId: string; written: Written }>();

/**
 * What the member writes on a day. It stays on the device until the day is completed: a refused reply, a refresh and
 * going away take nothing. Nothing is shown before it is known what was written earlier.
 */
export function useWritten(day?: MissionSchedule) {
  const dayId = day?._id ?? '';
  const [drawn, held] = useHeld<{ dayId?: string; written: Written }>(() => ({ written: nothingWritten }));
  useEffect(() => {
    let isThere = true;
    void draftOf<Written>(`mission-day/${dayId}`)
      .read()
      .then((written = nothingWritten) => {
        if (isThere) held.change({ dayId, written });
      });
    return () => {
      isThere = false;
    };
  }, [dayId, held]);

  useNotice(change => {
    if (change.dayId === dayId) held.change(change);
  });

  const written = drawn.dayId === dayId ? drawn.written : undefined;
  const unsent = day && written ? leftOver(day, written) : [];
  const isDone = day !== undefined && isCompleted(day);
  const isSettled = isDone && written !== undefined && unsent.length === 0;
  useEffect(() => {
    if (isSettled) draftOf<Written>(`mission-day/${dayId}`).keep(undefined);
  }, [dayId, isSettled]);

  return {
    written: written && isDone ? nothingWritten : written,
    /** What was never handed in, once the day is closed. */
    unsent,
    /** Whether it would be lost with the app. */
    isAtRisk: () => draftOf<Written>(`mission-day/${dayId}`).isRefused(),
    /** What is written now, also between two drawings. */
    latest: () => held.now().written,
    write: (edit: (now: Written) => Written) => {
      const written = edit(held.now().written);
      draftOf<Written>(`mission-day/${dayId}`).keep(written);
      announce({ dayId, written });
    },
  };
}
