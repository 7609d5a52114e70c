import { HOUR_MS, MINUTE_MS } from '../core/durations';
import type { Job } from '../core/service';
import { sumOf } from '../core/sumOf';
import { findOrder, type OrderContext, type StoredOrder } from '../orders/orderGroups';
import { hasStatus, setStatus } from '../orders/statuses';
import { costsOf } from '../orders/totals';
import { deliveredAt, isSpokenFor } from '../returns/eligibility';
import { acceptClaim, claimsOf, markRefunded, payOut, refuseClaim } from './claims';

const REPORT_WINDOW_MS = HOUR_MS;
const PROMISED_MINUTES = 30;
const SEARCH_MS = MINUTE_MS;

export function reportMissing(context: OrderContext) {
  const { shop, order } = context;
  if (!hasStatus(order, 'delivered')) refuseClaim('This order cannot be reported as missing');
  if (shop.now() > deliveredAt(order) + REPORT_WINDOW_MS) refuseClaim('The time to report this delivery has passed');
  if (order.orderItems.some((item) => isSpokenFor(shop, item))) refuseClaim('Items of this delivery have been claimed');

  markReported(order, shop.now());
  acceptClaim(context, { kind: 'not-received', amount: 0, issues: [] });
  setStatus(context, 'delivery-not-received');
  shop.schedule(searchForDelivery, order.id, SEARCH_MS);
  return { dnrOrderTimerMinutes: PROMISED_MINUTES };
}

/** All that the delivery cost, in cents. A promo code works only once, so its value is made good too. */
function owedFor(order: StoredOrder) {
  const { totalOwing, appliedDiscountCodesTotal } = costsOf(order);
  return totalOwing + appliedDiscountCodesTotal + order.driverTip.amount;
}

/**
 * The app lists a claim by the refunds on its items and the delivery fee, so they are written before anything is paid,
 * and the first item's refund takes what these two leave out, such as the tip.
 */
export function markReported(order: StoredOrder, time: number) {
  order.deliveryNotReceived = { createdOn: time, dnrOrderTimerMinutes: PROMISED_MINUTES };
  const [first, ...others] = order.orderItems.filter(({ resolved }) => resolved);
  if (!first) return;
  const ofOthers = sumOf(others, (item) => markRefunded(item, item.resolved, time));
  markRefunded(first, first.resolved, time);
  const refundAmount = owedFor(order) - order.orderDelivery.DeliveryFee - ofOthers;
  first.refundInfo = { ...first.refundInfo, refundAmount };
}

/** Returns the cents that are owed. */
export function markMissing(order: StoredOrder, time: number) {
  order.deliveryNotReceived = { ...order.deliveryNotReceived, resolvedTime: time };
  order.orderDelivery.DeliveryFeeRefunded = true;
  return owedFor(order);
}

export const searchForDelivery: Job = {
  name: 'search-for-delivery',
  run(shop, id) {
    const context = findOrder(shop, id);
    if (context && hasStatus(context.order, 'delivery-not-received')) endSearch(context);
  },
};

/** No delivery is ever found. */
export function endSearch(context: OrderContext) {
  const { shop, order } = context;
  const amount = markMissing(order, shop.now());
  const claim = claimsOf(context).find(({ kind, orderId }) => kind === 'not-received' && orderId === order.id);
  if (claim) claim.amount = amount;
  setStatus(context, 'delivery-missing');
  payOut(context, amount, 'Delivery not received');
}
