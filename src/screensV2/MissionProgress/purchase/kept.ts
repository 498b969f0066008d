import { secureStore } from '@/core/platform/secureStore';
import { getState } from '@/core/store';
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

const held = new Map<string, Purchase>();
const keyOf = (questId: string) =>
  `questPurchase.${getState().member?._id}.${questId}`.replace(/[^\w.-]/g, '_');

/**
 * What the present member has begun to pay for a quest. It outlives a lost answer and a closed app, so that nobody
 * pays twice or pays for nothing. Nothing here throws.
 */
export const purchases = {
  async read(questId: string): Promise<Purchase | undefined> {
    const key = keyOf(questId);
    try {
      const text = held.has(key) ? null : await secureStore.read(key);
      return text ? (JSON.parse(text) as Purchase) : held.get(key);
    } catch {
      return undefined;
    }
  },
  async keep(questId: string, purchase: Purchase) {
    const key = keyOf(questId);
    held.set(key, purchase);
    await secureStore
      .write(key, JSON.stringify(purchase))
      .catch(() => console.log('a purchase was not kept'));
  },
  async forget(questId: string) {
    const key = keyOf(questId);
    held.delete(key);
    await secureStore.remove(key).catch(() => {});
  },
};
