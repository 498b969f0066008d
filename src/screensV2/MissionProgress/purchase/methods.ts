import type { ImageSourcePropType } from 'react-native';

import bank from '@/assets/icons/bank.png';
import card from '@/assets/icons/card.png';
import googlePay from '@/assets/icons/google_pay.png';
import paypal from '@/assets/icons/paypal.png';
import type { CardDetails } from '@/core/platform/payments';
import { PrependCurency } from '@/core/text';

import type { PaymentMethod, PlanOption, QuestPaymentPlan } from '../records';

type Shown = { label: string; icon: ImageSourcePropType; hasOwnColours?: boolean };

export const methods: Record<PaymentMethod, Shown> = {
  credit_card: { label: 'Card', icon: card },
  google_pay: { label: 'Google Pay', icon: googlePay, hasOwnColours: true },
  fire: { label: 'Bank', icon: bank },
  paypal: { label: 'PayPal', icon: paypal, hasOwnColours: true },
};

type Device = { hasGooglePay: boolean; hasBank: boolean };

/** The methods that a plan accepts and that this member can use here. */
export const checkPaymentSupports = (
  { allowed_payment_methods: allowed }: QuestPaymentPlan,
  { hasGooglePay, hasBank }: Device,
) =>
  (Array.isArray(allowed) ? allowed : []).filter(
    method =>
      method in methods && (method !== 'google_pay' || hasGooglePay) && (method !== 'fire' || hasBank),
  );

type Message = [title: string, text?: string];

/** What is still wrong with the card, in the order in which it is read. */
export function cardProblem(card: CardDetails | undefined): Message | undefined {
  if (card?.complete) return undefined;
  const { validNumber, validExpiryDate, validCVC } = card ?? {};
  const messages: [boolean, Message][] = [
    [validNumber === 'Incomplete', ['Card Number Missed', 'Please enter your full card number']],
    [validNumber === 'Invalid', ['Card Number Invalid', 'Please enter valid card number']],
    [validExpiryDate === 'Incomplete', ["Card's Expiry Date Missed", "Please enter your card's expiry date"]],
    [validExpiryDate === 'Invalid', ["Card's Expiry Date Invalid", "Please enter valid card's expiry date"]],
    [validCVC === 'Incomplete', ["Card's CVC Missed", "Please enter your card's CVC"]],
    [validCVC === 'Invalid', ["Card's CVC Invalid"]],
  ];
  const found = messages.find(([applies]) => applies);
  return found ? found[1] : ['Card Details Missed', 'Please enter your card'];
}

export const getOptionAmount = ({ plan_currency = '' }: QuestPaymentPlan, option: PlanOption) =>
  option.is_free ? 'Free' : PrependCurency(plan_currency) + (option.total_amount_after_discount ?? '');
