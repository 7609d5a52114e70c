/*
 * Quotes what the customer's carts would cost as orders, with their delivery slots, fees and
 * usable wallet credit, and places nothing. It does change state on the way: the carts take over
 * stores and backup preferences from the request, and an accepted promo code is remembered. These
 * changes come before draftOrders, which prices what they leave behind. The second route gives the
 * same answer with the payment methods added.
 */
import type { PreOrderResult } from 'kad-contracts/checkout';
import * as v from 'valibot';
import { isOpen, ownCart } from '../../carts/cart';
import { serveFrom } from '../../carts/lines';
import { post } from '../../core/route';
import { storeContexts, text } from '../../core/schemas';
import type { Shop } from '../../core/shop';
import type { Customer } from '../../customer/customer';
import { paymentMethodsOf } from '../../payments/methods';
import { creditOf } from '../../payments/wallet';
import { tipAmount } from '../changes/tips';
import { slotsOf } from '../slots';
import { owingOf, totalsOf } from '../totals';
import { draftOrders } from './newOrder';
import { enterPromoCode, promoCodeValueOf } from './promoCodes';

/** Of the whole cart that the app sends only the backup preferences are taken. */
const sentLines = v.nullish(v.array(v.object({ id: text, replacementPreferenceId: v.nullish(v.string()) })), []);

const body = v.object({
  cartsInfo: v.pipe(
    v.array(
      v.object({ cartId: text, cart: v.object({ lineItems: sentLines }), driverTipAmount: v.optional(tipAmount, 0) }),
    ),
    v.nonEmpty(),
  ),
  storeContexts: v.optional(storeContexts, []),
  discountCode: v.optional(v.string()),
});

export const preOrderRoutes = [
  post('/orders/api/v2/orders/pre-order', { body }).answers<PreOrderResult>(({ shop, customer, body }) =>
    preOrder(shop, customer, body),
  ),

  post('/orders/api/v3/orders/pre-order', { body }).answers<PreOrderResult>(({ shop, customer, body }) => ({
    ...preOrder(shop, customer, body),
    payment: paymentMethodsOf(shop, customer),
  })),
];

function preOrder(shop: Shop, customer: Customer, request: v.InferOutput<typeof body>): PreOrderResult {
  const deliveries = request.cartsInfo.map(({ cartId, cart: sent, driverTipAmount }) => ({
    cart: ownCart(shop, customer, cartId),
    sentLines: sent.lineItems,
    tip: driverTipAmount,
  }));
  // One cart that is no longer open ends the call before a cart or code is changed.
  if (!deliveries.every(({ cart }) => isOpen(cart))) return { success: false };

  for (const { cart, sentLines } of deliveries) {
    if (request.storeContexts.length > 0) serveFrom(cart, request.storeContexts);
    for (const line of cart.lineItems) {
      const sent = sentLines.find(({ id }) => id === line.id);
      // A line the app left out, or sent with a null preference, keeps the preference it had.
      line.replacementPreferenceId = sent?.replacementPreferenceId ?? line.replacementPreferenceId;
    }
  }

  // Entered before the value is read, so a new code counts in this very answer. After WELCOME50,
  // typing EXPIRED reports an error while the 5000 cents still come off.
  const discountCodeError = request.discountCode ? enterPromoCode(shop, customer, request.discountCode) : undefined;
  const { orders } = draftOrders(shop, customer, deliveries, promoCodeValueOf(shop, customer));
  // Credit is capped at what is owed: with 12000 owing and 20000 in credit, 12000 goes into the
  // totals.
  return {
    success: true,
    totals: totalsOf(orders, Math.min(owingOf(orders), creditOf(shop, customer))),
    deliverySlots: Object.fromEntries(orders.map((order) => [order.cartId, slotsOf(shop, order)])),
    detailedDeliveryFees: Object.fromEntries(
      orders.map((order) => [order.serviceOptionId, order.orderDelivery.DeliveryFee]),
    ),
    medicalAidClaimViews: [],
    discountCodeError,
  };
}
