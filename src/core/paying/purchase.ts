import type { Attempt, Made, Payment } from '../platform/payments';
import type { Failure, Reply } from '../server';

/** What the member wants to buy, as the button says it. */
export type Wish<Details> = {
  title: string;
  /** As the member reads it. */
  price: string;
  /** Price and contents as the server has told them: when it tells something else by now, nothing is paid. */
  seen: string;
  method: string;
  /** The card processor's, for this payment. */
  key: string;
  /** All else that decides about the purchase. */
  details: Details;
};

/** A purchase that has been begun. `Known` is what the server has told of it. */
export type Purchase<Details, Known = unknown> = Wish<Details> & {
  /** What comes next. */
  step:
    | 'order' // the server charges what it is given, or prepares a payment
    | 'confirm' // the member pays what the server has prepared
    | 'agree' // the member agrees at PayPal: the money is taken afterwards
    | 'bank' // the member pays at the bank, or has done so
    | 'claim' // it is paid, and the server hands it over
    | 'doubt'; // nobody can say whether it was paid
  /** What the server may charge: a card's token, say. It is charged once, however often it is sent. */
  source?: string;
  /** By it the processor knows the payment. */
  secret?: string;
  /** The bank's page. */
  address?: string;
  /** Since when there has been no answer to a step that may have charged the member. */
  askedAt?: number;
  known?: Known;
};

/** Whether the member may have paid and has nothing yet: until that is settled, the same thing is not sold again. */
export const isOpen = ({ step, askedAt }: Purchase<unknown>) =>
  step === 'claim' || (askedAt !== undefined && (step === 'order' || step === 'confirm'));

/** What the server knows of a thing. An empty, an odd and a refused reply leave it unknown. */
export type Standing = {
  has: 'yes' | 'no' | 'unknown';
  /** Price and contents, in the form of the wish. */
  seen?: string;
  message?: string;
};

/** The server's reply to an order. */
export type Ordered<Known> = {
  code: Reply<object>['code'];
  message: string;
  /** The member has to confirm the payment. */
  client_secret?: string;
  /** The member goes on at the bank, or at PayPal, which takes the money after the member's return. */
  redirect_url?: string;
  isPaypal?: boolean;
  /** The member has it. */
  isDone?: boolean;
  known?: Known;
};

/** With the code 210 the server asks for a confirmation: that reply has its fields, too. */
export const answerOf = <Payload>(reply: Reply<Payload>) =>
  reply as Partial<Payload> & Pick<Failure, 'message'> & { code: Reply<object>['code'] };

/** What a place that sells something does in its own way. */
export type Seller<Details, Known = unknown> = {
  /** Names these purchases on the device. */
  kind: string;
  /** Makes what the server charges by itself; nothing where the member pays what the server prepares. */
  source?: (wish: Wish<Details>) => Promise<Made> | undefined;
  order: (id: string, purchase: Purchase<Details, Known>) => Promise<Ordered<Known>>;
  confirm: (payment: Payment, purchase: Purchase<Details, Known>) => Promise<Attempt>;
  /** Asks for what has been paid, or may have been; nothing where the server gives it by itself. */
  claim: (id: string, purchase: Purchase<Details, Known>) => Promise<Reply<object> | undefined>;
  look: (id: string, wish: Wish<Details> | Purchase<Details, Known>) => Promise<Standing>;
  /** Stands above the server's or the processor's words when they refuse a step. */
  titleOf?: (step: 'order' | 'confirm', method: string) => string | undefined;
  /** Reads what the app's first version has kept. */
  fromFirst: (stored: never) => Purchase<Details, Known>;
};

/** How a step of buying ends. */
export type Ending<Details, Known = unknown> =
  /** The member has it; `purchase` is missing when it was bought elsewhere. */
  | { is: 'bought'; purchase?: Purchase<Details, Known>; message?: string }
  /** The member goes on at the bank or at PayPal. */
  | { is: 'page'; address: string; purchase: Purchase<Details, Known> }
  /** It is paid, or may be: the purchase stays open. */
  | { is: 'open'; title?: string; message?: string }
  /** Price or contents are others than the button said. Nothing was paid now. */
  | { is: 'changed'; message?: string }
  /** Nothing was paid. Without a title the member has changed their mind. */
  | { is: 'refused'; title: string; text?: string };
