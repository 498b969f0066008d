import { askYesNo } from '@/core/feedback';
import { payments } from '@/core/platform/payments';
import { keptPurchases, mayHaveWorked } from '@/core/purchases';
import { call, succeeded } from '@/core/server';
import { makeTurns } from '@/core/turns';

import {
  bankPage,
  confirmSubscription,
  type OneTimeReport,
  paymentRequestDetail,
  payOneTime,
  payRegularly,
  reportOneTime,
  type SubscriptionReport,
  type ToConfirm,
} from './api';
import type { PaymentRequestRecord } from './records';

/** What has been begun for a request, and is no payment yet for all that the server knows. */
type Begun = {
  /** By this the card processor knows the payment. */
  secret?: string;
  /** What it costs: another price begins anew. */
  price?: string;
  /** Tells the server of it. */
  report?: OneTimeReport | SubscriptionReport;
  /** The card of a subscription that got no answer. It can be charged once, whatever becomes of the answers. */
  token?: string;
  /** The member has been sent on to the bank. */
  isAtBank?: boolean;
};

/** How a step of paying ends. */
export type Ending =
  | { is: 'paid' }
  /** The member goes on at the bank. */
  | { is: 'bank'; address: string }
  /** Nothing was paid. Without a title the member has changed their mind. */
  | { is: 'refused'; title: string; text?: string }
  /** It may be paid: nothing else is paid before that is settled. */
  | { is: 'waiting'; message: string };

const purchases = keptPurchases<Begun>('paymentRequest');
/** The same request may be open in two places. */
const inTurn = makeTurns();

const refused = (title: string, text?: string): Ending => ({ is: 'refused', title, text });
const wrong = (message: string) => refused('Something went wrong!', message);

/** Whether the first payment of a request is still to be made. */
export const isDue = ({ is_first_paid, payment_status }: PaymentRequestRecord) =>
  is_first_paid !== true && payment_status === 'pending';

export const isAgreementDue = ({ agreement_config, is_agreement_signed }: PaymentRequestRecord) =>
  agreement_config?.is_sign_agreement === true && is_agreement_signed !== true;

/** Settles what was begun earlier, and charges nothing. Nothing comes back when there is none, or it was never paid. */
export const settle = async (slug: string) =>
  (await purchases.read(slug)) ? inTurn(() => look(slug)) : undefined;

/** What the server and the card processor know of a request; nothing when it can be paid. */
async function look(slug: string): Promise<Ending | undefined> {
  const begun = await purchases.read(slug);
  const reply = await call(paymentRequestDetail, slug);
  if (!succeeded(reply))
    return begun?.secret || begun?.token ? { is: 'waiting', message: reply.message } : wrong(reply.message);
  if (!isDue(reply.payment_request_info)) {
    await purchases.forget(slug);
    return { is: 'paid' };
  }
  // The shop and the quests may have set up another key meanwhile
  await payments.setUp(reply.stripe_publish_key ?? '');
  if (begun?.token) return { is: 'waiting', message: '' };
  if (!begun?.secret) return undefined;
  const isPaid = await payments.hasPaid(begun.secret);
  if (isPaid === undefined) return { is: 'waiting', message: 'No Internet Connection' };
  return isPaid ? report(slug, begun) : undefined;
}

/** Goes on with a payment that got no answer: the same one, which can't be taken twice. */
export const retry = (slug: string) =>
  inTurn(async (): Promise<Ending | undefined> => {
    const ending = await look(slug);
    const begun = await purchases.read(slug);
    if (ending?.is !== 'waiting' || !begun?.token) return ending;
    const again = await subscribe(slug, begun.token, begun.price);
    if (again.is !== 'refused') return again;
    // The card was charged before, or never will be: the server knows by now
    return (await look(slug)) ?? refused('Payment Failed', 'Your payment did not arrive. Please pay again.');
  });

