import { checkCardBrand } from './card';
import { pageOf } from './pageOf';
import type { Subscription, Transaction } from './records';
import { canCancel, checkStatus, productOf } from './subscription';
import { transactionLines } from './transactionLines';

test.each([
  ['', undefined],
  ['4', 'visa'],
  ['555555555555444', undefined],
  ['5555555555554444', 'master-card'],
  ['2221000000000009', 'master-card'],
  ['2720990000000007', 'master-card'],
  ['2721000000000004', undefined],
  ['37', 'american-express'],
  ['622126', 'discover'],
  ['6221260000000000', 'discover'],
  ['622925', 'discover'],
  ['622926', undefined],
  ['644', 'discover'],
  ['6200000000000000', 'union-pay'],
  ['301', 'diners-club'],
  ['36', 'diners-club'],
  ['38', undefined],
  ['3527', undefined],
  ['3528', 'jcb'],
  ['3589', 'jcb'],
])('the card %s: %s', (number, brand) => expect(checkCardBrand(number)).toBe(brand));

test.each([
  [0, 0, '', false],
  [5, 0, '1 - 5 of 5', false],
  [12, 0, '1 - 5 of 12', true],
  [12, 1, '6 - 10 of 12', true],
  [12, 2, '11 - 12 of 12', false],
  // A page that has gone since
  [11, 3, '11 - 11 of 11', false],
])('%i payments, page %i: "%s"', (count, page, label, hasNext) => {
  const shown = pageOf(Array.from({ length: count }), page);
  expect(shown).toMatchObject(count ? { label, hasNext } : { rows: [], hasNext });
});

const subscription = (more: Partial<Subscription>): Subscription => ({ _id: 's', ...more });
test.each<[Partial<Subscription>, string, boolean]>([
  [{ subscription_status: true }, 'running', true],
  [{ subscription_status: true, subscription_created_by: 'web' }, 'running', true],
  [{ subscription_status: true, subscription_created_by: 'ios' }, 'running', false],
  [{ subscription_status: true, subscription_created_by: 'android' }, 'running', false],
  [{ subscription_status: true, cancelation_requested: true }, 'ending', false],
  [{ subscription_status: false, cancelation_requested: true }, 'ended', false],
])('%j is %s', (given, state, canBeCancelled) => {
  expect(checkStatus(subscription(given))).toBe(state);
  expect(canCancel(subscription(given))).toBe(canBeCancelled);
});

const plan = { plan_title: 'Monthly' };
test.each<[Partial<Subscription>, string]>([
  [{ mission_info: { title: 'Vision' }, plan }, 'Quest (Vision | Monthly)'],
  [{ sale_page: { sale_page_title: 'Yoga' }, plan }, 'Sale Page (Yoga | Monthly)'],
  [{ page: { sale_page_title: 'Yoga' } }, 'Sale Page (Yoga)'],
  [
    { payment_request_info: { request_title: 'Year', request_type: 'recurring' } },
    'Payment Request (Year | recurring)',
  ],
  [{}, 'N/A'],
])('%j is for "%s"', (given, text) => {
  const { kind, details } = productOf(subscription(given));
  expect(`${kind} ${details}`.trim()).toBe(text);
});

test.each<[Transaction, Record<string, string | number>]>([
  [
    {
      transaction_type: 'quest',
      transaction_request_type: 'one time',
      mission_info: { title: 'Vision' },
      amount: 120,
      currency: 'GBP',
      discount_info: { discount_amount: 0, coins_deduction: 50 },
    },
    { 'Transaction:': 'Quest | Vision | One Time', 'Amount:': '£120', 'Coins Deducted:': 50 },
  ],
  [
    {
      transaction_type: 'kestrix_product_purchase',
      transaction_request_type: 'product',
      amount: 9.5,
      currency: 'sek',
      discount_info: { discount_amount: 2 },
    },
    { 'Transaction:': ' | Product', 'Amount:': '9.5', 'Discount:': '2' },
  ],
  [{ transaction_type: 'payment_request' }, { 'Transaction:': ' | ', 'Amount:': '' }],
])('the lines of a payment: %j', (transaction, lines) =>
  expect(transactionLines(transaction)).toEqual(lines),
);
