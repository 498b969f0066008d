import { askYesNo } from '../feedback';
import { inOneTab } from '../platform/inOneTab';
import { type PaymentState, payments } from '../platform/payments';
import { succeeded } from '../server';
import { presentSession } from '../session/present';
import { noLimit, inTurn as runInTurn } from '../turns/turns';
import { type Drawer, keptPurchases } from './kept';
import type { Ending, Ordered, Purchase, Seller, Standing, Wish } from './purchase';

/** So long the server may still be at work on an order that got no answer. */
const patience = 120_000;

/** Whether the server has turned an order away. Any other failure may hide that it was carried out. */
const isRefusal = ({ code }: Pick<Ordered<unknown>, 'code'>) =>
  typeof code === 'number' && code >= 400 && code < 500 && code !== 401 && code !== 408;

const refused = (title = '', text?: string) => ({ is: 'refused', title, text }) as const;
const open = (message?: string) => ({ is: 'open', message }) as const;

const termsOf = ({ seen, price, method, details }: Wish<unknown>) =>
  JSON.stringify([seen, price, method, details]);
const paymentOf = ({ secret = '', key }: Purchase<unknown>) => ({ secret, key });

const inOtherTab = async () =>
  open('You are paying for this in another tab of your browser. Please go on there.');

let tills = 0;

/**
 * Sells one kind of thing. Whatever gets lost or refused, and whenever the app is closed: nobody pays twice for a
 * thing, and who has paid gets it. A purchase is written down before each step that may charge the member and after
 * each answer; what is in doubt is settled before the same thing is paid for again.
 */
