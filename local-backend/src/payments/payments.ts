import { MINUTE_MS } from '../core/durations';
import { newObjectId } from '../core/objectId';
import { refuse } from '../core/reply';
import type { Job } from '../core/service';
import type { Shop } from '../core/shop';
import { type Customer, findByUid } from '../customer/customer';
import { findCard, isChallenged } from './cards';
import { type Charge, takeMoney } from './charges';
import type { Payer } from './methods';

const PROCESSING_MS = 300;
const CHALLENGE_LIFETIME_MS = 5 * MINUTE_MS;

export const BANK_PAGE = '/payments/bank';

interface PaymentRequest extends Charge {
  /** The record that is paid for, such as an order group. */
  subjectId: string;
  /** Other ids under which the app asks for this payment. */
  aliases?: string[];
  /** May be left out when the amount is 0. */
  payer?: Payer;
  /**
   * - `event`: it goes on by itself, through the bank's page if need be
   * - `authorisation`: the app shows 3-D Secure if need be, and then has the payment processed
   */
  flow: 'event' | 'authorisation';
  /** This server as the caller reaches it, for the address of the bank's page. */
  origin: string;
}

/** A payment that takes more than one call. The service that started it hears of it through `onPayment`. */
export interface Payment extends PaymentRequest {
  /** Whoever knows it may answer the bank's page. */
  id: string;
  uid: string;
  /** `approved` and `declined` are answers on the bank's page that have not been processed yet. */
  status: 'new' | 'challenged' | 'approved' | 'declined' | 'completed' | 'failed';
  failureMessage?: string;
}

export const isOpen = ({ status }: Payment) => status !== 'completed' && status !== 'failed';

export const openPaymentFor = ({ state }: Shop, purpose: Charge['for'], subjectId: string) =>
  state.payments.payments.find((each) => each.for === purpose && each.subjectId === subjectId && isOpen(each));

export const findPayment = ({ state }: Shop, id: string) => state.payments.payments.find((each) => each.id === id);

/** Only while the bank waits for the customer. */
export const challengeUrlOf = (payment?: Payment) =>
  payment?.flow === 'event' && payment.status === 'challenged'
    ? `${payment.origin}${BANK_PAGE}/${payment.id}`
    : undefined;

export function needsBankPage(shop: Shop, customer: Customer, { payer, amount }: Pick<Payment, 'payer' | 'amount'>) {
  const card = findCard(shop, customer, payer?.identifier);
  return amount > 0 && (card ? isChallenged(card) : payer?.type === 'stitch-capitec-pay');
}

export function startPayment(shop: Shop, customer: Customer, request: PaymentRequest): Payment {
  if (request.amount > 0 && !request.payer) refuse(400, { success: false, message: 'A payment method is needed' });
  withdrawPayment(shop, request.for, request.subjectId);
  const payment: Payment = { ...request, id: newObjectId(), uid: customer.uid, status: 'new' };
  shop.state.payments.payments.unshift(payment);
  if (payment.flow === 'event') shop.schedule(processPayment, payment.id, PROCESSING_MS);
  else if (needsBankPage(shop, customer, payment)) payment.status = 'challenged';
  return payment;
}

/** Forgets a payment that the app has left without authorising it; refuses while one goes on by itself. */
export function withdrawPayment(shop: Shop, purpose: Charge['for'], subjectId: string) {
  const open = openPaymentFor(shop, purpose, subjectId);
  if (open?.flow === 'event') {
    refuse(409, { success: false, title: 'Payment under way', message: 'Please wait for the payment to finish.' });
  }
  const { payments } = shop.state;
  payments.payments = payments.payments.filter((payment) => payment !== open);
}

/** The first answer holds. */
export function answerChallenge(shop: Shop, payment: Payment, isApproved: boolean) {
  if (payment.status !== 'challenged') return;
  payment.status = isApproved ? 'approved' : 'declined';
  if (payment.flow === 'event') settle(shop, payment);
}

/** Takes the money, unless the bank's page stands against it. A payment that has ended stays as it is. */
export function settle(shop: Shop, payment: Payment) {
  const customer = findByUid(shop, payment.uid);
  if (!customer || !isOpen(payment)) return;
  if (payment.status === 'challenged') payment.failureMessage = 'The payment was not approved in time.';
  else if (payment.status === 'declined') payment.failureMessage = 'The payment was declined on your bank’s page.';
  else {
    const result = takeMoney(shop, customer, payment.payer, { amount: payment.amount, for: payment.for });
    if (!result.ok) payment.failureMessage = result.failureMessage;
  }
  shop.unschedule(processPayment, payment.id);
  report(shop, customer, payment, payment.failureMessage ? 'failed' : 'completed');
}

/** Runs once for a new payment, and once more if its challenge is never answered. */
export const processPayment: Job = {
  name: 'process-payment',
  atAnyPace: true,
  run(shop, id) {
    const payment = findPayment(shop, id);
    const customer = payment && findByUid(shop, payment.uid);
    if (!payment || !customer) return;
    if (payment.status !== 'new' || !needsBankPage(shop, customer, payment)) return settle(shop, payment);
    shop.schedule(processPayment, id, CHALLENGE_LIFETIME_MS);
    report(shop, customer, payment, 'challenged');
  },
};

function report(shop: Shop, customer: Customer, payment: Payment, status: Payment['status']) {
  payment.status = status;
  for (const { onPayment } of shop.services) onPayment?.[payment.for]?.(shop, customer, payment);
}

/** The fields of a "payment.order" or "payment.tip" event that tell how a payment stands. */
export const eventFieldsOf = (payment: Payment, failureTitle: string) => ({
  status: payment.status,
  ...(payment.status === 'challenged' && { challenge: { challengeCompletionURL: challengeUrlOf(payment) } }),
  ...(payment.status === 'failed' && { title: failureTitle, message: payment.failureMessage }),
});
