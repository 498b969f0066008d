import { NavigationContext, StackActions } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useState } from 'react';

import { showAlert } from '@/core/feedback';
import { currentTab, entry, replaceScreen, resetTabs, type TabKey } from '@/core/navigation';
import { openOutside } from '@/core/platform/openAddress';
import { sessionNumber } from '@/core/session/endSession';
import { dispatch, setSideBarScreen } from '@/core/store';
import { useLeave } from '@/core/useLeave';
import { useOnce } from '@/core/useOnce';

import { placeAfterOrder } from '../landing';
import { type Ending, settle, setUpPayments } from './buy';

/**
 * Paying on the checkout's page: one step at a time, and the page is busy until it has ended. `isWaiting`: something
 * has been paid, or may have been, and there is no order for it yet.
 */
export function usePurchase(onPlaced: () => void) {
  const { running, once } = useOnce<'payment'>();
  const [isWaiting, setIsWaiting] = useState(false);
  const [isReady, setIsReady] = useState(false);
  const navigation = useContext(NavigationContext);
  const leave = useLeave();

  const run = (step: () => Promise<Ending | undefined>) =>
    once('payment', async () => {
      const session = sessionNumber();
      const ending = await step();
      if (session !== sessionNumber()) return;
      setIsWaiting(ending?.is === 'waiting');
      if (!ending) return;
      if (ending.is === 'waiting') showAlert('Error', ending.message);
      if (ending.is === 'refused' && ending.title) showAlert(ending.title, ending.text);
      if (ending.is === 'placed' || ending.is === 'closed') onPlaced();
      // In its place: nobody comes back to a page that offers to pay again
      if (ending.is === 'placed') leave(() => replaceScreen('shopOrderSuccess'));
      if (ending.is === 'closed') {
        showAlert(ending.message);
        leave(() => navigation?.dispatch(StackActions.popToTop()));
      }
      if (ending.is === 'bank') {
        const problem = await openOutside(ending.address);
        if (problem) showAlert('Error', problem);
        await new Promise(resolve => setTimeout(resolve, 300));
        leave(goToOrders);
      }
    });

  const begin = useEffectEvent(() => {
    void run(async () => {
      await setUpPayments();
      setIsReady(true);
      return settle();
    });
  });
  useEffect(() => begin(), []);

  return {
    isBusy: running !== undefined,
    isWaiting,
    /** Whether a card can be typed. */
    isReady,
    pay: run,
    /** Asks for the order of what has been paid. */
    retry: () => run(settle),
  };
}

/** The member pays in the browser, and finds the order in the app afterwards. */
function goToOrders() {
  const { screen, sideBar } = placeAfterOrder();
  dispatch(setSideBarScreen(sideBar));
  if (screen !== 'shopOrderHistoyList') return resetTabs(screen);
  const { screen: tab = 'navigator_Generic', stack = [] } = currentTab() ?? {};
  // The tab's first screen stays beneath, so that the member finds it again
  resetTabs(tab as TabKey, ...stack.slice(0, 1), entry(screen));
}
