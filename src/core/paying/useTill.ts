import { useEffect, useEffectEvent, useState } from 'react';

import { showAlert } from '../feedback';
import { useReturn } from '../pages/useReturn';
import { openOutside } from '../platform/openAddress';
import { payments } from '../platform/payments';
import { noLimit } from '../turns/turns';
import { useOnce } from '../turns/useOnce';
import { type Ending, isOpen, type Purchase, type Wish } from './purchase';
import type { Till } from './till';

type Opening = ReturnType<typeof openOutside>;
type Step<Details, Known> = (id: string) => Promise<Ending<Details, Known> | undefined>;

type Options<Details, Known> = {
  /** What is sold on the page; nothing until it is known. */
  id?: string;
  /** The card processor's, for what the page sells. */
  stripeKey: string;
  /** `wasAsked`: the member has just pressed for it; otherwise it has arrived by itself. */
  onBought: (purchase: Purchase<Details, Known> | undefined, wasAsked: boolean, message?: string) => unknown;
  /** Opens the bank's or PayPal's page inside the app. */
  onPage?: (address: string, purchase: Purchase<Details, Known>) => unknown;
  /** Without it the bank's page opens outside the app; this is called when it is open. */
  onLeft?: () => unknown;
  /** The page has to show price and contents anew. */
  onChanged: () => unknown;
};

/** Buying one thing on its page. One step runs at a time, and what was begun earlier is settled first. */
export function useTill<Details, Known>(till: Till<Details, Known>, options: Options<Details, Known>) {
  const { id, stripeKey, onBought, onPage, onLeft, onChanged } = options;
  const { running, once } = useOnce<'payment'>({ limit: noLimit });
  const [begun, setBegun] = useState<Purchase<Details, Known>>();
  const [isReady, setIsReady] = useState(false);

  const openPage = async (address: string, purchase: Purchase<Details, Known>, opening?: Opening) => {
    if (onPage) return onPage(address, purchase);
    const { isOpen, problem } = await (opening ?? openOutside(address));
    if (problem) showAlert('Error', problem);
    return isOpen ? onLeft?.() : undefined;
  };
  const tell = (ending: Ending<Details, Known>, wasAsked: boolean, opening?: Opening) => {
    switch (ending.is) {
      case 'bought':
        return onBought(ending.purchase, wasAsked, ending.message);
      case 'page':
        return openPage(ending.address, ending.purchase, opening);
      case 'open':
        return ending.message ? showAlert(ending.title ?? 'Error', ending.message) : undefined;
      case 'refused':
        return ending.title ? showAlert(ending.title, ending.text) : undefined;
      case 'changed':
        if (ending.message) showAlert(ending.message);
        else showAlert('The price has changed', 'Nothing has been paid. Please look at it again.');
        return onChanged();
    }
  };
  const run = (step: Step<Details, Known>, wasAsked = true, opening?: Opening) =>
    once('payment', async () => {
      if (!id) return;
      const ending = await step(id);
      setBegun(await till.read(id));
      if (ending) await tell(ending, wasAsked, opening);
    });
  const settle = () => run(till.settle, false);

  /** A browser opens the bank's page only while it handles the press: empty at first, and closed when nothing is paid. */
  const payOutside = async (wish: Wish<Details>) => {
    let lead = (_address?: string) => {};
    const address = new Promise<string | undefined>(resolve => {
      lead = resolve;
    });
    // Before somebody who is at the bank already comes a question, which the page would hide
    const opening = begun ? undefined : openOutside(address);
    const step: Step<Details, Known> = async id => {
      const ending = await till.pay(id, wish);
      lead(ending?.is === 'page' ? ending.address : undefined);
      return ending;
    };
    await run(step, true, opening).finally(lead); // a second press runs nothing
  };

  const begin = useEffectEvent(async () => {
    await settle();
    setIsReady(true);
  });
  useEffect(() => {
    if (id) void payments.setUp(stripeKey).then(begin);
  }, [id, stripeKey]);
  // Back from the bank, perhaps
  useReturn(() => void (begun?.step === 'bank' && settle()));

  return {
    isBusy: running !== undefined,
    /** Whether a card can be typed. */
    isReady,
    /** What has been begun and has not ended. */
    begun,
    /** Whether it has to be settled before anything is paid here. */
    isOpen: begun !== undefined && isOpen(begun),
    pay: (wish: Wish<Details>) =>
      !onPage && wish.method === 'bank' ? payOutside(wish) : run(id => till.pay(id, wish)),
    retry: () => run(till.retry),
    /** Leads to the bank's page once more. */
    openPage: () => begun?.address && openPage(begun.address, begun),
    comeBack: (source?: string) => run(id => till.comeBack(id, source)),
  };
}
