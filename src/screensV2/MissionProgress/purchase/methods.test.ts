import type { CardDetails } from '@/core/platform/payments';

import type { PaymentMethod } from '../records';
import { cardProblem, checkPaymentSupports } from './methods';

const card = (validNumber: string, validExpiryDate: string, validCVC: string) =>
  ({ complete: false, validNumber, validExpiryDate, validCVC }) as CardDetails;

test.each([
  [undefined, 'Card Details Missed'],
  [card('Incomplete', 'Invalid', 'Invalid'), 'Card Number Missed'],
  [card('Invalid', 'Incomplete', 'Valid'), 'Card Number Invalid'],
  [card('Valid', 'Incomplete', 'Invalid'), "Card's Expiry Date Missed"],
  [card('Valid', 'Invalid', 'Incomplete'), "Card's Expiry Date Invalid"],
  [card('Valid', 'Valid', 'Incomplete'), "Card's CVC Missed"],
  [card('Valid', 'Valid', 'Invalid'), "Card's CVC Invalid"],
  [{ ...card('Valid', 'Valid', 'Valid'), complete: true }, undefined],
])('%j: %s', (details, title) => expect(cardProblem(details)?.[0]).toBe(title));

test('a plan offers what it accepts and this member can use, in its own order', () => {
  const plan = {
    allowed_payment_methods: ['paypal', 'cash', 'google_pay', 'fire', 'credit_card'] as PaymentMethod[],
  };
  expect(checkPaymentSupports(plan, { hasGooglePay: false, hasBank: true })).toEqual([
    'paypal',
    'fire',
    'credit_card',
  ]);
  expect(checkPaymentSupports({}, { hasGooglePay: true, hasBank: true })).toEqual([]);
});
