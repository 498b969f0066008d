import { keptPurchases } from '@/core/purchases';
import type { PaypalReturn } from '@/core/webPage';

import type { PaymentMethod } from '../records';

/** A payment that has been made, or may have been, and whose quest has not started yet. */
export type Purchase = {
  method: PaymentMethod;
  /** The bought option of the plan. */
  option?: string;
  /** Whether it is known to be paid. */
  isPaid?: boolean;
  /** By this the card processor knows it. */
  secret?: string;
  returned?: PaypalReturn;
};

/** By the quest's id. */
export const purchases = keptPurchases<Purchase>('questPurchase');
