import { useEffect, useEffectEvent, useState } from 'react';

import { announceChange } from '@/core/changes';
import { showAlert } from '@/core/feedback';
import { openScreen } from '@/core/navigation';
import { payments } from '@/core/platform/payments';
import { sessionNumber } from '@/core/session/endSession';
import { useOnce } from '@/core/useOnce';

import { type Ending, type Offer, pay, settle, takeFree } from './buy';

/**
 * Taking a plan on its page. One step runs at a time, and the page is busy until it has ended. `isWaiting`: something
 * has been paid, or may have been, and the videos are not open yet.
 */
export function usePlanPurchase(offer: Offer | undefined) {
  const { running, once } = useOnce<'purchase'>();
  const [isWaiting, setIsWaiting] = useState(false);
  const [isReady, setIsReady] = useState(false);

  const run = (step: (offer: Offer) => Promise<Ending | undefined>) =>
    once('purchase', async () => {
      if (!offer) return;
      const session = sessionNumber();
      const ending = await step(offer);
      if (session !== sessionNumber()) return;
      setIsWaiting(ending?.is === 'waiting');
      if (ending?.is === 'waiting') showAlert('Error', ending.message);
      if (ending?.is === 'refused' && ending.title) showAlert(ending.title, ending.text);
      if (ending?.is === 'bought') continueTheProccess(offer);
    });

  const resume = useEffectEvent(async () => {
    await run(settle);
    setIsReady(true);
  });
  const planId = offer?.payment_plan._id;
  const key = offer?.stripe_publish_key ?? '';
  useEffect(() => {
    if (planId) void payments.setUp(key).then(() => resume());
  }, [planId, key]);

  return {
    isBusy: running !== undefined,
    isWaiting,
    /** Whether a card can be typed. */
    isReady,
    takeFree: () => run(takeFree),
    pay: () => run(pay),
    /** Asks again for what has been paid. */
    retry: () => run(settle),
  };
}

function continueTheProccess({ payment_plan: plan, slug }: Offer) {
  announceChange('bonusPlan');
  openScreen('bonusContentThankyou', { html: plan.plan_thanks_info, slug });
}
