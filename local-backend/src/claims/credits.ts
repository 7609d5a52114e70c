/*
 * Decides credit requests for delivered orders. An ordinary request has its items checked and
 * marked one by one, and their sum is then recorded and paid as one claim. A single issue with the
 * damaged item reason takes its own path, with a fixed amount and a longer period. The same tests
 * of eligibility and damage also serve the lists of delivered orders.
 */
import type { CreditIssue, CreditRequestResponse } from 'kad-contracts/claims';
import { productWithId } from '../catalogue/products';
import { DAY_MS } from '../core/durations';
import { sumOf } from '../core/sumOf';
import type { OrderContext, StoredOrderGroup, StoredOrderItem } from '../orders/orderGroups';
import { isDelivered } from '../orders/statuses';
import { CREDIT_WINDOW_MS, deliveredAt, eligibilityOf, isSpokenFor } from '../returns/eligibility';
import { creditReasons } from '../returns/reasons';
import { acceptClaim, itemOf, markRefunded, payOut, refuseClaim } from './claims';

const DAMAGED_ITEM_CENTS = 3500;
/**
 * Counted from the delivery of the order itself, not from the last delivery of its group.
 */
const DAMAGED_ITEM_WINDOW_MS = 90 * DAY_MS;

/** Never offered in the list of reasons. */
export const damagedItemReason = {
  id: 'issue-delivery-fee',
  code: '1-day-collection-delivery-fee-refund',
  name: 'Damaged item that cannot be collected',
  pictureRequired: false,
  autoInjection: false,
};

/**
 * The latest delivery sets the end for the whole group, so an early order can be claimed for
 * longer when another came after it. The group needs at least one order, as Math.max of nothing is
 * -Infinity.
 */
export const claimWindowEnd = ({ orders }: StoredOrderGroup) => Math.max(...orders.map(deliveredAt)) + CREDIT_WINDOW_MS;

/**
 * An item whose product is no longer in the catalogue is not eligible.
 */
export function isEligibleForCredit({ productId }: StoredOrderItem) {
  const product = productWithId(productId);
  return !!product && eligibilityOf(product) === 'credit';
}

export const arrivesDamaged = ({ productId }: StoredOrderItem) =>
  productWithId(productId)?.name === 'Homely Glass Teapot 1 L';

/** All issues are credited, or none. */
export function creditIssues(context: OrderContext, issues: CreditIssue[]): CreditRequestResponse {
  const { shop, customer, group, order } = context;
  if (!isDelivered(order)) refuseClaim('This order has not been delivered');
  if (customer.isBarredFromClaims) refuseClaim('This customer cannot request credit');
  const [first] = issues;
  // Must come before the window check, since damage can be claimed after the window has ended.
  // Sent along with other issues, this reason goes to creditItem and is refused there, because it
  // is not among creditReasons.
  if (issues.length === 1 && first?.issueId === damagedItemReason.id) return creditDamagedItem(context, first);
  if (shop.now() > claimWindowEnd(group)) refuseClaim('The time for a credit request has passed');

  // A refusal of any item ends the call here, before a claim is kept or money moves. Items are
  // marked as the sum runs, so a repeated item is caught on its second turn.
  const amount = sumOf(issues, (issue) => creditItem(context, issue));
  acceptClaim(context, { kind: 'credit', amount, issues });
  payOut(context, amount, 'Credit request');
  return { success: true, item: { totalAmountCredited: amount } };
}

function creditItem(context: OrderContext, { issueId, orderItemId, quantity }: CreditIssue) {
  const item = itemOf(context, orderItemId);
  if (!creditReasons.some(({ id }) => id === issueId)) refuseClaim('This is no reason for a credit request');
  if (!isEligibleForCredit(item)) refuseClaim('This item is not eligible for a credit request');
  if (isSpokenFor(context.shop, item)) refuseClaim('This item has been credited already');
  // With two packs delivered, 2 passes and 3 is refused.
  if (quantity > item.resolved) refuseClaim('The quantity is more than was delivered');
  return markRefunded(item, quantity, context.shop.now());
}

/** Once for each delivery. */
function creditDamagedItem(context: OrderContext, issue: CreditIssue): CreditRequestResponse {
  const { shop, order } = context;
  if (!arrivesDamaged(itemOf(context, issue.orderItemId))) refuseClaim('This item is not marked as damaged');
  if (shop.now() > deliveredAt(order) + DAMAGED_ITEM_WINDOW_MS) refuseClaim('The time for this credit has passed');
  // The flag belongs to the order, so a second damaged item in it pays nothing more. A delivery
  // that was settled as missing has the flag set too.
  if (order.orderDelivery.DeliveryFeeRefunded) return { success: false };

  order.orderDelivery.DeliveryFeeRefunded = true;
  acceptClaim(context, { kind: 'damaged', amount: DAMAGED_ITEM_CENTS, issues: [issue] });
  payOut(context, DAMAGED_ITEM_CENTS, 'Damaged item');
  return { success: true, item: { totalAmountCredited: DAMAGED_ITEM_CENTS } };
}
