/*
 * Starts the payment of an order group and takes in its result. payGroup marks the orders as
 * pending and starts a payment whose subjectId is the group's id; onOrderPayment finds the group
 * again by that id and records the outcome on the group and its orders. After a failure the group
 * can come through payGroup again if canRetryPayment allows it.
 */
import { refuse } from '../../core/reply';
import type { Shop } from '../../core/shop';
import type { Customer } from '../../customer/customer';
import { eventFieldsOf, type Payment, startPayment } from '../../payments/payments';
import { canRetryPayment } from '../answers';
import { sendEvent } from '../events';
import { findGroup, type GroupContext } from '../orderGroups';
import { scheduleNextStep } from '../progress/progress';
import { setStatus, standingOrdersOf } from '../statuses';
import { amountDue } from '../totals';

export type PaymentChoice = Pick<Payment, 'payer' | 'flow' | 'origin'>;

/** Asks for what the group still owes, for the first time or again. */
export function payGroup(context: GroupContext, choice: PaymentChoice): Payment {
  const { shop, customer, group } = context;
  if (!canRetryPayment(context)) refuse(409, { success: false, message: 'This order takes no payment now' });
  group.payer = choice.payer;
  group.failureMessage = undefined;
  // Set before the payment starts, so that a result that arrives during startPayment is not
  // overwritten with pending.
  setStatuses(context, 'payment-pending');
  const aliases = group.orders.map(({ id }) => id);
  return startPayment(shop, customer, {
    ...choice,
    for: 'order',
    subjectId: group.id,
    aliases,
    amount: amountDue(group),
  });
}

/** The status event goes out before the payment's own. */
export function onOrderPayment(shop: Shop, customer: Customer, payment: Payment) {
  const context = findGroup(shop, payment.subjectId);
  if (!context) return;
  const { group } = context;
  // Any other status leaves the group as it is, though the event below can still go out.
  if (payment.status === 'completed') {
    group.isPaid = true;
    group.paidByCard += payment.amount;
    setStatuses(context, 'placed');
    scheduleNextStep(context);
  } else if (payment.status === 'failed') {
    group.failureMessage = payment.failureMessage;
    setStatuses(context, 'Payment Failed');
  }
  // Only the event flow reports to the customer by event; other flows end here.
  if (payment.flow !== 'event') return;
  sendEvent(shop, customer, {
    code: 'payment.order',
    orderGroupId: group.id,
    ...eventFieldsOf(payment, 'Payment Failed'),
  });
}

function setStatuses(context: GroupContext, code: string) {
  for (const order of standingOrdersOf(context.group)) setStatus({ ...context, order }, code);
}
