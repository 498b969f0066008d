import type { SavedCard } from './records';

export type CardBrand =
  'visa' | 'master-card' | 'american-express' | 'discover' | 'diners-club' | 'jcb' | 'union-pay';

/** The first that fits decides. A Mastercard and a UnionPay card show only by their whole number. */
const rules: [RegExp, CardBrand][] = [
  [/^4/, 'visa'],
  [/^(5[1-5]\d\d|222[1-9]|22[3-9]\d|2[3-6]\d\d|27[01]\d|2720)\d{12}$/, 'master-card'],
  [/^3[47]/, 'american-express'],
  [/^(6011|62212[6-9]|6221[3-9]|622[2-8]|6229[01]|62292[0-5]|64[4-9]|65)/, 'discover'],
  [/^(36|30[0-5])/, 'diners-club'],
  [/^35(2[89]|[3-8]\d)/, 'jcb'],
  [/^62\d{14,17}$/, 'union-pay'],
];

export const checkCardBrand = (number = '') => rules.find(([rule]) => rule.test(number))?.[1];

/** The brands' names at the card processor. */
const names: Record<string, CardBrand> = {
  MasterCard: 'master-card',
  Visa: 'visa',
  'American Express': 'american-express',
  Discover: 'discover',
  'Diners Club': 'diners-club',
  JCB: 'jcb',
  UnionPay: 'union-pay',
};

/** A card as it is typed, and as the drawn one shows it. */
export type CardForm = {
  cardNumber: string;
  cardHolder: string;
  cardMonth: string;
  cardYear: string;
  cvc: string;
};

export const emptyCard: CardForm = { cardNumber: '', cardHolder: '', cardMonth: '', cardYear: '', cvc: '' };

/** What a saved card shows of itself. */
export const savedForm = ({ last4, name, exp_month, exp_year }: SavedCard, firstName = ''): CardForm => ({
  cardNumber: `************${last4}`,
  cardHolder: name || firstName,
  cardMonth: String(exp_month ?? ''),
  cardYear: String(exp_year ?? '').slice(-2),
  cvc: '***',
});

export const savedBrand = ({ brand = '' }: SavedCard) => names[brand];

/** A card that has just been saved, before the processor describes it. */
export function savedFrom({ cardNumber, cardHolder, cardMonth, cardYear }: CardForm): SavedCard {
  const key = checkCardBrand(cardNumber);
  return {
    last4: cardNumber.slice(-4),
    name: cardHolder.trim(),
    exp_month: Number(cardMonth),
    exp_year: 2000 + Number(cardYear),
    brand: Object.keys(names).find(name => names[name] === key),
  };
}
