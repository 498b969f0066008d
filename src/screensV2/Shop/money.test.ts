import { calculatePrices, pricedShort, toFixed, totalOf } from './money';

const tax = (percentage: number) => ({ _id: 'vat', percentage });
const coupon = (off: { percent_off?: number; amount_off?: number }) => ({ id: 'coupon', ...off });

test.each([
  ['nothing but goods', { subTotal: 5000, duty: 0 }, { discount: 0, tax: 0, grandTotal: 5000 }],
  [
    'a share off, the tax on the whole sub total',
    { subTotal: 5000, duty: 500, coupon: coupon({ percent_off: 10 }), tax: tax(20) },
    { discount: 500, tax: 1000, grandTotal: 6000 },
  ],
  [
    'an amount off, in pence',
    { subTotal: 5000, duty: 0, coupon: coupon({ amount_off: 500 }) },
    { discount: 500, grandTotal: 4500 },
  ],
  [
    'a share counts before an amount',
    { subTotal: 1000, duty: 0, coupon: coupon({ percent_off: 50, amount_off: 1 }) },
    { discount: 500, grandTotal: 500 },
  ],
  [
    'parts of a penny are rounded row by row, so that the rows add up',
    { subTotal: 999, duty: 0, coupon: coupon({ percent_off: 15 }), tax: tax(12.5) },
    { discount: 150, tax: 125, grandTotal: 974 },
  ],
  [
    'more off than there is to pay',
    { subTotal: 1000, duty: 250, coupon: coupon({ amount_off: 5000 }) },
    { discount: 1250, grandTotal: 0 },
  ],
])('%s', (_, parts, prices) => expect(calculatePrices(parts)).toMatchObject(prices));

test('lines add up in whole pence', () => {
  const lines = [
    { price: 0.1, quantity: 3 },
    { price: 19.99, quantity: 3 },
    { price: 1.1, quantity: 1 },
  ];
  expect(totalOf(lines)).toBe(6137);
});

test.each([
  [12.5, undefined, '12.50'],
  [0, undefined, '0.00'],
  ['0', undefined, '0.00'],
  [0.125, undefined, '0.13'],
  [1.005, undefined, '1.00'],
  [2.5, 0, '3'],
  [null, undefined, ''],
  [undefined, undefined, ''],
  [Number.NaN, undefined, ''],
])('toFixed(%p, %p) is "%s"', (value, decimals, text) => expect(toFixed(value, decimals)).toBe(text));

test.each([
  [12, 'gbp', '£12'],
  [0.1 * 3, 'EUR', '€0.30'],
  [7, 'chf', '7'],
])('%p in %s is written "%s"', (amount, currency, text) => expect(pricedShort(amount, currency)).toBe(text));
