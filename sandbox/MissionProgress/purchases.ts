import { isPaid } from '../Payments/processor.ts';
import { records, type World } from '../server/world.ts';

type Purchase = {
  /** "pending": a bank takes its time. */
  status: 'begun' | 'pending' | 'paid';
  /** Of the card processor. */
  paymentId?: string;
};

const purchases = records(() => new Map<string, Purchase>());

/** What a member has done to buy a quest. */
export const purchaseOf = (world: World, memberId: string, questId: string) =>
  purchases(world).get(`${memberId}/${questId}`);

export const setPurchase = (world: World, memberId: string, questId: string, purchase: Purchase) =>
  void purchases(world).set(`${memberId}/${questId}`, purchase);

export function isBought(world: World, memberId: string, questId: string) {
  const purchase = purchaseOf(world, memberId, questId);
  return purchase?.status === 'paid' || isPaid(world, purchase?.paymentId);
}

/** What the quest's record says of it. */
export const paymentStatus = (world: World, memberId: string, questId: string) =>
  purchaseOf(world, memberId, questId)?.status === 'pending' ? 'pending' : undefined;
