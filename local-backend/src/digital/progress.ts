/*
 * Carries a purchase from payment to its end and tells the customer about each change. `pay` takes
 * wallet credit and starts a payment for the rest, and `onDigitalPayment` takes up the result.
 * Once paid, the purchase is `Placed` and a scheduled job moves it through `InProgress` to
 * `Completed` or `Failed`. The same step can be taken by hand through `advancingPurchase`. Status
 * changes go through `moveTo`, which keeps the schedule and the messages in line with the status.
 */
import type { OrderEventMessage } from 'kad-contracts/orderEvents';
import type { Advancing, Job } from '../core/service';
import type { Shop } from '../core/shop';
import { type Customer, findByUid } from '../customer/customer';
import { sendEvent } from '../orders/events';
import type { Payer } from '../payments/methods';
import { challengeUrlOf, type Payment, startPayment } from '../payments/payments';
import { moveCredit, returnCredit, spendCredit } from '../payments/wallet';
import { findPurchase, isTopUp, type Purchase, purchasesOf } from './purchases';
import { vendorsReceiptOf, vendorsRefusalOf } from './vendors';

// A purchase from its payment to the vendor's answer.

const STEP_MS = 1200;

interface Context {
  shop: Shop;
  customer: Customer;
  purchase: Purchase;
}

/** Wallet credit first, then the payer. */
export function pay(context: Context, payer: Payer | undefined, origin: string) {
  const { shop, customer, purchase } = context;
  const { id: subjectId, amount, productName: description, tbpReconReference: reference } = purchase;
  // What the wallet really gave. For a purchase of 100000 with 20000 of credit, `owed` becomes
  // 80000.
  const credit = spendCredit(shop, customer, { amount, description, reference });
  const owed = amount - credit;
  // Started even when nothing is owed, so a purchase paid wholly by credit goes through the same
  // payment flow.
  startPayment(shop, customer, { for: 'digital', subjectId, amount: owed, payer, flow: 'event', origin });
  // Replaces the whole payment record, so the `failureReason` of an earlier attempt is gone. The
  // payer is kept only if it has something to pay.
  purchase.payment = { status: 'in-progress', credit, payer: owed > 0 ? payer : undefined };
  tellPayment(context, 'Processing payment', 'We are taking your payment.');
}

/**
 * Handles each news of a payment. A challenge only informs the customer, a completed payment hands
 * the purchase to the vendor, and any other status counts as failed.
 */
export function onDigitalPayment(shop: Shop, customer: Customer, payment: Payment) {
  const purchase = findPurchase(shop, payment.subjectId);
  // A payment whose purchase cannot be found is passed over without an error.
  if (!purchase) return;
  const context = { shop, customer, purchase };
  if (payment.status === 'challenged') {
    purchase.payment.status = 'challenged';
    const challenge = { challengeCompletionURL: challengeUrlOf(payment) };
    tellPayment(context, 'Approve your payment', 'Your bank asks you to approve this payment.', { challenge });
  } else if (payment.status === 'completed') {
    purchase.payment.status = 'completed';
    tellPayment(context, 'Payment received', 'Thank you for your payment.');
    moveTo(context, 'Placed', 'Purchase placed', 'We have passed your purchase on.');
  } else {
    const failureReason = payment.failureMessage ?? 'The payment did not go through.';
    // Only the wallet's share goes back, as the payer's part did not go through.
    returnCredit(shop, customer, { ...refundOf(purchase), amount: purchase.payment.credit });
    // The credit is set to 0 because it has just been returned; left in place, it would claim a
    // share that the wallet has back. `purchase.status` stays `Created`.
    purchase.payment = { ...purchase.payment, status: 'failed', credit: 0, failureReason };
    tellPayment(context, 'Payment failed', failureReason);
  }
}

