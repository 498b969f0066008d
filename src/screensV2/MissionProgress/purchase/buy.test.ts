import { payments } from '@/core/platform/payments';
import { call } from '@/core/server';

import type { PaymentMethod, QuestPaymentPlan } from '../records';
import { type Offer, paid, pay, purchases, settle } from './buy';

/** A server and a card processor that remember what they have taken. */
let charges: string[];
let hasStarted: boolean;
let isOffline: boolean;
/** Paths whose next answer gets lost on the way back. */
let losing: string[];

const paths = { recurring: 'api/mission/recurring_payment/quest', start: 'api/mission/start/quest_new' };
const lost = { code: 'ERR_NETWORK' as const, message: 'No Internet Connection' };
const done = { code: 200 as const, message: '' };

function answer(path: string, request: { payment_method?: string; source_token?: string }) {
  if (path === 'api/mission/payment/quest') {
    const payment_method = request.payment_method;
    const isCard = payment_method === 'credit_card' || payment_method === 'google_pay';
    return { ...done, payment_method, ...(isCard ? { client_secret: 'secret' } : { redirect_url: 'page' }) };
  }
  if (path === paths.recurring) {
    charges.push(request.source_token ?? '');
    return done;
  }
  if (path === paths.start) {
    if (charges.length === 0) return { code: 402, message: 'This quest has to be bought first' };
    if (hasStarted) return { code: 409, message: 'You have started this already' };
    hasStarted = true;
    return done;
  }
  return { ...done, mission_status: hasStarted ? 'in_progress' : 'not_started' };
}

jest.mock('@/core/server', () => ({ ...jest.requireActual('@/core/server'), call: jest.fn() }));
jest.mock('@/core/platform/payments', () => ({
  payments: {
    hasPaid: jest.fn(),
    confirmCardPayment: jest.fn(),
    createCardToken: jest.fn(),
    confirmGooglePay: jest.fn(),
    createGooglePayMethod: jest.fn(),
  },
}));
jest.mock('@/core/platform/secureStore', () => jest.requireActual('@/core/platform/secureStore/index.web'));
const processor = jest.mocked(payments);
const requests = () => jest.mocked(call).mock.calls.map(([to]) => to.path);

beforeEach(async () => {
  [charges, hasStarted, isOffline, losing] = [[], false, false, []];
  for (const mock of [jest.mocked(call), ...Object.values(processor)]) mock.mockReset();
  await purchases.forget('quest');
  jest.mocked(call).mockImplementation(async (to, request) => {
    if (isOffline) return lost;
    const path = typeof to.path === 'string' ? to.path : 'detail';
    const reply = answer(path, request as object);
    if (!losing.includes(path)) return reply;
    losing = losing.filter(other => other !== path);
    return lost;
  });
  processor.hasPaid.mockImplementation(async () => (isOffline ? undefined : charges.includes('secret')));
  processor.confirmCardPayment.mockImplementation(async secret => {
    if (!charges.includes(secret)) charges.push(secret);
    return { isPaid: true };
  });
  processor.createCardToken.mockResolvedValue({ id: 'token' });
  processor.createGooglePayMethod.mockResolvedValue({ id: 'google' });
});

const offer = (payment_access: string, price = 49): Offer => ({
  quest: { _id: 'quest' },
  plan: { payment_access, payment_mode: 'sandBox', plan_currency: 'gbp' } as QuestPaymentPlan,
  option: { _id: 'option', total_amount_after_discount: price },
  affiliate: '',
});

test.each<[string, PaymentMethod, string]>([
  ['onetime', 'credit_card', 'started'],
  ['onetime', 'fire', 'page'],
  ['onetime', 'paypal', 'page'],
  ['recursion', 'credit_card', 'started'],
  ['recursion', 'google_pay', 'started'],
  ['something', 'credit_card', 'refused'],
])('a plan of the kind "%s" paid by %s: %s', async (access, method, is) => {
  expect(await pay(offer(access), method)).toMatchObject({ is });
  expect(charges).toHaveLength(is === 'started' ? 1 : 0);
});

test('Google Pay asks for whole pennies', async () => {
  await pay(offer('recursion', 19.99), 'google_pay');
  expect(processor.createGooglePayMethod).toHaveBeenCalledWith({
    amount: 1999,
    currency: 'GBP',
    isTest: true,
  });
});

test.each([
  ['a payment', 'onetime'],
  ['a subscription', 'recursion'],
])('%s whose answer is lost is paid once, and the quest starts', async (_, access) => {
  losing = [paths.recurring];
  processor.confirmCardPayment.mockImplementationOnce(async secret => {
    charges.push(secret); // the money is taken all the same
    isOffline = true;
    return { isPaid: false, isUnclear: true, problem: 'No Internet Connection' };
  });
  expect((await pay(offer(access), 'credit_card')).is).not.toBe('started');
  isOffline = true;
  expect(await pay(offer(access), 'credit_card')).toMatchObject({ is: 'waiting' });
  isOffline = false;
  expect(await pay(offer(access), 'credit_card')).toMatchObject({ is: 'started' });
  expect(charges).toHaveLength(1);
});

test('a payment that never arrived goes on under the same secret', async () => {
  processor.confirmCardPayment.mockResolvedValueOnce({ isPaid: false, isUnclear: true, problem: 'offline' });
  expect(await pay(offer('onetime'), 'credit_card')).toMatchObject({ is: 'refused' });
  expect(await pay(offer('onetime'), 'credit_card')).toMatchObject({ is: 'started' });
  expect(requests().filter(path => path === 'api/mission/payment/quest')).toHaveLength(1);
});

test('a paid quest that could not start waits for its member, also after the app was closed', async () => {
  losing = [paths.start];
  isOffline = true;
  expect(await paid(offer('onetime'), { method: 'credit_card' })).toMatchObject({ is: 'waiting' });
  isOffline = false;
  charges.push('card');
  expect(await settle(offer('onetime'))).toMatchObject({ is: 'started' }); // its own answer gets lost, too
  expect(hasStarted).toBe(true);
  expect(await settle(offer('onetime'))).toBeUndefined();
});

test('a declined card and a closed sheet leave nothing behind', async () => {
  processor.confirmCardPayment.mockResolvedValueOnce({ isPaid: false, problem: 'Your card was declined.' });
  expect(await pay(offer('onetime'), 'credit_card')).toEqual({
    is: 'refused',
    title: 'Error',
    text: 'Your card was declined.',
  });
  processor.confirmGooglePay.mockResolvedValueOnce({ isPaid: false, problem: '' });
  expect(await pay(offer('onetime'), 'google_pay')).toMatchObject({ is: 'refused', title: '' });
  expect(await purchases.read('quest')).toBeUndefined();
});
