import { endpoint, ofMoney, path } from '@/core/server';

import type {
  BankCountry,
  PaymentRequestRecord,
  SavedCard,
  Subscription,
  SubscriptionTransaction,
  Transaction,
} from './records';

/** These lists refuse a request without ending the session. */
const keepsSession = { checkAuth: false };

export const paymentRequests = endpoint<
  void,
  { pending_payment_request?: PaymentRequestRecord[]; active_payment_request?: PaymentRequestRecord[] }
>({ ...keepsSession, path: 'api/payment_request/' });

export type PaymentRequestDetailReply = {
  payment_request_info: PaymentRequestRecord;
  payment_request_transaction?: {
    createdAt?: string;
    amount?: number;
    currency?: string;
    transaction_status?: string;
  }[];
  member_info?: { country?: string };
  countries?: BankCountry[];
  /** The card processor's, for this request. */
  stripe_publish_key?: string;
};

export const paymentRequestDetail = endpoint<string, PaymentRequestDetailReply>({
  needs: 'payment_request_info',
  path: slug => path`api/payment_request/${slug}`,
});

export const payOneTime = endpoint<
  { payment_request_slug: string },
  { client_secret?: string; payment_intent?: string }
>({ ...ofMoney, method: 'POST', isRepeatable: false, path: 'api/member/pay_one_time_by_member_app' });

export type OneTimeReport = { payment_intent: string };
export const reportOneTime = endpoint<OneTimeReport & { payment_request_slug: string }>({
  ...ofMoney,
  method: 'POST',
  isRepeatable: true,
  path: 'api/member/change_one_time_payment_status_by_member_app',
});

/** With the code 210 the first payment is still to be confirmed by the member. */
export const payRegularly = endpoint<
  { payment_request_slug: string; source_token: string },
  { strip_recurring_price_id?: string; strip_subscription_id?: string }
>({ ...ofMoney, method: 'POST', isRepeatable: false, path: 'api/member/pay_now_by_member_app' });

export type SubscriptionReport = { price_id: string; recurring_price_id: string; subscription_id: string };
export const confirmSubscription = endpoint<SubscriptionReport & { payment_request_slug: string }>({
  ...ofMoney,
  method: 'POST',
  isRepeatable: true,
  path: 'api/member/confirm_subscription_incomplete',
});

export const bankPage = endpoint<string, { redirect_url?: string }>({
  needs: 'redirect_url',
  path: slug => path`api/payment_request/bank_request_url/get/for_client/${slug}`,
});

/** `image` is a data URL. */
export const signAgreement = endpoint<{ image: string; payment_request_slug: string }>({
  method: 'POST',
  isRepeatable: false,
  path: 'app/sign_agreement/payment_request',
  isUpload: true,
});

export const transactions = endpoint<void, { transaction?: Transaction[] }>({
  ...keepsSession,
  path: 'api/member/all_transaction',
});

export const savedCard = endpoint<void, { stripe_card?: SavedCard | null }>({
  path: 'app/get_customer/stripe_card',
});

/** `source` is a token of the card. */
export const saveCard = endpoint<{ source: string }>({
  method: 'POST',
  isRepeatable: true,
  path: 'app/update/stripe_card',
});

export const removeCard = endpoint({ isRepeatable: true, path: 'app/remove_stripe_card' });

export const subscriptions = endpoint<void, { subscription?: Subscription[] }>({
  path: 'api/member/subscription_list/client/v1',
});

export const subscriptionDetail = endpoint<
  string,
  { subscription: Subscription; transections?: SubscriptionTransaction[] }
>({ needs: 'subscription', path: id => path`api/member/subscription/deatils/${id}` });

export const cancelSubscription = endpoint<string>({
  isRepeatable: true,
  path: id => path`api/member/cance/subscription/${id}`,
});
