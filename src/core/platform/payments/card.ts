import type { CardDetails, FieldState } from './types';

/** Digits only; the expiry is month and year, two digits each. */
export type Card = { number: string; expiry: string; cvc: string };

export const digitsOf = (text: string, most: number) => text.replace(/\D/g, '').slice(0, most);
/** Browsers may fill in a year of four digits. */
export const expiryOf = (text: string) => digitsOf(text.replace(/^(\d\d)\D*20(\d\d)$/, '$1$2'), 4);
export const grouped = (number: string) => number.replace(/(\d{4})(?=\d)/g, '$1 ');
export const expiryText = (expiry: string) =>
  expiry.length > 2 ? `${expiry.slice(0, 2)}/${expiry.slice(2)}` : expiry;

const isAmex = (number: string) => /^3[47]/.test(number);
export const isNumberFull = (number: string) => number.length === (isAmex(number) ? 15 : 16);

/** Every second digit from the end counts twice; the sum ends in 0. */
const hasRightSum = (number: string) =>
  Array.from(number)
    .toReversed()
    .reduce((sum, digit, i) => {
      const counted = Number(digit) * (i % 2 ? 2 : 1);
      return sum + (counted > 9 ? counted - 9 : counted);
    }, 0) %
    10 ===
  0;

const stateOf = (isFull: boolean, isRight: () => boolean): FieldState =>
  isFull ? (isRight() ? 'Valid' : 'Invalid') : 'Incomplete';

/** What is right and what is missing in a typed card. */
export function checkCard({ number, expiry, cvc }: Card, now: Date): CardDetails {
  const month = Number(expiry.slice(0, 2));
  const lastDay = new Date(2000 + Number(expiry.slice(2)), month, 1);
  const validNumber = stateOf(isNumberFull(number), () => hasRightSum(number));
  const validExpiryDate = stateOf(expiry.length === 4, () => month >= 1 && month <= 12 && lastDay > now);
  const validCVC = stateOf(cvc.length >= (isAmex(number) ? 4 : 3), () => isAmex(number) || cvc.length === 3);
  const complete = [validNumber, validExpiryDate, validCVC].every(state => state === 'Valid');
  return { complete, validNumber, validExpiryDate, validCVC };
}
