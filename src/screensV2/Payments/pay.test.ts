import { askYesNo } from '@/core/feedback';
import { payments } from '@/core/platform/payments';
import { call } from '@/core/server';

import { payByBank, payByCard, retry, settle } from './pay';
import type { PaymentRequestRecord } from './records';

/** A server and a card processor that remember what they have taken. */
let charges: string[];
let isKnown: boolean;
let tokens: string[];
let isOffline: boolean;
/** Paths whose next answer gets lost on the way back, or whose next request never arrives. */
let losing: Record<string, 'reply' | 'request' | undefined>;
/** Whether the bank wants the member to confirm a subscription. */
let isConfirmed: boolean;

const lost = { code: 'ERR_NETWORK' as const, message: 'No Internet Connection' };
const done = { code: 200 as const, message: '' };
const refuse = (message: string) => ({ code: 402 as const, message });

function answer(path: string, { source_token = '' }: { source_token?: string } = {}) {
  if (path === 'pay_one_time_by_member_app')
    return { ...done, client_secret: 'secret', payment_intent: 'intent' };
  if (path === 'pay_now_by_member_app') {
    if (isKnown) return refuse('You have paid this already');
    if (!tokens.includes(source_token)) return refuse('This token has been used');
    tokens = [];
    if (isConfirmed) return { code: 210 as const, message: '', client_secret: 'secret' };
    charges.push(source_token);
    isKnown = true;
    return done;
  }
  if (path.startsWith('change_') || path.startsWith('confirm_')) {
    if (isKnown) return refuse('You have paid this already');
    isKnown = charges.includes('secret');
    return isKnown ? done : refuse('Not paid');
  }
  if (path === 'bank') return { ...done, redirect_url: 'https://bank.example' };
  return { ...done, payment_request_info: { payment_status: 'pending', is_first_paid: isKnown } };
}

jest.mock('@/core/server', () => ({ ...jest.requireActual('@/core/server'), call: jest.fn() }));
jest.mock('@/core/feedback', () => ({ askYesNo: jest.fn() }));
jest.mock('@/core/platform/payments', () => ({
  payments: {
    setUp: jest.fn(),
    hasPaid: jest.fn(),
    confirmCardPayment: jest.fn(),
    createCardToken: jest.fn(),
  },
}));
jest.mock('@/core/platform/secureStore', () => jest.requireActual('@/core/platform/secureStore/index.web'));
const processor = jest.mocked(payments);

const nameOf = (path: unknown) => {
  const text = typeof path === 'function' ? String((path as (slug: string) => string)('x')) : String(path);
  return text.includes('bank_request_url') ? 'bank' : text.split('/').at(-1)!;
};

let count = 0;
let request: PaymentRequestRecord;
const requestOf = (request_type: string): PaymentRequestRecord => ({
  payment_request_slug: `request-${++count}`,
  request_type,
  currency: 'gbp',
  total_amount: 1500,
  initial_amount: 250,
});

beforeEach(() => {
  [charges, isKnown, tokens, isOffline, losing, isConfirmed] = [[], false, [], false, {}, false];
  jest.mocked(call).mockImplementation(async (to, body) => {
    const path = nameOf(to.path);
    const fate = losing[path];
    if (isOffline || fate === 'request') {
      losing[path] = undefined;
      return lost;
    }
    const reply = answer(path, body as object);
    losing[path] = undefined;
    return fate === 'reply' ? lost : reply;
  });
  processor.hasPaid.mockImplementation(async secret => (isOffline ? undefined : charges.includes(secret)));
  processor.confirmCardPayment.mockImplementation(async secret => {
    if (!charges.includes(secret)) charges.push(secret);
    return { isPaid: true };
  });
  processor.createCardToken.mockImplementation(async () => {
    tokens = [`token-${++count}`];
    return { id: tokens[0]! };
  });
});

const subscribing = 'pay_now_by_member_app';
const reporting = 'change_one_time_payment_status_by_member_app';

/** Presses what the page offers until the payment is settled. */
async function payToTheEnd() {
  let ending = await payByCard(request);
  for (let i = 0; i < 4 && ending.is !== 'paid'; i++)
    ending =
      (ending.is === 'waiting' && (await retry(request.payment_request_slug))) || (await payByCard(request));
  return ending;
}