export const playPurchase: Job = {
  name: 'play-purchase',
  // The job holds only the id and looks everything up when it runs. If the purchase or its
  // customer is gone by then, it does nothing.
  run(shop, id) {
    const purchase = findPurchase(shop, id);
    const customer = purchase && findByUid(shop, purchase.uid);
    if (purchase && customer) step({ shop, customer, purchase });
  },
};

/**
 * Without an id this takes the newest purchase, as the list is newest first. `status` is a
 * function so that it reads the state after a step, not the one from before.
 */
export function advancingPurchase(shop: Shop, customer: Customer, id?: string): Advancing | undefined {
  const purchase = purchasesOf(shop, customer).find((each) => !id || each.id === id);
  return purchase && { status: () => purchase.status, step: (to) => step({ shop, customer, purchase }, to) };
}

const isWithVendor = ({ status }: Purchase) => status === 'Placed' || status === 'InProgress';

/**
 * Moves one stage on: `Placed` to `InProgress`, then to `Completed`, or to `Failed` if the vendor
 * refuses. Asking for `Failed` gets there at once from either stage; any other `to` changes
 * nothing about the normal step.
 */
function step(context: Context, to?: string) {
  const { purchase } = context;
  // A purchase that is unpaid or finished does not move. This also keeps a failed one from being
  // credited a second time.
  if (!isWithVendor(purchase)) return;
  const refusal = vendorsRefusalOf(purchase);
  if (to === 'Failed') fail(context, refusal ?? 'The provider is not answering.');
  else if (purchase.status === 'Placed') moveTo(context, 'InProgress', 'Almost there', 'The provider is busy with it.');
  else if (refusal) fail(context, refusal);
  else complete(context);
}

function complete(context: Context) {
  const { purchase } = context;
  // The receipt is on the purchase before `moveTo` announces it, so an app that reads the purchase
  // on that event finds it.
  Object.assign(purchase, vendorsReceiptOf(purchase));
  const message = isTopUp(purchase)
    ? `${purchase.productName} has been sent to ${purchase.recipientName}.`
    : `Your ${purchase.productName} is ready to use.`;
  moveTo(context, 'Completed', 'Purchase successful', message);
}

function fail(context: Context, reason: string) {
  const { shop, customer, purchase } = context;
  purchase.failureReason = reason;
  // By now the payment has been completed, so the full amount is credited, whatever its source:
  // 20000 from the wallet and 80000 by card come back as 100000 of wallet credit.
  moveCredit(shop, customer, { ...refundOf(purchase), kind: 'previous-orders-credit', amount: purchase.amount });
  moveTo(context, 'Failed', 'Purchase failed', `${reason} We have credited the amount to your wallet.`);
}

const refundOf = ({ productName, tbpReconReference: reference }: Purchase) => ({
  description: `Refund: ${productName}`,
  reference,
});

/**
 * Sets the status first, because the check below reads the new one. `Placed` and `InProgress` plan
 * the next step; an end state cancels the one that may still be waiting after a step by hand.
 */
function moveTo(context: Context, status: Purchase['status'], title: string, message: string) {
  const { shop, purchase } = context;
  purchase.status = status;
  if (isWithVendor(purchase)) shop.schedule(playPurchase, purchase.id, STEP_MS);
  else shop.unschedule(playPurchase, purchase.id);
  tell(context, { code: 'digital-order.status', status, title, message });
}

/**
 * Reads the payment status from the purchase, so callers have to set it before they call this.
 */
const tellPayment = (context: Context, title: string, message: string, more?: Pick<OrderEventMessage, 'challenge'>) =>
  tell(context, { code: 'payment.order', status: context.purchase.payment.status, title, message, ...more });

/**
 * Keeps the title and message on the purchase as well as sending them, so `subOrderOf` can still
 * show the latest one to an app that missed the event.
 */
function tell({ shop, customer, purchase }: Context, event: OrderEventMessage & { title: string; message: string }) {
  purchase.latestWebsocketUpdate = { title: event.title, message: event.message };
  sendEvent(shop, customer, { ...event, digitalOrderId: purchase.id, productId: purchase.productId });
}
