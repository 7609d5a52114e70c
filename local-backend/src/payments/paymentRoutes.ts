/*
 * Serves the calls that carry a payment past its challenge. The app's routes find an
 * `authorisation` payment by the customer and the order's id, while the open bank routes find a
 * payment by its own id alone. The expected order is challenge page, answer, status check, then
 * process, which is the step that takes the money in this flow.
 */
import type { AuthorizePaymentResponse, PaymentStatusResponse } from 'kad-contracts/payments';
import * as v from 'valibot';
import { type HttpReply, refuse } from '../core/reply';
import { get, post } from '../core/route';
import type { Shop } from '../core/shop';
import type { Customer } from '../customer/customer';
import { bankPage } from './pages/bankPage';
import { answerChallenge, BANK_PAGE, findPayment, settle } from './payments';

const API = '/payments/api/v1/payments';

export const paymentRoutes = [
  get(`${API}/3d-secure/:id`).answers<HttpReply>(({ shop, customer, params }) =>
    bankPage(paymentToAuthorise(shop, customer, params.id)),
  ),

  get(`${API}/:id`).answers<PaymentStatusResponse>(({ shop, customer, params }) => ({
    item: {
      secure3d: paymentToAuthorise(shop, customer, params.id).status === 'challenged' ? 'incomplete' : 'complete',
    },
  })),

  // A repeated call tells the first one's result and takes nothing.
  post(`${API}/process/:id`, {
    body: v.object({ cardSecurityCode: v.optional(v.string()) }),
  }).answers<AuthorizePaymentResponse>(({ shop, customer, params }) => {
    const payment = paymentToAuthorise(shop, customer, params.id);
    // This must come before `settle`, which would turn a payment that is still challenged into a
    // failed one.
    if (payment.status === 'challenged') refuse(409, 'The payment has not passed 3-D Secure');
    // An approved payment is charged here and a declined one becomes failed; one that has ended is
    // left untouched, which makes a repeat harmless.
    settle(shop, payment);
    return { success: payment.status === 'completed', isExternal: payment.status === 'failed' };
  }),

  get(`${BANK_PAGE}/:id`, { access: 'open' }).answers<HttpReply>(({ shop, params }) =>
    bankPage(findPayment(shop, params.id)),
  ),

  post(`${BANK_PAGE}/:id`, {
    access: 'open',
    body: v.picklist(['answer=approve', 'answer=decline']),
  }).answers<HttpReply>(({ shop, params, body }) => {
    const payment = findPayment(shop, params.id);
    // The answer is recorded before the page is built, so the reply already shows the result. An
    // unknown id skips this and gets the "ended" page.
    if (payment) answerChallenge(shop, payment, body === 'answer=approve');
    return bankPage(payment);
  }),
];

/** The newest one for this order or order group. */
const paymentToAuthorise = ({ state }: Shop, { uid }: Customer, id: string) =>
  state.payments.payments.find(
    (each) =>
      each.uid === uid && each.flow === 'authorisation' && (each.subjectId === id || each.aliases?.includes(id)),
  ) ?? refuse(404, 'Payment not found');
