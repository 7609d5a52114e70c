/*
 * Holds the steps that the different kinds of claim share: refusing, finding an item, recording
 * the claim, marking the refund and paying it out. Marking an item moves no money. A caller marks
 * the items, keeps the claim and then pays the sum, and it has to make its checks before that,
 * since none are made here.
 */
import type { CreditIssue, FeedbackIssue } from 'kad-contracts/claims';
import { refuse } from '../core/reply';
import { entryOf } from '../core/stored';
import { sumOf } from '../core/sumOf';
import type { OrderContext, StoredOrderItem } from '../orders/orderGroups';
import { moveCredit } from '../payments/wallet';
import { paidPerUnit } from '../returns/eligibility';

/** One accepted call. */
export interface Claim {
  kind: 'credit' | 'feedback' | 'damaged' | 'not-received';
  orderId: string;
  /** The cents that were credited. */
  amount: number;
  /**
   * Empty for a delivery that was not received, which concerns the whole order.
   */
  issues: (CreditIssue | FeedbackIssue)[];
  /** How many photos were uploaded for its items. */
  photos: number;
}

/**
 * Has to end the call by throwing: callers use it as a bare guard and carry on below it as if the
 * check had passed.
 */
export const refuseClaim = (message: string) => refuse(409, { success: false, message });

export const itemOf = ({ order }: OrderContext, itemId: string) =>
  order.orderItems.find(({ id }) => id === itemId) ?? refuseClaim('This item is not part of the order');

/**
 * Gives the stored list itself, so a push or a changed amount is kept without writing it back.
 */
export const claimsOf = ({ shop, customer }: Pick<OrderContext, 'shop' | 'customer'>) =>
  entryOf(shop.state.claims.accepted, customer.uid, () => []);

/** Keeps the claim, with the photos that were uploaded ahead of it. */
export function acceptClaim(context: OrderContext, claim: Pick<Claim, 'kind' | 'amount' | 'issues'>) {
  const { waitingPhotos } = context.shop.state.claims;
  // Must come before the counts are deleted. Deleting them keeps a later claim from counting the
  // same photos again.
  const photos = sumOf(claim.issues, ({ orderItemId }) => waitingPhotos[orderItemId] ?? 0);
  for (const { orderItemId } of claim.issues) delete waitingPhotos[orderItemId];
  claimsOf(context).push({ ...claim, orderId: context.order.id, photos });
}

export function payOut({ shop, customer, group }: OrderContext, amount: number, description: string) {
  moveCredit(shop, customer, { kind: 'previous-orders-credit', amount, description, reference: group.reference });
}

/** Returns the cents that the units are worth. */
export function markRefunded(item: StoredOrderItem, quantity: number, time: number) {
  const refundAmount = paidPerUnit(item) * quantity;
  // Sets the number instead of adding to it, so an item is meant to be marked for one claim. One
  // pack at 8999 gives a refund of 8999.
  item.refunded = quantity;
  item.refundInfo = { quantity, refundAmount, refundAmountFactor: 100, refundDate: time };
  return refundAmount;
}
