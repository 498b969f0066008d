import { useEffect, useEffectEvent, useState } from 'react';

import { useHeld } from '../pages/useHeld';
import { draftOf } from './drafts';
import { useAdded } from './useAddOnce';

/** A form that keeps on the device what the member has typed, until `clear` says that the server has it. */
export function useDraft<Form extends object>(name: string, start: Form) {
  const [draft] = useState(() => draftOf<Form>(name, start));
  const [{ form: drawn, isUnsaved }, held] = useHeld(() => ({
    form: start,
    isUnsaved: false,
    /** It stands as an earlier page has left it. */
    isFound: false,
  }));
  const takeOver = useEffectEvent((kept: Form | undefined) => {
    if (kept && !held.now().isUnsaved) held.change({ form: kept, isUnsaved: true, isFound: true });
  });
  useEffect(() => {
    void draft.read().then(takeOver);
  }, [draft]);
  // Whoever went back during a save and came again would add the same once more
  useAdded(added => {
    if (added === name && held.now().isFound) held.change({ form: start, isUnsaved: false, isFound: false });
  });
  return {
    form: drawn,
    isUnsaved,
    /** Gets what is held now: an upload may end after more has been typed. */
    change: (edit: (form: Form) => Partial<Form>) => {
      const form = { ...held.now().form, ...edit(held.now().form) };
      const isStart = JSON.stringify(form) === JSON.stringify(start);
      held.change({ form, isUnsaved: !isStart, isFound: false });
      draft.keep(isStart ? undefined : form);
    },
    clear: () => draft.keep(undefined),
    /** Brings back what was there at the start. */
    undo: () => {
      held.change({ form: start, isUnsaved: false, isFound: false });
      draft.keep(undefined);
    },
  };
}
