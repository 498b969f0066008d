import { useEffect, useEffectEvent, useState } from 'react';

import { showAlert } from '@/core/feedback';
import { payments } from '@/core/platform/payments';
import { sessionNumber } from '@/core/session/endSession';
import { useOnce } from '@/core/useOnce';

import { type Ending, isDue, payByBank, payByCard, retry, settle } from '../pay';
import type { PaymentRequestRecord } from '../records';

type Options = {
  request?: PaymentRequestRecord;
  /** The card processor's, for this request. */
  publishKey: string;
  onPaid: () => void;
  /** A payment that was begun earlier has arrived. */
  onSettled: () => void;
  onBank: (address: string) => void;
};

/** Paying a request on its page. One step runs at a time, and the page is busy until it has ended. */
export function useRequestPayment({ request, publishKey, onPaid, onSettled, onBank }: Options) {
  const { running, once } = useOnce<'payment'>();
  const [isWaiting, setIsWaiting] = useState(false);
  const [isReady, setIsReady] = useState(false);

  const run = (step: (request: PaymentRequestRecord) => Promise<Ending | undefined>) =>
    once('payment', async () => {
      if (!request) return;
      const session = sessionNumber();
      const ending = await step(request);
      if (session !== sessionNumber()) return;
      setIsWaiting(ending?.is === 'waiting');
      if (ending?.is === 'paid') (step === settleAgain ? onSettled : onPaid)();
      if (ending?.is === 'bank') onBank(ending.address);
      if (ending?.is === 'waiting' && ending.message) showAlert('Error', ending.message);
      if (ending?.is === 'refused' && ending.title) showAlert(ending.title, ending.text);
    });

  const begin = useEffectEvent(() => {
    setIsReady(true);
    void run(settleAgain);
  });
  const slug = request && isDue(request) ? request.payment_request_slug : undefined;
  useEffect(() => {
    if (slug) void payments.setUp(publishKey).then(() => begin());
  }, [slug, publishKey]);

  return {
    isBusy: running !== undefined,
    /** Something may have been paid, and the server does not say so yet. */
    isWaiting,
    /** Whether a card can be typed. */
    isReady,
    payByCard: () => run(payByCard),
    payByBank: () => run(payByBank),
    retry: () => run(tryAgain),
  };
}

const settleAgain = ({ payment_request_slug: slug }: PaymentRequestRecord) => settle(slug);
const tryAgain = ({ payment_request_slug: slug }: PaymentRequestRecord) => retry(slug);
