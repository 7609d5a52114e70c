/*
 * Lets a customer change the products of placed orders while those orders stand still. holdOrders
 * gives each standing order a cart copy and the status 'amend', and records both in
 * group.heldOrders, the state that the other functions here work from. changesOf prices the copies
 * against the orders without touching the orders. Once a payment for the change has a result,
 * onChangePayment writes the new items if it completed, and releaseOrders then removes the copies
 * and restores the former statuses. Cancelling and the 30-minute job end in releaseOrders too.
 */
import { addCart, ownCart } from '../../carts/cart';
import { MINUTE_MS } from '../../core/durations';
import { refuse } from '../../core/reply';
import type { Job } from '../../core/service';
import type { Shop } from '../../core/shop';
import type { Customer } from '../../customer/customer';
import { openPaymentFor, type Payment, withdrawPayment } from '../../payments/payments';
import { sendEvent } from '../events';
import { findGroup, type GroupContext, type HeldOrder } from '../orderGroups';
import { bindCart, cartContentsOf, itemsOfCart, setItems } from '../orderItems';
import { scheduleNextStep } from '../progress/progress';
import { refundSavings, totalDifference } from '../settlement';
import { isChangeable, setStatus, standingOrdersOf } from '../statuses';
import { costsOf } from '../totals';

const HOLD_MS = 30 * MINUTE_MS;

/** Ends a hold that the customer has left alone. */
export const endHold: Job = {
  name: 'end-hold',
  atAnyPace: true,
  run(shop, id) {
    const context = findGroup(shop, id);
    // A payment that goes on by itself is about to end the hold with its result.
    if (context && openPaymentFor(shop, 'change', id)?.flow !== 'event') releaseOrders(context);
  },
};

/** Pauses the group's orders and copies their carts. A second call finds the same copies. */
export function holdOrders(context: GroupContext): HeldOrder[] {
  const { shop, group } = context;
  // Comes before the isChangeable check, so a repeated call gets the existing copies back without
  // adding carts or scheduling endHold again.
  if (group.heldOrders) return group.heldOrders;
  if (!isChangeable(group)) refuse(409, 'This order can no longer be changed');
  group.heldOrders = standingOrdersOf(group).map((order) => {
    // Has to be read before setStatus puts 'amend' in its place, because releaseOrders restores
    // the order from it.
    const formerStatus = order.status.code;
    const copy = addCart(shop, cartContentsOf({ ...context, order }, 'amending'));
    copy.tvLicenceVerified = ownCart(shop, context.customer, order.cartId).tvLicenceVerified;
    setStatus({ ...context, order }, 'amend');
    return { orderId: order.id, cartId: copy.id, formerStatus };
  });
  shop.schedule(endHold, group.id, HOLD_MS);
  scheduleNextStep(context);
  return group.heldOrders;
}

export function releaseOrders(context: GroupContext) {
  const { shop, group } = context;
  if (!group.heldOrders) return;
  // Without this, a bank page left open could still be approved and paid after the hold is gone.
  withdrawPayment(shop, 'change', group.id);
  for (const { held, order } of heldOrdersOf(context)) {
    shop.state.carts.carts = shop.state.carts.carts.filter(({ id }) => id !== held.cartId);
    setStatus({ ...context, order }, held.formerStatus);
  }
  // Cleared only after the loop, since heldOrdersOf refuses with 409 once the field is undefined.
  group.heldOrders = undefined;
  shop.unschedule(endHold, group.id);
  scheduleNextStep(context);
}

const heldOrdersOf = ({ group }: GroupContext) =>
  (group.heldOrders ?? refuse(409, 'This order is not being changed')).flatMap((held) => {
    const order = group.orders.find(({ id }) => id === held.orderId);
    return order ? { held, order } : [];
  });

/** Each held order with what its copy holds now, and what that costs more. */
export const changesOf = (context: GroupContext) =>
  heldOrdersOf(context).map(({ held, order }) => {
    const { shop, customer } = context;
    const cart = ownCart(shop, customer, held.cartId);
    // The wanted items go on a shallow copy, so the order keeps its own list for the comparison.
    // With rice at 4499, going from two bags to three gives a difference of 4499, and going down
    // to one gives -4499.
    const changed = { ...order };
    setItems(changed, itemsOfCart(shop, customer, cart, order.id));
    return { held, order, changed, difference: costsOf(changed).totalOwing - costsOf(order).totalOwing };
  });

/** Whatever the result, the hold ends: with the changes, or as the order was. */
export function onChangePayment(shop: Shop, customer: Customer, payment: Payment) {
  const context = findGroup(shop, payment.subjectId);
  if (!context) return;
  const paymentSuccessful = payment.status === 'completed';
  // applyChanges runs for a completed payment alone. A negative total means the group became
  // cheaper and the saving was refunded: one bag instead of two gives -4499, hence true.
  const walletCredited = paymentSuccessful && applyChanges(context) < 0;
  if (paymentSuccessful) context.group.paidByCard += payment.amount;
  for (const order of context.group.orders) order.latestCardPayment = { paymentMessage: payment.failureMessage };
  // Has to follow applyChanges, which still needs the list of held orders that this call clears.
  releaseOrders(context);
  const orderGroupId = context.group.id;
  sendEvent(shop, customer, {
    code: 'ORDER.AMENDMENT_PAYMENT_RESULT',
    orderGroupId,
    paymentSuccessful,
    walletCredited,
  });
}

/** Returns what the group costs more. */
function applyChanges(context: GroupContext) {
  const differences = heldOrdersOf(context).map(({ held, order }) => {
    const before = costsOf(order).totalOwing;
    // Takes the items that the checkout fixed, not the cart copy as it is now, so that what is
    // delivered matches the amount that was paid.
    setItems(order, held.items ?? order.orderItems);
    bindCart({ ...context, order });
    return { order, difference: costsOf(order).totalOwing - before };
  });
  refundSavings(context, differences);
  return totalDifference(differences);
}
