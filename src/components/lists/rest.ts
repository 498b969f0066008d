import { createContext, useContext, useEffect, useState } from 'react';

const pause = 150;

/** Whether a list stands still. Players and pages in its rows load only then: in passing they would hold it up. */
export function makeRest() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let last = 0;
  const waiting = new Set<() => void>();
  const look = () => {
    const left = last + pause - Date.now();
    timer = left > 0 ? setTimeout(look, left) : undefined;
    if (!timer) for (const tell of [...waiting]) tell();
  };
  return {
    isStill: () => timer === undefined,
    /** The list, or one that lies in it, has moved. */
    moved: () => {
      last = Date.now();
      timer ??= setTimeout(look, pause);
    },
    whenStill: (tell: () => void) => {
      waiting.add(tell);
      return () => void waiting.delete(tell);
    },
  };
}

/** The rest of the list around; outside of lists everything stands still. */
export const ListRest = createContext(makeRest());

/** Whether the list has stood still since this row came. */
export function useHasRested() {
  const rest = useContext(ListRest);
  const [hasRested, setHasRested] = useState(rest.isStill);
  useEffect(() => (hasRested ? undefined : rest.whenStill(() => setHasRested(true))), [hasRested, rest]);
  return hasRested;
}
