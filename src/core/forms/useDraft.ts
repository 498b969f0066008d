import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useHeld } from '../pages/useHeld';
import { draftOf } from './drafts';
import { isSameForm } from './isSameForm';
import { useAdded } from './useAddOnce';

/**
 * A form that keeps on the device what the member has typed, until `clear` says that the server has it. `saved` is what
 * would be there without that, for a page whose `start` holds it already.
 */
export function useDraft<Form extends object>(name: string, start: Form, saved = start) {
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
  const isThere = useRef(false);
  useEffect(() => {
    isThere.current = true;
    void draft.read().then(takeOver);
    return () => {
      isThere.current = false;
    };
  }, [draft]);
  // Whoever went back during a save and came again would add the same once more
  useAdded(added => {
    if (added === name && held.now().isFound) held.change({ form: start, isUnsaved: false, isFound: false });
  });
  /** Whether it differs from what is saved: only then there is something to keep. */
  const keep = (form: Form) => {
    const isChanged = JSON.stringify(form) !== JSON.stringify(saved);
    draft.keep(isChanged ? form : undefined);
    return isChanged;
  };
  return {
    form: drawn,
    isUnsaved,
    /** Gets what is held now: an upload may end after more has been typed. */
    change: (edit: (form: Form) => Partial<Form>) => {
      // What ends after the member has left joins what another page has written since
      if (!isThere.current)
        return void draft.read().then(kept => {
          const newest = kept ?? held.now().form;
          keep({ ...newest, ...edit(newest) });
        });
      const form = { ...held.now().form, ...edit(held.now().form) };
      held.change({ form, isUnsaved: keep(form), isFound: false });
    },
    /** More may have been written since `form` was sent, also on another page. */
    clear: () =>
      void draft.read().then(kept => {
        if (kept && isSameForm(drawn, kept)) draft.keep(undefined);
      }),
    /** Brings back what was there at the start. */
    undo: () => {
      held.change({ form: start, isUnsaved: false, isFound: false });
      draft.keep(undefined);
    },
  };
}
