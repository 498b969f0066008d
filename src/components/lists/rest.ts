import { createContext, useContext, useEffect, useState } from 'react';

const pause = 150;

/** Whether a list stands still. Players and pages in its rows load only then: in passing they would hold it up. */
export function makeRest() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const waiting = new Set<() => void>();
  return {
    isStill: () => timer === undefined,
    /** The list, or one that lies in it, has moved. */
    moved: () => {
      clearTimeout(timer);
      timer = setTimeout(() => {
        timer = undefined;
        for (const tell of [...waiting]) tell();
      }, pause);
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