/** Pays with the card in the field. */
export const payByCard = (request: PaymentRequestRecord) =>
  payAnew(request, async begun => {
    const { payment_request_slug: slug, request_type: type, currency } = request;
    const price = `${type === 'recurring' ? request.initial_amount : request.total_amount} ${currency}`;
    // A payment whose confirmation got lost goes on: it can be paid only once
    if (begun?.secret && begun.price === price) return confirm(slug, begun);
    if (type === 'onetime') return payOnce(slug, price);
    if (type !== 'recurring') return refused('This request cannot be paid here');
    const made = await payments.createCardToken();
    return 'problem' in made ? refused(made.problem) : subscribe(slug, made.id, price);
  });

export const payByBank = (request: PaymentRequestRecord) =>
  payAnew(request, async begun => {
    const { payment_request_slug: slug } = request;
    const reply = await call(bankPage, slug);
    if (!succeeded(reply)) return wrong(reply.message);
    if (!reply.redirect_url) return wrong(reply.message || 'Your bank cannot be reached. Please try again.');
    await purchases.keep(slug, { ...begun, isAtBank: true });
    return { is: 'bank', address: reply.redirect_url };
  });

const payAnew = (
  { payment_request_slug: slug }: PaymentRequestRecord,
  pay: (begun?: Begun) => Promise<Ending>,
) =>
  inTurn(async () => {
    const known = await look(slug);
    if (known) return known;
    const begun = await purchases.read(slug);
    const isSure =
      !begun?.isAtBank ||
      (await askYesNo(
        'You have begun to pay at your bank',
        'Bank payments take some time to arrive. If you have confirmed yours, please wait for it: you would pay twice.',
        { yes: 'Pay now', no: 'Wait' },
      ));
    return isSure ? pay(begun) : refused('');
  });

async function payOnce(slug: string, price: string) {
  const reply = await call(payOneTime, { payment_request_slug: slug });
  if (!succeeded(reply)) return wrong(reply.message);
  const { client_secret: secret, payment_intent } = reply;
  if (!secret || !payment_intent) return wrong('The payment could not be prepared');
  return confirm(slug, { secret, price, report: { payment_intent } });
}

async function subscribe(slug: string, token: string, price?: string): Promise<Ending> {
  // From here on the server may charge the member
  await purchases.keep(slug, { token, price });
  const reply = await call(payRegularly, { payment_request_slug: slug, source_token: token });
  const { client_secret, strip_recurring_price_id: id = '', strip_subscription_id = '' } = reply as ToConfirm;
  if (reply.code === 210 && client_secret) {
    const report = { price_id: id, recurring_price_id: id, subscription_id: strip_subscription_id };
    return confirm(slug, { secret: client_secret, price, report });
  }
  if (!succeeded(reply) && mayHaveWorked(reply)) return { is: 'waiting', message: reply.message };
  await purchases.forget(slug);
  return succeeded(reply) ? { is: 'paid' } : wrong(reply.message);
}

async function confirm(slug: string, begun: Begun): Promise<Ending> {
  await purchases.keep(slug, begun);
  const answer = await payments.confirmCardPayment(begun.secret!);
  if (answer.isPaid) return report(slug, begun);
  if (answer.isUnclear) return { is: 'waiting', message: answer.problem };
  await purchases.forget(slug);
  return refused(answer.problem && 'Payment Failed', answer.problem);
}

/** The card has been charged: from here on only the server's knowledge of it is missing, and is asked for until it is there. */
async function report(slug: string, begun: Begun): Promise<Ending> {
  const about = { payment_request_slug: slug };
  const reply =
    begun.report && 'payment_intent' in begun.report
      ? await call(reportOneTime, { ...begun.report, ...about })
      : await call(confirmSubscription, { ...begun.report!, ...about });
  if (!succeeded(reply) && !(await isKnown(slug))) return { is: 'waiting', message: reply.message };
  await purchases.forget(slug);
  return { is: 'paid' };
}

/** The answer to an earlier report may have been lost. */
async function isKnown(slug: string) {
  const reply = await call(paymentRequestDetail, slug);
  return succeeded(reply) && !isDue(reply.payment_request_info);
}
