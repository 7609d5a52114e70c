/*
 * Serves the steps by which a customer changes a placed order: initiate, pre-checkout, checkout
 * and cancel, plus a check whether its address may change. Initiate must come first, because
 * pre-checkout and checkout read the held copies and are refused with 409 without them. Checkout
 * fixes the wanted items on the hold and starts a payment for the difference, but leaves the
 * orders themselves alone; they change when that payment has completed.
 */
import type {
  AmendableAddressResponse,
  AmendmentCheckoutResponse,
  AmendmentPreCheckout,
  InitiateAmendmentResponse,
} from 'kad-contracts/placedOrders';
import * as v from 'valibot';
import { originOf } from '../../core/origin';
import { HttpReply, refuse } from '../../core/reply';
import { get, post } from '../../core/route';
import { defaultCardOf, findCard, isChallenged } from '../../payments/cards';
import { checkedCardPayer } from '../../payments/methods';
import { needsBankPage, startPayment } from '../../payments/payments';
import { calledGroup, type GroupContext } from '../orderGroups';
import { payerOf, totalDifference } from '../settlement';
import { canMove } from '../statuses';
import { changesOf, holdOrders, releaseOrders } from './amendment';

const AMEND = '/orders/api/v1/order-groups/:id/amend';

/** These GETs change things, or tell of what changes by the minute. */
const uncached = <Body extends object>(body: Body) => new HttpReply(200, body, { 'cache-control': 'no-store' });

export const amendmentRoutes = [
  get(`${AMEND}/initiate`).answers<HttpReply>((call) =>
    uncached<InitiateAmendmentResponse>({ dummyCartIds: holdOrders(calledGroup(call)).map(({ cartId }) => cartId) }),
  ),

  get(`${AMEND}/cancel`).answers<HttpReply>((call) => {
    releaseOrders(calledGroup(call));
    return uncached({ success: true });
  }),

  get(`${AMEND}/pre-checkout`).answers<HttpReply>((call) => {
    const context = calledGroup(call);
    // Differences are summed over the group before the cut at zero, so a saving on one order
    // offsets a rise on another: +4499 and -2000 ask for 2499, while a total of -4499 asks for 0.
    const cardPaymentAmount = Math.max(0, totalDifference(changesOf(context)));
    const card = usualCardOf(context);
    return uncached<AmendmentPreCheckout>({
      requiresCardPayment: cardPaymentAmount > 0,
      requiresCVV: cardPaymentAmount > 0 && card !== undefined && isChallenged(card),
      token: card?.token ?? '',
      cardPaymentAmount,
    });
  }),

  post(`${AMEND}/checkout`, {
    body: v.object({
      card: v.optional(v.object({ token: v.optional(v.string()), securityCode: v.optional(v.string()) })),
    }),
  }).answers<AmendmentCheckoutResponse>(({ body: { card }, headers, ...call }) => {
    const context = calledGroup(call);
    const { shop, customer, group } = context;
    const changes = changesOf(context);
    for (const { held, changed } of changes) {
      // Stored on the hold so that applyChanges later writes what was priced here, even if the
      // cart copy is edited while the payment runs. A copy without products is refused.
      held.items = changed.orderItems.length > 0 ? changed.orderItems : refuse(409, 'A delivery has no products');
    }

    const amount = Math.max(0, totalDifference(changes));
    // With || an empty token counts as missing, so the usual card steps in for it as well.
    const token = card?.token || usualCardOf(context)?.token;
    // The card and its security code are checked only when there is something to charge; otherwise
    // the payer of the order is kept.
    const payer = amount > 0 && token ? checkedCardPayer(shop, customer, token, card?.securityCode) : payerOf(context);
    const requires3DS = needsBankPage(shop, customer, { payer, amount });
    // Started for an amount of 0 too, because a completed payment is what makes the changes take
    // effect. The aliases let the payment be found by an order's id as well as by the group's.
    startPayment(shop, customer, {
      for: 'change',
      subjectId: group.id,
      aliases: group.orders.map(({ id }) => id),
      amount,
      payer,
      flow: requires3DS ? 'authorisation' : 'event',
      origin: originOf(headers),
    });
    return { requires3DS };
  }),

  get('/orders/api/v2/order-groups/:id/amendable-address-check').answers<HttpReply>((call) =>
    uncached<AmendableAddressResponse>({ amendable: canMove(calledGroup(call).group) }),
  ),
];

/** The order's own card or, where that has been removed, the default card. None for Capitec Pay. */
function usualCardOf(context: GroupContext) {
  const { shop, customer } = context;
  const payer = payerOf(context);
  return payer ? findCard(shop, customer, payer.identifier) : defaultCardOf(shop, customer);
}
