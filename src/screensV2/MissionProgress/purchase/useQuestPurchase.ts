import { useEffect, useEffectEvent, useState } from 'react';

import { firebaseEventsObj as events, firebaseEvents } from '@/core/analytics';
import { showAlert } from '@/core/feedback';
import { currentScreen, goBack, resetAll } from '@/core/navigation';
import { payments } from '@/core/platform/payments';
import type { BankCurrency } from '@/core/records/memberInit';
import type { MissionRecord } from '@/core/records/mission';
import { sessionNumber } from '@/core/session/endSession';
import { missionScreens } from '@/core/session/linkedMission';
import { refreshSession } from '@/core/session/refreshSession';
import { dispatch, setAffliateForMission } from '@/core/store';
import { useOnce } from '@/core/useOnce';
import { openWebPage } from '@/core/webPage';
import { openDashboard } from '@/screensV2/Missions';

import type { PaymentMethod } from '../records';
import { type Ending, type Offer, paid, pay, settle, startFree } from './buy';

/**
 * Buying a quest on its page. One step runs at a time, and the page is busy until it has ended. `isWaiting`: something
 * has been paid, or may have been, and the quest has not started yet.
 */
export function useQuestPurchase(offer: Offer | undefined, stripeKey: string) {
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
      if (ending?.is === 'started') onStarted(offer, ending.method);
      if (ending?.is === 'waiting') showAlert('Error', ending.message);
      if (ending?.is === 'refused' && ending.title) showAlert(ending.title, ending.text);
      if (ending?.is === 'page') openProvider(ending);
    });

  const openProvider = ({ type, address: pageLink }: Extract<Ending, { is: 'page' }>) => {
    if (type === 'fire')
      return openWebPage({
        pageLink,
        type,
        callback: () => run(now => paid(now, { method: 'fire' })),
        onBackPress: () => offer && onFireSuccess(offer.quest),
      });
    openWebPage({
      pageLink,
      type,
      callback: (_, returned) => {
        // The quest starts on its own page
        if (currentScreen() === 'webScreen') goBack();
        return run(now => paid(now, { method: 'paypal', returned }));
      },
    });
  };

  const resume = useEffectEvent(() => {
    setIsReady(true);
    void run(settle);
  });
  const questId = offer?.quest._id;
  useEffect(() => {
    if (questId) void payments.setUp(stripeKey).then(() => resume());
  }, [questId, stripeKey]);

  return {
    isBusy: running !== undefined,
    isWaiting,
    /** Whether a card can be typed. */
    isReady,
    startFree: () => run(startFree),
    pay: (method: PaymentMethod, bank?: BankCurrency) => run(now => pay(now, method, bank)),
    /** Asks for the start of what has been paid. */
    retry: () => run(settle),
  };
}

function onStarted({ quest, affiliate }: Offer, method?: PaymentMethod) {
  if (affiliate) dispatch(setAffliateForMission(''));
  void refreshSession();
  // A bank's page is still open then, and leads on by itself
  if (method !== 'fire') openDashboard(quest);
  else if (currentScreen() !== 'webScreen') onFireSuccess(quest);
  void measure(quest, method ? events.onQuestPurchasedPaid : events.onQuestPurchasedFree);
}

async function measure({ title = '' }: MissionRecord, bought: string) {
  const replacementArr: [string, string][] = [['{mission_title}', title]];
  await firebaseEvents({ event: bought, replacementArr });
  await firebaseEvents({ event: events.onQuestStarted, replacementArr });
}

/** A bank takes its time: until then the quest's own page says so. */
const onFireSuccess = ({ _id, membership_level_info: level }: MissionRecord) =>
  resetAll(missionScreens({ _id, mission_lavel: level?.badge_level_info?._id }));
