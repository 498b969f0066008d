import type { Subscription } from './records';

/** A cancelled subscription runs on until its last day. */
export type SubscriptionState = 'running' | 'ending' | 'ended';

export function checkStatus(subscription: Subscription): SubscriptionState {
  if (!subscription.subscription_status) return 'ended';
  return subscription.cancelation_requested ? 'ending' : 'running';
}

/** What was started in an app of Apple's or Google's world is ended there. */
export const canCancel = (subscription: Subscription) =>
  checkStatus(subscription) === 'running' &&
  !['ios', 'android'].includes(subscription.subscription_created_by ?? '');

/** What a subscription is for: its kind, and what it is about. */
export function productOf({
  mission_info,
  sale_page,
  page,
  plan,
  payment_request_info: request,
}: Subscription) {
  const sale = (sale_page ?? page)?.sale_page_title;
  const [kind, ...details] = mission_info?.title
    ? ['Quest', mission_info.title, plan?.plan_title]
    : sale
      ? ['Sale Page', sale, plan?.plan_title]
      : request?.request_title
        ? ['Payment Request', request.request_title, request.request_type]
        : ['N/A'];
  return { kind, details: details.length > 0 ? `(${details.filter(Boolean).join(' | ')})` : '' };
}