export function makeTill<Details, Known = unknown>(seller: Seller<Details, Known>) {
  type Begun = Purchase<Details, Known>;
  type At = Drawer<Begun>;
  type End = Ending<Details, Known>;

  const kept = keptPurchases(seller.kind, seller.fromFirst);
  const till = ++tills;

  /** Steps for one thing wait for one another: it may be shown in two places. None follows a sign-out. */
  const inTurn = (id: string, run: (at: At) => Promise<End | undefined>): Promise<End | undefined> => {
    const at = kept.at(id);
    const step = async () => {
      const ending = await run(at);
      return at.isOver() ? refused() : ending;
    };
    // A reply that an ended session still waits for never comes: whoever signs in again must not wait for it
    const end = presentSession()?.end.then(() => refused());
    const stepOrEnd = () => (end ? Promise.race([step(), end]) : step());
    return runInTurn(`till ${till} ${at.key}`, () => inOneTab(at.key, stepOrEnd, inOtherTab), {
      limit: noLimit,
    });
  };

  const refuse = (step: 'order' | 'confirm', { method }: Begun, message: string) => {
    const title = message && seller.titleOf?.(step, method);
    return title ? refused(title, message) : refused(message);
  };

  /** The server has not handed over, or not said, what the member may have paid for. */
  const unsettled = ({ method }: Begun, message?: string) => ({
    ...open(message),
    title: seller.titleOf?.('order', method),
  });

  const bought = async (at: At, purchase?: Begun, message?: string): Promise<End> => {
    await at.forget();
    return { is: 'bought', purchase, message };
  };

  /** Gets what has been paid for, or may have been, unless the member has it already. */
  const get = async (at: At, purchase: Begun): Promise<Standing> => {
    const reply = await seller.claim(at.id, purchase);
    if (reply && succeeded(reply)) return { has: 'yes' };
    if (at.isOver()) return { has: 'unknown' };
    const standing = await seller.look(at.id, purchase);
    return standing.has === 'yes' ? standing : { ...standing, message: reply?.message || standing.message };
  };

  const claim = async (at: At, purchase: Begun): Promise<End> => {
    await at.keep(purchase);
    if (at.isOver()) return refused();
    const { has, message } = await get(at, purchase);
    return has === 'yes' ? bought(at, purchase, message) : unsettled(purchase, message);
  };

  /** What follows from the processor's word; nothing when the payment was not made. */
  const follow = async (at: At, purchase: Begun, state: PaymentState): Promise<End | undefined> => {
    if (state === 'paid') return claim(at, { ...purchase, step: 'claim', askedAt: undefined });
    if (state === 'unreached') return open('Your payment could not be checked. Please try again.');
    await (state === 'never' ? at.forget() : at.keep({ ...purchase, askedAt: undefined }));
    return undefined;
  };

  const confirm = async (at: At, purchase: Begun): Promise<End> => {
    await at.keep({ ...purchase, askedAt: Date.now() });
    if (at.isOver()) return refused();
    const { state, problem } = await seller.confirm(paymentOf(purchase), purchase);
    return (await follow(at, purchase, state)) ?? refuse('confirm', purchase, problem);
  };

  /** Goes on from the server's reply to an order. */
  const proceed = async (at: At, purchase: Begun, answer: Ordered<Known>): Promise<End> => {
    const { client_secret: secret, redirect_url: address, isPaypal, isDone, known, message } = answer;
    const next: Begun = { ...purchase, known, source: undefined, askedAt: undefined };
    if (isDone) return bought(at, next, message);
    if (secret) return confirm(at, { ...next, step: 'confirm', secret });
    if (address) {
      const left: Begun = { ...next, address, step: isPaypal ? 'agree' : 'bank' };
      await at.keep(left);
      return { is: 'page', address, purchase: left };
    }
    if (purchase.source) return claim(at, { ...next, step: 'claim' });
    return refused(message || 'The payment could not be prepared. Please try again.');
  };

  /** One that got no answer is sent again as it was: its source is charged once. */
  const order = async (at: At, purchase: Begun): Promise<End> => {
    const { source, askedAt } = purchase;
    if (source) await at.keep({ ...purchase, askedAt: askedAt ?? Date.now() });
    const answer = await seller.order(at.id, purchase);
    const { code, message, client_secret } = answer;
    if (code === 200 || (code === 210 && client_secret)) return proceed(at, purchase, answer);
    const isUnclear = source !== undefined && !isRefusal(answer);
    // The member may have it: by this order, by one before it that got no answer, or from another device
    if ((isUnclear || askedAt !== undefined || code === 409) && !at.isOver()) {
      const { has } = await get(at, purchase);
      if (has === 'yes') return bought(at, purchase);
      if (!isUnclear && askedAt !== undefined) return giveUp(at, purchase, askedAt, has === 'unknown');
    }
    if (isUnclear) return unsettled(purchase, message);
    if (source) await at.forget();
    return refuse('order', purchase, message);
  };

  /** An order that got no answer is refused the second time, and the member has nothing. */
  const giveUp = async (at: At, purchase: Begun, askedAt: number, isUnknown: boolean): Promise<End> => {
    if (isUnknown || Date.now() - askedAt < patience)
      return open('Your payment is being checked. Please try again in a minute.');
    await at.keep({ ...purchase, step: 'doubt', source: undefined, askedAt: undefined });
    return refused('Payment Failed', 'Your payment did not arrive. Please pay again.');
  };

  /** Settles what was begun earlier. Only a press on "Try again" sends an order once more. */
  const settle = async (at: At, press?: 'retry' | 'pay'): Promise<End | undefined> => {
    const begun = await at.read();
    if (!begun || begun.step === 'agree') return undefined;
    const { step, askedAt } = begun;
    if (step === 'claim') return claim(at, begun);
    if (step === 'confirm') {
      if (askedAt === undefined && press !== 'pay') return undefined;
      return follow(at, begun, await payments.stateOf(paymentOf(begun)));
    }
    if (step === 'order' && press === 'retry') return order(at, begun);
    const isClaimed = step === 'bank' && press === 'retry';
    const { has } = await (isClaimed ? get(at, begun) : seller.look(at.id, begun));
    if (has === 'yes') return bought(at, begun);
    if (step === 'order') return open();
    return press === 'retry' ? refused(late.title, late.text) : undefined;
  };

  return {
    /** What has been begun, for the page to tell. */
    read: (id: string) => kept.at(id).read(),
    /** Settles what was begun earlier, and charges nothing. Nothing comes back when there is nothing to tell. */
    settle: (id: string) => inTurn(id, at => settle(at)),
    /** The same, for a member who asks for it: an order that got no answer is sent again. */
    retry: (id: string) => inTurn(id, at => settle(at, 'retry')),
    pay: (id: string, wish: Wish<Details>) =>
      inTurn(id, async at => {
        const earlier = await settle(at, 'pay');
        if (earlier) return earlier;
        const { has, seen, message } = await seller.look(id, wish);
        if (has === 'yes') return bought(at);
        if (has === 'unknown' || seen === undefined)
          return refused(message || 'The price could not be checked. Nothing has been paid.');
        if (seen !== wish.seen) return { is: 'changed', message };
        const begun = await at.read();
        if (begun && !(await isSure(begun))) return refused();
        if (begun?.step === 'confirm' && termsOf(begun) === termsOf(wish)) return confirm(at, begun);
        const made = await seller.source?.(wish);
        if (made && 'problem' in made) return refused(made.problem);
        return order(at, { ...wish, step: 'order', source: made?.id });
      }),
    /** The member is back from a page of the bank's or PayPal's inside the app, with what PayPal has told. */
    comeBack: (id: string, source?: string) =>
      inTurn(id, async at => {
        const begun = await at.read();
        if (begun?.step === 'bank') return claim(at, { ...begun, step: 'claim' });
        return begun?.step === 'agree' ? order(at, { ...begun, step: 'order', source }) : undefined;
      }),
  };
}

export type Till<Details, Known = unknown> = ReturnType<typeof makeTill<Details, Known>>;

const late = {
  title: 'Your payment has not arrived yet',
  text: 'Bank payments take some time. You will have it as soon as yours is there.',
};

/** Whether the member wants to pay although an earlier payment may still arrive. */
async function isSure({ step, price }: Purchase<unknown>) {
  const answers = { yes: 'Pay now', no: 'Wait' };
  if (step === 'bank')
    return askYesNo(
      'You have begun to pay at your bank',
      `Bank payments take some time to arrive. If you have confirmed yours of ${price}, please wait for it: you would pay twice.`,
      answers,
    );
  if (step === 'doubt')
    return askYesNo(
      'You may have paid already',
      `An earlier payment of ${price} got no answer. Please look at your card's account first: you would pay twice.`,
      answers,
    );
  return true;
}
