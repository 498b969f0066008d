import { useEffect, useEffectEvent, useState } from 'react';

import { showAlert } from './feedback';
import type { Unbought } from './paying';
import { payments } from './platform/payments';
import { sessionNumber } from './session/endSession';
import { useOnce } from './useOnce';

type Options<Bought> = {
  /** What is paid for; nothing until it is loaded. */
  id?: string;
  /** The card processor's, for this payment. */
  stripeKey: string;
  /** Settles what was begun earlier. */
  settle: () => Promise<Bought | Unbought | undefined>;
  onEnding: (ending: Bought) => void;
};

/** Paying on a page. One step runs at a time, and the page is busy until it has ended. */
export function usePaying<Bought extends { is: string }>({
  id,
  stripeKey,
  settle,
  onEnding,
}: Options<Bought>) {
  const { running, once } = useOnce<'payment'>();
  const [isWaiting, setIsWaiting] = useState(false);
  const [isReady, setIsReady] = useState(false);

  const run = (step: () => Promise<Bought | Unbought | undefined>) =>
    once('payment', async () => {
      const session = sessionNumber();
      const ending = await step();
      if (session !== sessionNumber()) return;
      setIsWaiting(ending?.is === 'waiting');
      if (!ending) return;
      if (isOpen(ending)) {
        if (ending.message) showAlert('Error', ending.message);
      } else if (isRefused(ending)) {
        if (ending.title) showAlert(ending.title, ending.text);
      } else onEnding(ending);
    });

  const begin = useEffectEvent(() => {
    setIsReady(true);
    void run(settle);
  });
  useEffect(() => {
    if (id) void payments.setUp(stripeKey).then(() => begin());
  }, [id, stripeKey]);

  return {
    isBusy: running !== undefined,
    /** Something has been paid, or may have been, and the member does not have it yet. */
    isWaiting,
    /** Whether a card can be typed. */
    isReady,
    run,
    /** Asks again for what has been paid. */
    retry: () => run(settle),
  };
}

type Ending = { is: string };
const isOpen = (ending: Ending): ending is Extract<Unbought, { is: 'waiting' }> => ending.is === 'waiting';
const isRefused = (ending: Ending): ending is Extract<Unbought, { is: 'refused' }> => ending.is === 'refused';
