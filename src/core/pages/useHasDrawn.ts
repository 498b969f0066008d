import { useEffect, useState } from 'react';

/**
 * Whether a page's first picture is out: what lies further down follows it. A value that React itself defers would wait
 * for as long as anything else on the page changes, and a clock that ticks there changes every second.
 */
export function useHasDrawn() {
  const [hasDrawn, setHasDrawn] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => setHasDrawn(true));
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, []);
  return hasDrawn;
}
