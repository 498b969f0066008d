import { secureStore } from '@/core/platform/secureStore';
import { getState } from '@/core/store';

import type { PurchaseDetails } from '../api';

/** A card payment that has been begun. */
export type Purchase = {
  /** What is bought at which price: the same is paid under the same secret. */
  of: string;
  /** By this the card processor knows the payment. */
  secret: string;
  order?: string;
  paymentId?: string;
  details: PurchaseDetails;
  /** "sent": the card may have been charged. "paid": it was, and the order is not confirmed yet. */
  state: 'begun' | 'sent' | 'paid';
};

const held = new Map<string, Purchase>();
const keyOf = () => `shopPurchase.${getState().member?._id}`.replace(/[^\w.-]/g, '_');

/**
 * What the present member is paying for in the shop. It outlives a lost answer and a closed app, so that nobody pays
 * twice, and nobody who has paid is left without an order. Nothing here throws.
 */
export const purchases = {
  async read(): Promise<Purchase | undefined> {
    const key = keyOf();
    try {
      const text = held.has(key) ? null : await secureStore.read(key);
      return text ? (JSON.parse(text) as Purchase) : held.get(key);
    } catch {
      return undefined;
    }
  },
  async keep(purchase: Purchase) {
    const key = keyOf();
    held.set(key, purchase);
    await secureStore
      .write(key, JSON.stringify(purchase))
      .catch(() => console.log('a purchase was not kept'));
  },
  async forget() {
    const key = keyOf();
    held.delete(key);
    await secureStore.remove(key).catch(() => {});
  },
};
