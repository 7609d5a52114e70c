/*
 * Cancels one order or all standing orders of a group, and gives back what was paid. Both routes
 * go through cancel, which checks all the orders before it touches the first, so a refusal leaves
 * them as they were. A paid group is refunded order by order; an unpaid one gets back the wallet
 * credit that its remaining orders no longer need.
 */
import type { Success } from 'kad-contracts/common';
import { post } from '../../core/route';
import { openPaymentFor, withdrawPayment } from '../../payments/payments';
import { returnCredit } from '../../payments/wallet';
import { canEdit } from '../answers';
import { calledGroup, calledOrder, type GroupContext, type StoredOrder } from '../orderGroups';
import { ORDERS } from '../paths';
import { scheduleNextStep } from '../progress/progress';
import { refund, refundEntry } from '../settlement';
import { setStatus, standingOrdersOf } from '../statuses';
import { costsOf, owingOf } from '../totals';

export const cancelRoutes = [
  post(`${ORDERS}/:id/cancel`).answers<Success>((call) => {
    const context = calledOrder(call);
    return { success: cancel(context, [context.order]) };
  }),

  post('/orders/api/v1/order-groups/:id/cancel').answers<Success>((call) => {
    const context = calledGroup(call);
    return { success: cancel(context, standingOrdersOf(context.group)) };
  }),
];

/** All of them or none. What was paid for them goes to the wallet. */
function cancel(context: GroupContext, orders: StoredOrder[]) {
  const { shop, customer, group } = context;
  const isCancellable = (order: StoredOrder) =>
    canEdit({ ...context, order }, 'dustbinIcon') && !openPaymentFor(shop, 'tip', order.id);
  // A payment with the flow 'event' goes on by itself, so cancelling now could let it charge for
  // cancelled orders.
  const isBeingPaid = openPaymentFor(shop, 'order', group.id)?.flow === 'event';
  // The test for an empty list matters because every() is true for one. It makes a second cancel
  // of the same group answer false.
  if (orders.length === 0 || !orders.every(isCancellable) || isBeingPaid) return false;

  for (const order of orders) {
    setStatus({ ...context, order }, 'cancelled');
    if (!group.isPaid) continue;
    refund({ ...context, order }, 'deliveryCancelledRefund', costsOf(order).totalOwing + order.driverTip.amount);
  }

  if (!group.isPaid) {
    // A payment that was begun is for the former amount.
    withdrawPayment(shop, 'order', group.id);
    // Must come after the loop, so that the cancelled orders no longer count as standing. If 7999
    // was paid by wallet and nothing is owed any more, all 7999 comes back; if 5000 is still owed,
    // 2999 does.
    const unused = Math.max(0, group.paidByWallet - owingOf(standingOrdersOf(group)));
    group.paidByWallet -= unused;
    returnCredit(shop, customer, refundEntry('deliveryCancelledRefund', unused, group.reference));
    for (const order of orders) order.driverTip.amount = 0;
  }
  scheduleNextStep(context);
  return true;
}
