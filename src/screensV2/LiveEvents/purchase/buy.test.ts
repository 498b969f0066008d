import { payments } from '@/core/platform/payments';
import { call } from '@/core/server';

import { type Offer, pay, purchases, settle } from './buy';

jest.mock('@/core/server', () => ({ ...jest.requireActual('@/core/server'), call: jest.fn() }));
jest.mock('@/core/platform/payments', () => ({
  payments: { hasPaid: jest.fn(), confirmCardPayment: jest.fn(), createCardToken: jest.fn() },
}));
jest.mock('@/core/platform/secureStore', () => jest.requireActual('@/core/platform/secureStore/index.web'));

const processor = jest.mocked(payments);
const lost = { code: 'ERR_NETWORK' as const, message: 'No Internet Connection' };
const done = { code: 200 as const, message: '' };

/** What the server has done, and whether its answers arrive. */
let subscriptions: number;
let areVideosOpen: boolean;
let isLosing: boolean;
let begun: number;

const paths: Record<string, () => object> = {
  'app/pay_now_by_web': () => {
    subscriptions += 1;
    return done;
  },
  'app/pay_one_time_by_web': () => ({
    ...done,
    client_secret: `secret-${++begun}`,
    payment_intent_id: 'intent',
    token: 'token',
  }),
  'app/change_one_time_payment_status_by_web_v1': () => done,
};
const offerOf = (payment_access: 'onetime' | 'recursion'): Offer => ({
  payment_plan: { _id: 'plan', payment_access },
  slug: 'voices',
});

beforeEach(async () => {
  [subscriptions, areVideosOpen, isLosing, begun] = [0, false, false, 0];
  jest.useFakeTimers({ now: 0, doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  await purchases.forget('plan');
  processor.createCardToken.mockResolvedValue({ id: 'card' });
  jest.mocked(call).mockImplementation(async to => {
    const answer = paths[String(to.path)]?.() ?? { ...done, data: [{ is_locked: !areVideosOpen }] };
    return (isLosing ? lost : answer) as never;
  });
});
afterEach(() => jest.useRealTimers());

test('a subscription whose answer got lost is looked for before the card is charged again', async () => {
  const offer = offerOf('recursion');
  isLosing = true;
  expect(await pay(offer)).toMatchObject({ is: 'waiting' });
  isLosing = false;
  // The server may still be at work
  expect(await pay(offer)).toMatchObject({ is: 'waiting' });
  expect(subscriptions).toBe(1);
  areVideosOpen = true;
  expect(await settle(offer)).toEqual({ is: 'bought' });
  expect(await settle(offer)).toBeUndefined();
});

test('what the server has never carried out can be paid again, a minute later', async () => {
  const offer = offerOf('recursion');
  isLosing = true;
  await pay(offer);
  isLosing = false;
  jest.setSystemTime(61_000);
  expect(await settle(offer)).toBeUndefined();
  expect(await pay(offer)).toEqual({ is: 'bought' });
});

test('an unclear confirmation goes on with the same payment, and one that was made is only reported', async () => {
  const offer = offerOf('onetime');
  processor.confirmCardPayment.mockResolvedValue({ isPaid: false, isUnclear: true, problem: lost.message });
  expect(await pay(offer)).toMatchObject({ is: 'refused', text: lost.message });
  processor.hasPaid.mockResolvedValue(undefined);
  expect(await pay(offer)).toMatchObject({ is: 'waiting' });
  processor.hasPaid.mockResolvedValue(false);
  await pay(offer);
  expect(processor.confirmCardPayment.mock.calls).toEqual([['secret-1'], ['secret-1']]);
  processor.hasPaid.mockResolvedValue(true);
  expect(await pay(offer)).toEqual({ is: 'bought' });
  expect(begun).toBe(1);
});
