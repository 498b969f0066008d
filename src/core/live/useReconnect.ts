import { useRef } from 'react';

import { useLiveEvents } from './useLiveEvents';

/** Runs when a lost connection is back, as each time the phone has slept: what happened meanwhile was not heard. */
export function useReconnect(run: () => void) {
  const hasMissed = useRef(false);
  useLiveEvents({
    disconnect: () => {
      hasMissed.current = true;
    },
    connect: () => {
      if (hasMissed.current) run();
      hasMissed.current = false;
    },
  });
}
