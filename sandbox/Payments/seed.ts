import type {
  PaymentRequestRecord,
  SavedCard,
  Subscription,
  SubscriptionTransaction,
  Transaction,
} from '../../src/screensV2/Payments/records.ts';
import { adminClock } from '../server/time.ts';

export type StoredPayment = {
  createdAt: string;
  amount: number;
  currency: string;
  transaction_status: string;
};
export type StoredRequest = PaymentRequestRecord & {
  payments: StoredPayment[];
  /** Of the card processor, for a payment that has begun. */
  paymentId?: string;
};
export type StoredSubscription = Subscription & { transactions: SubscriptionTransaction[] };

export type Account = {
  requests: StoredRequest[];
  transactions: Transaction[];
  subscriptions: StoredSubscription[];
  card?: SavedCard;
};

const agreement = {
  is_sign_agreement: true,
  agreement_description: `<h2>Our agreement</h2>
<p>This is what we promise one another for the time of your programme.</p>
<ol><li>We meet every second week, for an hour, and begin on time.</li>
<li>What is said between us stays between us.</li>
<li>You can move a call until 24 hours before it. After that it counts as taken.</li>
<li>You can leave within 14 days, and get back all that you have paid.</li></ol>
<p>Your coach has signed already. <b>Please read it in peace before you sign, too.</b></p>`,
};
const none = { is_sign_agreement: false };

/** Maya has paid for a lot, and is asked for more; the others have nothing yet. */
export function accountOf(memberId: string, now: Date): Account {
  if (memberId !== 'member-maya') return { requests: [], transactions: [], subscriptions: [] };
  const ago = (days: number) => adminClock(new Date(now.getTime() - days * 86_400_000));
  const instalments = Array.from({ length: 11 }, (_, i) => ({
    createdAt: ago(12 + i * 30),
    amount: i === 10 ? 250 : 95,
    currency: 'gbp',
    transaction_status: i === 3 ? 'refunded' : 'succeeded',
  }));
  const request = (slug: string, request_title: string, more: Partial<StoredRequest>): StoredRequest => ({
    payment_request_slug: slug,
    request_title,
    request_type: 'onetime',
    currency: 'gbp',
    payment_status: 'pending',
    is_first_paid: false,
    agreement_config: none,
    is_agreement_signed: false,
    updatedAt: ago(3),
    payments: [],
    ...more,
  });
  const requests = [
    request('leadership-circle', 'The Leadership Circle', {
      total_amount: 1500,
      agreement_config: agreement,
    }),
    request('inner-work', 'Inner Work, month by month', {
      request_type: 'recurring',
      initial_amount: 250,
      installment_amount: 95,
      updatedAt: ago(5),
    }),
    request(
      'silent-weekend',
      'A silent weekend by the sea, with a single room, all meals and the journey from Bristol and back',
      { total_amount: 419.5, updatedAt: ago(9) },
    ),
    request('foundation-year', 'The Foundation Year', {
      request_type: 'recurring',
      initial_amount: 250,
      installment_amount: 95,
      payment_status: 'active',
      is_first_paid: true,
      agreement_config: agreement,
      is_agreement_signed: true,
      updatedAt: ago(12),
      payments: instalments,
    }),
    request('mentoring', 'Six mentoring calls with Sofia', {
      total_amount: 720,
      payment_status: 'completed',
      is_first_paid: true,
      agreement_config: agreement,
      updatedAt: ago(40),
      payments: [{ createdAt: ago(40), amount: 720, currency: 'gbp', transaction_status: 'succeeded' }],
    }),
  ];
  return {
    requests,
    transactions: [
      ...earlier(ago),
      ...requests.flatMap(({ payments, ...about }) => payments.map(payment => transactionOf(about, payment))),
    ],
    subscriptions: subscriptions(ago, instalments),
    card: { last4: '4242', name: '', exp_month: 3, exp_year: now.getFullYear() + 4, brand: 'Visa' },
  };
}

export const transactionOf = (
  { payment_request_slug, request_title, request_type, is_agreement_signed }: PaymentRequestRecord,
  { amount, currency, createdAt }: StoredPayment,
): Transaction => ({
  transaction_type: 'payment_request',
  transaction_request_type: request_type,
  amount,
  currency,
  payment_request: { payment_request_slug, request_title },
  agrement_pdf_url: is_agreement_signed ? 'documents/calm-worksheet.pdf' : undefined,
  updatedAt: createdAt,
});

type Ago = (days: number) => string;

const earlier = (ago: Ago): Transaction[] => [
  {
    transaction_type: 'quest',
    transaction_request_type: 'one time payment',
    amount: 39.5,
    currency: 'GBP',
    discount_info: { discount_amount: 9.5, coins_deduction: 200 },
    mission_info: { title: 'Ninety Days of Vision' },
    updatedAt: ago(2),
  },
  {
    transaction_type: 'payment_plan',
    transaction_request_type: 'subscription',
    amount: 25,
    currency: 'eur',
    discount_info: { coins_deduction: 50 },
    sale_page: { sale_page_title: 'Morning Yoga Flow' },
    updatedAt: ago(6),
  },
];

function subscriptions(ago: Ago, instalments: StoredPayment[]): StoredSubscription[] {
  const paid = (count: number, amount: number, currency = 'gbp'): SubscriptionTransaction[] =>
    Array.from({ length: count }, (_, i) => ({
      transaction_date: ago(6 + i * 30),
      amount,
      currency,
      transaction_status: 'succeeded',
    }));
  const running = { subscription_status: true, next_invoice_date: ago(-24), updatedAt: ago(6) };
  return [
    {
      ...running,
      _id: 'subscription-yoga',
      subscription_created_by: 'web',
      subscription_date: ago(340),
      sale_page: { sale_page_title: 'Morning Yoga Flow' },
      plan: { plan_title: 'Monthly' },
      currency: 'eur',
      initial_amount: 25,
      installment_amount: 25,
      transactions: paid(12, 25, 'eur'),
    },
    {
      ...running,
      _id: 'subscription-circle',
      subscription_created_by: 'ios',
      subscription_date: ago(96),
      mission_info: { title: 'The Inner Circle' },
      plan: { plan_title: 'Six months, with a coach and a small group' },
      currency: 'gbp',
      initial_amount: 0,
      installment_amount: 19.5,
      transactions: paid(4, 19.5),
    },
    {
      ...running,
      _id: 'subscription-foundation',
      subscription_created_by: 'web',
      subscription_date: ago(312),
      cancelation_requested: true,
      cancelation_requested_date: ago(2),
      subscription_cancelled_date: ago(-18),
      payment_request_info: { request_title: 'The Foundation Year', request_type: 'recurring' },
      currency: 'gbp',
      initial_amount: 250,
      installment_amount: 95,
      transactions: instalments.map(({ createdAt, ...one }) => ({ ...one, transaction_date: createdAt })),
    },
    {
      _id: 'subscription-reading',
      subscription_status: false,
      subscription_created_by: 'web',
      subscription_date: ago(500),
      cancelation_requested_date: ago(210),
      updatedAt: ago(210),
      sale_page: { sale_page_title: 'The Reading Room' },
      plan: { plan_title: 'Yearly' },
      currency: 'gbp',
      installment_amount: 60,
      transactions: [],
    },
  ];
}
