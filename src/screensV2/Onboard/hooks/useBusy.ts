import { useRef, useState } from 'react';

import { useBackHandler } from '@/components/layout/useBackHandler';

/**
 * Runs one action of the screen at a time; going back waits for it. An action that ends with true has started the
 * session: the screen stays busy until the app leaves it.
 */
export function useBusy<Kind extends string>() {
  const [busy, setBusy] = useState<Kind>();
  const isRunning = useRef(false);
  const isBusy = busy !== undefined;

  useBackHandler(() => isBusy, !isBusy);

  const run = async (kind: Kind, action: () => Promise<boolean | void>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(kind);
    const isLeaving = await action();
    if (isLeaving) return;
    isRunning.current = false;
    setBusy(undefined);
  };
  return { busy, run };
}