test.each<[string, string, () => void]>([
  ['at once', 'onetime', () => {}],
  ['by instalments', 'recurring', () => {}],
  ['by instalments that the bank wants confirmed', 'recurring', () => (isConfirmed = true)],
  ['at once, the report lost', 'onetime', () => (losing = { [reporting]: 'request' })],
  ['by instalments, the request lost', 'recurring', () => (losing = { [subscribing]: 'request' })],
  ['by instalments, the answer lost', 'recurring', () => (losing = { [subscribing]: 'reply' })],
  [
    'by instalments, the question for a confirmation lost',
    'recurring',
    () => {
      isConfirmed = true;
      losing = { [subscribing]: 'reply' };
    },
  ],
  [
    'at once, the confirmation lost',
    'onetime',
    () =>
      processor.confirmCardPayment.mockImplementationOnce(async secret => {
        charges.push(secret);
        return { isPaid: false, isUnclear: true, problem: 'No Internet Connection' };
      }),
  ],
])('a request is paid %s: one charge', async (_, type, prepare) => {
  request = requestOf(type);
  prepare();
  expect(await payToTheEnd()).toEqual({ is: 'paid' });
  expect(charges).toHaveLength(1);
  expect(isKnown).toBe(true);
  expect(await settle(request.payment_request_slug)).toBeUndefined();
});

test('a payment that the server knows of is made, whatever becomes of the answer', async () => {
  request = requestOf('onetime');
  losing = { [reporting]: 'reply' };
  expect(await payByCard(request)).toEqual({ is: 'paid' });
});

test('a payment that never arrived goes on under the same secret', async () => {
  request = requestOf('onetime');
  processor.confirmCardPayment.mockResolvedValueOnce({ isPaid: false, isUnclear: true, problem: 'offline' });
  jest.mocked(call).mockClear();
  expect(await payToTheEnd()).toEqual({ is: 'paid' });
  const asked = jest.mocked(call).mock.calls.map(([to]) => nameOf(to.path));
  expect(asked.filter(path => path === 'pay_one_time_by_member_app')).toHaveLength(1);
});

test('two pages of one request charge it once', async () => {
  request = requestOf('recurring');
  expect(await Promise.all([payByCard(request), payByCard(request)])).toEqual([
    { is: 'paid' },
    { is: 'paid' },
  ]);
  expect(charges).toHaveLength(1);
});

test('opening the page again charges nothing, but finishes what has been paid', async () => {
  request = requestOf('recurring');
  losing = { [subscribing]: 'request' };
  expect(await payByCard(request)).toMatchObject({ is: 'waiting' });
  expect(await settle(request.payment_request_slug)).toMatchObject({ is: 'waiting' });
  expect(charges).toEqual([]);

  request = requestOf('onetime');
  losing = { [reporting]: 'request' };
  expect(await payByCard(request)).toMatchObject({ is: 'waiting' });
  isOffline = true;
  expect(await settle(request.payment_request_slug)).toMatchObject({ is: 'waiting' });
  isOffline = false;
  expect(await settle(request.payment_request_slug)).toEqual({ is: 'paid' });
});

test('a declined card is told as such, and another one can be tried', async () => {
  request = requestOf('onetime');
  processor.confirmCardPayment.mockResolvedValueOnce({ isPaid: false, problem: 'Your card was declined.' });
  expect(await payByCard(request)).toEqual({
    is: 'refused',
    title: 'Payment Failed',
    text: 'Your card was declined.',
  });
  expect(await payByCard(request)).toEqual({ is: 'paid' });
});

test('who has gone on to the bank is asked before paying in another way', async () => {
  request = requestOf('onetime');
  expect(await payByBank(request)).toEqual({ is: 'bank', address: 'https://bank.example' });
  jest.mocked(askYesNo).mockResolvedValueOnce(false);
  expect(await payByCard(request)).toMatchObject({ is: 'refused', title: '' });
  expect(charges).toEqual([]);
  isKnown = true;
  expect(await payByCard(request)).toEqual({ is: 'paid' });
  expect(charges).toEqual([]);
});
