/*
 * Sets the driver's tip on a placed order through two routes that differ in how a rise is paid.
 * Both call lowerTipTo first, which credits a lower tip to the customer at once or returns how
 * much more a higher one costs. The first route charges that amount within the call and raises the
 * tip itself. The second starts a payment, and onTipPayment raises the tip when it has completed.
 */
import type { Success } from 'kad-contracts/common';
import type { DriverTipAmounts } from 'kad-contracts/payments';
import type { TipResponse } from 'kad-contracts/placedOrders';
import * as v from 'valibot';
import { originOf } from '../../core/origin';
import { refuse } from '../../core/reply';
import { get, post } from '../../core/route';
import { integer } from '../../core/schemas';
import type { Shop } from '../../core/shop';
import type { Customer } from '../../customer/customer';
import { cardDetails } from '../../payments/methods';
import { eventFieldsOf, type Payment, startPayment, withdrawPayment } from '../../payments/payments';
import { canEdit, orderAnswer } from '../answers';
import { sendEvent } from '../events';
import { calledOrder, findOrder, type OrderContext } from '../orderGroups';
import { ORDERS } from '../paths';
import { chargeGroup, payerOf, refund } from '../settlement';

/**
 * Holds for tips other than 0: 999 is refused, 1000 passes, and 0 takes the tip away.
 */
const LEAST_TIP = 1000;
const LARGEST_TIP = 500_000;
const FAILURE_TITLE = 'Payment for driver tip failed';

/** Whole cents. */
export const tipAmount = v.pipe(
  integer(0, LARGEST_TIP),
  v.check((amount) => amount === 0 || amount >= LEAST_TIP, `A tip is 0 or at least ${LEAST_TIP} cents`),
);

// A call's `amount` is the new whole tip.
export const tipRoutes = [
  get('/payments/api/v1/driver-tip-amounts').answers<DriverTipAmounts>(() => ({
    amountFactor: 100,
    driverTipAmounts: [1000, 2000, 3000, 5000],
    currencySymbol: 'R',
  })),

  post(`${ORDERS}/:id/tip`, { body: v.object({ amount: tipAmount, paymentCard: cardDetails }) }).answers<TipResponse>(
    ({ body, headers, ...call }) => {
      const context = calledOrder(call);
      if (!canEdit(context, 'tipDriver')) return { message: 'The tip can no longer be changed.' };
      // Runs before the search for a payer, so a tip can be lowered even when no card is left to
      // charge.
      const increase = lowerTipTo(context, body.amount);
      if (increase > 0 && !payerOf(context)) return { message: 'Error retrieving card token for tip payment' };
      if (!chargeGroup(context, { amount: increase, for: 'tip' }).ok) {
        return { message: 'Error processing increased tip payment' };
      }
      // Added after the charge has succeeded, so a failed one leaves the tip as it was.
      context.order.driverTip.amount += increase;
      return { order: orderAnswer(context, { origin: originOf(headers) }) };
    },
  ),

  post('/payments/api/v2/payments/tip/:id', { body: v.object({ amount: tipAmount }) }).answers<Success>(
    ({ body, headers, ...call }) => {
      const context = calledOrder(call);
      if (!canEdit(context, 'tipDriver')) {
        refuse(409, { title: 'Tip not changed', message: 'The tip can no longer be changed.' });
      }
      const amount = lowerTipTo(context, body.amount);
      const payer = payerOf(context);
      if (amount > 0 && !payer) {
        refuse(402, { title: FAILURE_TITLE, message: 'The card that paid this order is no longer saved.' });
      }
      const subjectId = context.order.id;
      // An amount of 0 is started too: nothing is charged, but the customer still gets the event
      // with the result.
      startPayment(call.shop, call.customer, {
        for: 'tip',
        subjectId,
        amount,
        payer,
        flow: 'event',
        origin: originOf(headers),
      });
      return { success: true };
    },
  ),
];

/** Credits what a lower tip saves. Returns what a higher one costs more. */
function lowerTipTo(context: OrderContext, amount: number) {
  const { id, driverTip } = context.order;
  // An open payment covers the difference to the tip as it stood. With a tip of 0, a rise to 2000
  // followed by one to 5000 would end at 7000 if both payments completed.
  withdrawPayment(context.shop, 'tip', id);
  driverTip.paymentFailureMessage = undefined;
  const saved = driverTip.amount - amount;
  // An unchanged tip ends here as well and returns 0.
  if (saved <= 0) return amount - driverTip.amount;
  // From 5000 to 1000 the tip becomes 1000, and 4000 is added to refundedAmount and refunded.
  driverTip.amount = amount;
  driverTip.refundedAmount += saved;
  refund(context, 'driverTipRefund', saved);
  return 0;
}

export function onTipPayment(shop: Shop, customer: Customer, payment: Payment) {
  const context = findOrder(shop, payment.subjectId);
  if (!context) return;
  const { group, order } = context;
  order.driverTip.paymentFailureMessage = payment.failureMessage;
  if (payment.status === 'completed') {
    // The payment carries the rise alone, so it is added: 2000 and a payment of 3000 make 5000.
    order.driverTip.amount += payment.amount;
    group.paidByCard += payment.amount;
  }
  sendEvent(shop, customer, { code: 'payment.tip', orderGroupId: group.id, ...eventFieldsOf(payment, FAILURE_TITLE) });
}
