import { payments } from '@/core/platform/payments';
import { keptPurchases, mayHaveWorked } from '@/core/purchases';
import { call, type Failure, succeeded } from '@/core/server';
import { getToken } from '@/core/session/storedSession';
import { getState } from '@/core/store';

import {
  type BegunPayment,
  type BonusPlanReply,
  bonusVideos,
  confirmSubscription,
  payPlanOnce,
  reportPlanPaid,
  subscribeToPlan,
  takeFreePlan,
} from '../api';

/** A plan, and the category whose videos it opens. */
export type Offer = BonusPlanReply & { slug: string };

/** How a step of taking a plan ends. */
export type Ending =
  | { is: 'bought' }
  /** Nothing was paid. */
  | { is: 'refused'; title: string; text?: string }
  /** It is paid, or may be: it has to be settled before anything else is paid. */
  | { is: 'waiting'; message: string };

/** A payment that has been begun, and whose videos are not open yet. */
type Purchase = {
  /** By this the card processor knows it; without one the server charges the card by itself. */
  secret?: string;
  /** Whether it is known to be paid. */
  isPaid?: boolean;
  /** What the server needs to hear of it: a single payment, or a subscription. */
  payment?: Omit<BegunPayment, 'client_secret'>;
  subscription?: string;
  /** When the server was asked to charge the card, where its answer was lost. */
  askedAt?: number;
};

/** By the plan's id. */
export const purchases = keptPurchases<Purchase>('bonusPurchase');

/** How long the server may still be at work on a request whose answer was lost. */
const patience = 60_000;

const refused = ({ message }: Pick<Failure, 'message'>): Ending => ({ is: 'refused', title: message });
const waiting = ({ message }: Pick<Failure, 'message'>): Ending => ({ is: 'waiting', message });

const orderOf = ({ payment_plan: plan, affliliate_user_name }: Offer) => ({
  plan_id: plan._id,
  page_slug: plan.sale_page?.sale_page_title_slug,
  affliliate_user_name,
});
const fromApp = { register_url: 'register_from_app' } as const;
const session = async () => (await getToken()) ?? '';

async function finish({ payment_plan: { _id } }: Offer): Promise<Ending> {
  await purchases.forget(_id);
  return { is: 'bought' };
}

/** Whether the videos are open: the server may have done its work though its answer was lost. */
async function isOpen({ slug }: Offer) {
  const reply = await call(bonusVideos, slug);
  if (!succeeded(reply)) return undefined;
  return (reply.data ?? []).every(video => !video.is_locked);
}

export async function takeFree(offer: Offer): Promise<Ending> {
  const reply = await call(takeFreePlan, { ...orderOf(offer), x_vz_auth: await session() });
  return succeeded(reply) || (await isOpen(offer)) ? finish(offer) : refused(reply);
}

/** Settles a payment that was begun earlier; nothing when there is none, or when it was never paid. */
export async function settle(offer: Offer): Promise<Ending | undefined> {
  const planId = offer.payment_plan._id;
  const purchase = await purchases.read(planId);
  if (!purchase) return undefined;
  const { secret, askedAt } = purchase;
  if (secret && !purchase.isPaid) {
    const isPaid = await payments.hasPaid(secret);
    if (isPaid === undefined) return waiting({ message: 'No Internet Connection' });
    if (!isPaid) return undefined;
  }
  if (secret) return report(offer, { ...purchase, isPaid: true });
  const isDone = await isOpen(offer);
  if (isDone) return finish(offer);
  if (isDone === undefined) return waiting({ message: 'No Internet Connection' });
  if (askedAt !== undefined && Date.now() - askedAt < patience)
    return waiting({ message: 'Your payment is being checked. Please try again in a minute.' });
  await purchases.forget(planId);
  return undefined;
}

/** Pays for a plan with the card in the field. Nothing is paid while an earlier payment is not settled. */
export async function pay(offer: Offer): Promise<Ending | undefined> {
  const settled = await settle(offer);
  if (settled) return settled;
  // Bought on another device, say
  if (await isOpen(offer)) return finish(offer);
  const { payment_access: access, _id } = offer.payment_plan;
  // A payment whose confirmation got lost goes on: it can be paid only once
  const begun = await purchases.read(_id);
  if (begun?.secret) return confirm(offer, begun, begun.secret);
  if (access === 'onetime') return payOnce(offer);
  if (access === 'recursion') return payRegularly(offer);
  return undefined;
}

async function payOnce(offer: Offer): Promise<Ending> {
  const reply = await call(payPlanOnce, {
    ...orderOf(offer),
    ...fromApp,
    x_vz_auth: await session(),
    payment_method: 'stripe',
  });
  if (!succeeded(reply)) return refused(reply);
  const { client_secret, payment_intent_id, shipping_object, token } = reply;
  return confirm(offer, { payment: { payment_intent_id, shipping_object, token } }, client_secret);
}

async function payRegularly(offer: Offer): Promise<Ending> {
  const planId = offer.payment_plan._id;
  const card = await payments.createCardToken();
  if ('problem' in card) return refused({ message: card.problem });
  // From here on the server may charge the member
  await purchases.keep(planId, { askedAt: Date.now() });
  const reply = await call(subscribeToPlan, {
    ...orderOf(offer),
    ...fromApp,
    x_vz_auth: await session(),
    source_token: card.id,
  });
  if (succeeded(reply)) return finish(offer);
  const { client_secret: secret, strip_subscription_id: subscription } = reply as {
    client_secret?: string;
    strip_subscription_id?: string;
  };
  if (reply.code === 210 && secret) return confirm(offer, { subscription }, secret);
  if (mayHaveWorked(reply)) return (await isOpen(offer)) ? finish(offer) : waiting(reply);
  await purchases.forget(planId);
  return refused(reply);
}

async function confirm(offer: Offer, purchase: Purchase, secret: string): Promise<Ending> {
  const planId = offer.payment_plan._id;
  await purchases.keep(planId, { ...purchase, secret });
  const answer = await payments.confirmCardPayment(secret);
  if (answer.isPaid) return report(offer, { ...purchase, secret, isPaid: true });
  if (!answer.isUnclear) await purchases.forget(planId);
  return { is: 'refused', title: answer.problem && 'Error', text: answer.problem };
}

/** Tells the server what has been paid, until it has opened the videos. */
async function report(offer: Offer, purchase: Purchase): Promise<Ending> {
  await purchases.keep(offer.payment_plan._id, purchase);
  const { payment, subscription = '' } = purchase;
  const order = { ...orderOf(offer), ...fromApp };
  const reply = payment
    ? await call(reportPlanPaid, {
        ...order,
        x_vz_auth: payment.token,
        payment_intent_id: payment.payment_intent_id,
        shipping_object: payment.shipping_object,
      })
    : await call(confirmSubscription, {
        ...order,
        email: getState().member?.email ?? '',
        subscription_id: subscription,
      });
  return succeeded(reply) || (await isOpen(offer)) ? finish(offer) : waiting(reply);
}
