import { PrependCurency } from '@/core/text';

import type { Coupon, TaxRate } from './records';

/** Amounts arrive as pounds with a fraction. They are added up in whole pence, in which nothing gets lost. */
export const pence = (amount: number | undefined) => Math.round((amount ?? 0) * 100) || 0;

type Counted = { price: number; quantity: number };
export const lineTotal = ({ price, quantity }: Counted) => pence(price) * quantity;
export const totalOf = (lines: Counted[]) => lines.reduce((sum, line) => sum + lineTotal(line), 0);

/** An amount with so many decimals; "" when there is none. */
export function toFixed(value: number | string | null | undefined, decimals = 2) {
  const amount = value === null || value === undefined || value === '' ? Number.NaN : Number(value);
  return Number.isNaN(amount) ? '' : amount.toFixed(decimals);
}

const signOf = (currency = '') => PrependCurency(currency.toLowerCase());

/** "£12.50" */
export const priced = (amount: number | undefined, currency?: string) => signOf(currency) + toFixed(amount);

/** "£12" and "£12.50": whole amounts in the lines of an order stay short. `gap` stands behind the sign. */
export const pricedShort = (amount: number, currency?: string, gap = '') =>
  signOf(currency) + gap + toFixed(amount, Number.isInteger(amount) ? 0 : 2);

/** "£ 12.50", as totals are written. */
export const total = (amount: number | undefined, currency = 'gbp') =>
  `${signOf(currency)} ${toFixed(amount)}`;

type Parts = {
  /** In pence, as everything here. */
  subTotal: number;
  duty: number;
  coupon?: Coupon;
  tax?: TaxRate;
};

/** What an order costs. The tax is taken on the whole sub total; a coupon never takes off more than there is to pay. */
export function calculatePrices({ subTotal, duty, coupon, tax }: Parts) {
  const share = (percent: number) => Math.round((subTotal * percent) / 100);
  const taxed = share(tax?.percentage ?? 0);
  const full = subTotal + taxed + duty;
  const off = coupon?.percent_off ? share(coupon.percent_off) : (coupon?.amount_off ?? 0);
  const discount = Math.min(Math.round(off), full);
  return { subTotal, discount, duty, tax: taxed, grandTotal: full - discount };
}

export type Prices = ReturnType<typeof calculatePrices>;
