/*
 * Shows the customer's wallet and Purselet balance, converts the Purselet into credit and pays
 * credit out to a saved method. Both refund routes go through `payOut`, which empties one kind of
 * credit or leaves it whole, but they report a refusal differently: one by an event, the other by
 * an error reply. Balances change only through `moveCredit`, which also books the transaction and
 * tells the app.
 */
import type { Success } from 'kad-contracts/common';
import type { PurseletBalanceResponse, RefundMethodsResponse, WalletResponse } from 'kad-contracts/payments';
import * as v from 'valibot';
import { formatRands } from '../core/rands';
import { refuse } from '../core/reply';
import { get, post } from '../core/route';
import { text } from '../core/schemas';
import type { Shop } from '../core/shop';
import type { Customer } from '../customer/customer';
import { CUSTOMER } from '../customer/paths';
import { requireOwnId } from '../gateway/credentials';
import { sendEvent } from '../orders/events';
import { cardWithToken, hasExpired, hasNoFunds } from './cards';
import { savedMethodsOf } from './methods';
import { balanceOf, type CreditKind, moveCredit, purseletOf, walletOf } from './wallet';

const API = '/payments/api/v1';

export const walletRoutes = [
  get(`${API}/account/:customerId`).answers<WalletResponse>(({ shop, customer }) => ({
    account: walletOf(shop, customer),
  })),

  post('/bff/api/v1/purselet/balance', { body: v.object({ uid: text }) }).answers<PurseletBalanceResponse>(
    ({ shop, customer, body }) => {
      requireOwnId(customer, body.uid);
      // Stored in whole cents and answered in rands, so 6240 becomes 62.4.
      return { response: { swipeBalance: purseletOf(shop, customer) / 100 } };
    },
  ),

  post(`${API}/purselet/redeem`, { body: v.object({ userId: text }) }).answers<Success>(({ shop, customer, body }) => {
    requireOwnId(customer, body.userId);
    // The amount has to be read before the Purselet is set to 0. A second call then reads 0,
    // `moveCredit` books nothing, and the reply is `success: false`.
    const amount = purseletOf(shop, customer);
    shop.state.payments.purselets[customer.uid] = 0;
    moveCredit(shop, customer, { kind: 'purselet', amount, description: 'Purselet converted' });
    return { success: amount > 0 };
  }),

  post(`${API}/payment-methods/refund`, { body: v.object({ userId: text }) }).answers<RefundMethodsResponse>(
    ({ shop, customer, body }) => {
      requireOwnId(customer, body.userId);
      return { success: true, data: { AvailableRefundMethods: savedMethodsOf(shop, customer) } };
    },
  ),

  post(`${API}/wallet-refund`, {
    body: v.object({
      userID: text,
      source: v.object({ creditGroups: v.strictTuple([v.picklist(['previous-orders-credit', 'kudo-savings-plus'])]) }),
      destination: v.object({ type: v.picklist(['ecentric-card', 'stitch-capitec-pay']), identifier: text }),
    }),
  }).answers<Success>(({ shop, customer, body: { userID, source, destination } }) => {
    requireOwnId(customer, userID);
    // The schema admits exactly one credit group, so the first is the whole list.
    const { amount, isPaid } = payOut(shop, customer, source.creditGroups[0], destination.identifier);
    const outcome = isPaid ? refundSubmitted : refundFailed;
    // The reply below is a success even when the bank refuses; this event carries the real result.
    // It follows the `credit-updated` event that a paid refund has already sent.
    sendEvent(shop, customer, { code: 'payment.refund', ...outcome(formatRands(amount)) });
    return { success: true };
  }),

  post(`${CUSTOMER}/account/refund`, {
    body: v.object({ cardToken: text, creditType: v.picklist(['account-refund', 'kudo-savings-plus']) }),
  }).answers<Success>(({ shop, customer, body: { cardToken, creditType } }) => {
    // This route has its own name for credit from previous orders; the other kind is called the
    // same in both.
    const kind = creditType === 'account-refund' ? 'previous-orders-credit' : creditType;
    // A refusal ends the call with 402 here, and no `payment.refund` event is sent either way.
    if (!payOut(shop, customer, kind, cardToken).isPaid) refuse(402, 'The bank did not accept the refund');
    return { success: true };
  }),
];

/** Empties one kind of credit, unless the card's bank does not take the money. */
function payOut(shop: Shop, customer: Customer, kind: CreditKind, identifier: string) {
  // The method is looked up by identifier among those the customer has saved, and its saved type
  // decides whether there is a card to check.
  const method = savedMethodsOf(shop, customer).find(({ options }) => options?.optionIdentifier === identifier);
  const card = method?.type === 'stitch-capitec-pay' ? undefined : cardWithToken(shop, customer, identifier);
  const amount = balanceOf(shop, customer, kind);
  // Checked before the card, so an empty balance gives 409 whichever method was chosen.
  if (amount === 0) refuse(409, 'There is no credit of this kind to refund');
  // Without a card, as with Capitec Pay, nothing can refuse the money. A card refuses when it has
  // no funds or has expired.
  const isPaid = !card || !(hasNoFunds(card) || hasExpired(shop, card));
  // The whole balance goes out at once, for example -4550 from 4550, leaving 0. When the bank
  // refuses, the wallet is not touched, and `amount` tells what would have been paid.
  if (isPaid) moveCredit(shop, customer, { kind, amount: -amount, description: 'Refunded to your bank' });
  return { amount, isPaid };
}

const refundSubmitted = (amount: string) => ({
  status: 'completed',
  title: 'Bank refund submitted',
  message: `Your refund of *${amount}* is on its way. Your bank may need 3-5 working days to show it.`,
});

const refundFailed = (amount: string) => ({
  status: 'failed',
  title: 'Bank refund failed',
  message: `Your bank did not accept the refund of *${amount}*. The credit is still in your wallet.`,
});
