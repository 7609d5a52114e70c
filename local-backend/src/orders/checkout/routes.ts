/*
 * Serves the requests that place orders and pay for them. Both order routes go through the shared
 * order function, which either moves an existing order or places a new one and starts its payment;
 * the other two routes pay again for a group that exists. Card routes use the authorisation flow
 * and tell the app whether a challenge follows, while the routes with a method choice use the
 * event flow and let an event carry the result.
 */
import type { PlaceOrderResult } from 'kad-contracts/checkout';
import type { Success } from 'kad-contracts/common';
import type { InitiatePaymentResponse } from 'kad-contracts/payments';
import * as v from 'valibot';
import { ownCart } from '../../carts/cart';
import { originOf } from '../../core/origin';
import { post, put } from '../../core/route';
import { text } from '../../core/schemas';
import type { Shop } from '../../core/shop';
import type { Customer } from '../../customer/customer';
import { cardDetails, methodChoice, payerOfCard, payerOfChoice } from '../../payments/methods';
import { tipAmount } from '../changes/tips';
import { sendEvent } from '../events';
import { calledGroup } from '../orderGroups';
import { ORDERS } from '../paths';
import { amountDue } from '../totals';
import { moveOrder } from './moveOrder';
import { type PaymentChoice, payGroup } from './orderPayment';
import { ownAddress, placeOrder } from './placeOrder';
import { promoCodeValueOf } from './promoCodes';

const optionalText = v.optional(v.string());

/**
 * Gives 'now' when immediate delivery is selected, even if a slot came along, otherwise the slot's
 * start. With neither it gives undefined, which placeOrder refuses.
 */
const slotChoice = v.pipe(
  v.object({
    immediateDeliverySelected: v.nullish(v.boolean()),
    deliverySlot: v.nullish(v.object({ start: optionalText })),
  }),
  v.transform(({ immediateDeliverySelected, deliverySlot }) =>
    immediateDeliverySelected ? 'now' : deliverySlot?.start,
  ),
);

const cartInfo = v.object({
  cartId: text,
  deliverySlot: v.nullish(slotChoice),
  deliveryInstructions: v.nullish(v.string()),
  driverTipAmount: v.optional(tipAmount, 0),
});

const orderRequest = v.object({
  cartsInfo: v.pipe(v.array(cartInfo), v.nonEmpty()),
  deliveryAddressId: optionalText,
  contactDetails: v.optional(
    v.object({
      firstName: optionalText,
      lastName: optionalText,
      phoneNumber: optionalText,
      whatsAppOptIn: v.optional(v.boolean()),
      whatsAppNumber: optionalText,
    }),
  ),
});

export const checkoutRoutes = [
  post('/orders/api/v2/orders', {
    body: v.object({ ...orderRequest.entries, paymentCard: cardDetails }),
  }).answers<PlaceOrderResult>(({ shop, customer, body, headers }) => {
    // The payer is made inside the callback, as only the order function knows whether anything is
    // left to charge.
    const { group, payment } = order(shop, customer, body, (isCharged) => ({
      payer: payerOfCard(shop, customer, body.paymentCard, isCharged),
      flow: 'authorisation',
      origin: originOf(headers),
    }));
    const id = group.orders[0]?.id;
    // A move has no payment here, so the status is undefined and bypass3DSecure comes out true.
    return { success: true, item: { orderId: id, bypass3DSecure: payment?.status !== 'challenged' }, order: { id } };
  }),

  post('/orders/api/v3/orders', {
    body: v.object({ ...orderRequest.entries, paymentMethods: methodChoice }),
  }).answers<PlaceOrderResult>(({ shop, customer, body, headers }) => {
    const payer = payerOfChoice(shop, customer, body.paymentMethods);
    const { group, payment } = order(shop, customer, body, () => ({ payer, flow: 'event', origin: originOf(headers) }));
    // A moved order comes back without a payment for onOrderPayment to report, so the completed
    // event is sent here.
    if (!payment) sendEvent(shop, customer, { code: 'payment.order', orderGroupId: group.id, status: 'completed' });
    return { success: true, orderGroupId: group.id };
  }),

  post(`${ORDERS}/:id/payments`, { body: cardDetails }).answers<InitiatePaymentResponse>(
    ({ body, headers, ...call }) => {
      const payer = payerOfCard(call.shop, call.customer, body);
      const { status } = payGroup(calledGroup(call), { payer, flow: 'authorisation', origin: originOf(headers) });
      return { success: true, bypass3DSecure: status !== 'challenged' };
    },
  ),

  put('/payments/api/v2/payments/retry/order-group/:id', { body: methodChoice }).answers<Success>(
    ({ body, headers, ...call }) => {
      const payer = payerOfChoice(call.shop, call.customer, body);
      payGroup(calledGroup(call), { payer, flow: 'event', origin: originOf(headers) });
      return { success: true };
    },
  ),
];

/** A new order with its payment under way, or an order that has moved to another address and is settled. */
function order(
  shop: Shop,
  customer: Customer,
  request: v.InferOutput<typeof orderRequest>,
  choose: (isCharged: boolean) => PaymentChoice,
) {
  const deliveries = request.cartsInfo.map(({ cartId, deliverySlot, deliveryInstructions, driverTipAmount }) => ({
    cart: ownCart(shop, customer, cartId),
    slot: deliverySlot ?? undefined,
    note: deliveryInstructions ?? undefined,
    tip: driverTipAmount,
  }));
  const carts = deliveries.map(({ cart }) => cart);
  // An empty list would pass this test, but the request schema demands at least one cart. If only
  // some carts have moved, the call goes on to placeOrder.
  if (carts.every(({ movedToAddressId }) => movedToAddressId)) {
    // Slots, notes and tips from the request are not passed on. The payer is chosen as if
    // something will be charged, because the difference is worked out only inside moveOrder.
    return { group: moveOrder(shop, customer, carts, choose(true).payer).group };
  }

  const context = placeOrder(shop, customer, {
    deliveries,
    address: ownAddress(customer, request.deliveryAddressId),
    contactDetails: request.contactDetails,
    promoCodeValue: promoCodeValueOf(shop, customer),
  });
  // Asked after placeOrder has taken the wallet credit, so choose gets false when nothing is left
  // to pay; payGroup runs all the same.
  return { group: context.group, payment: payGroup(context, choose(amountDue(context.group) > 0)) };
}
