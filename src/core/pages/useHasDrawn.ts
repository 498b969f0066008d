import { startTransition, useEffect, useState } from 'react';

/**
 * Whether a page's first picture is out: what lies further down follows it, without keeping a press waiting. A value
 * that React defers by itself may never come: whatever else changes on the page goes first, say a clock that ticks.
 */
export function useHasDrawn() {
  const [hasDrawn, setHasDrawn] = useState(false);
  useEffect(() => {
    startTransition(() => setHasDrawn(true)); // it comes within 5 s, whatever happens
  }, []);
  return hasDrawn;
}
