/*
 * Offers delivery slots and lets a customer change the slot, the note for the driver and the
 * contact number of placed orders. The three changes pass through editable first, which refuses
 * with 409 when the order's display options no longer allow that change. The slot and the note
 * belong to one order, while the number belongs to the whole group.
 */
import type { Success } from 'kad-contracts/common';
import type { OrderDisplayOptions } from 'kad-contracts/orders';
import type { OrderSlotsResponse, StoreCapacitiesResponse } from 'kad-contracts/placedOrders';
import * as v from 'valibot';
import { slotList } from '../../capacity/slots';
import { refuse } from '../../core/reply';
import { get, post, put } from '../../core/route';
import { mobile, queryList, serviceOption, text } from '../../core/schemas';
import { canEdit } from '../answers';
import { calledGroup, calledOrder, type OrderContext } from '../orderGroups';
import { ORDERS } from '../paths';
import { bookSlot, slotsOf } from '../slots';

/**
 * Hands back the order itself, so a caller can check and change it in one expression. The name in
 * what picks the permission that canEdit looks up.
 */
function editable(context: OrderContext, what: keyof OrderDisplayOptions) {
  return canEdit(context, what) ? context.order : refuse(409, 'This can no longer be changed');
}

/** When a delivery comes, and how the driver finds the customer. */
export const deliveryRoutes = [
  get('/orders/api/v2/delivery-slots', {
    query: v.object({ storeIds: queryList, serviceOptionId: v.optional(serviceOption, 'sixty-min-delivery') }),
  }).answers<StoreCapacitiesResponse>(({ shop, query }) => {
    const { allowASAPDelivery, slots } = slotList(shop, query.serviceOptionId, query.storeIds);
    // The key is spelled as the response type has it; changing it here would break the contract
    // with the app.
    const avaliableSlots = slots.map(({ start, end }) => ({ startTime: start, endTime: end }));
    return { capacities: [{ avaliableSlots, nowDelivery: allowASAPDelivery }] };
  }),

  // The "now" slot begins anew at every moment, so a placed order is offered the fixed ones only.
  get(`${ORDERS}/:id/delivery-slots`).answers<OrderSlotsResponse>((call) => {
    // When delivery at once is possible, the "now" slot is first in the list and is cut off.
    // Without it the list starts with a fixed slot and is kept whole.
    const { allowASAPDelivery, slots } = slotsOf(call.shop, calledOrder(call).order);
    return { deliverySlots: { allowASAPDelivery: false, slots: slots.slice(allowASAPDelivery ? 1 : 0) } };
  }),

  put(`${ORDERS}/:id/delivery-slots`, { body: v.object({ slot: v.object({ start: text }) }) }).answers<Success>(
    ({ body, ...call }) => {
      bookSlot(call.shop, editable(calledOrder(call), 'timeSlot'), body.slot.start);
      return { success: true };
    },
  ),

  put(`${ORDERS}/:id/delivery-instruction`, { body: v.object({ message: v.string() }) }).answers<Success>(
    ({ body, ...call }) => {
      const { orderDelivery } = editable(calledOrder(call), 'deliveryInstructions');
      // Added to the list, so earlier notes stay on the order.
      orderDelivery.deliveryInstructions.push({ orderDeliveryMessage: body.message });
      return { success: true };
    },
  ),

  post('/orders/api/v1/order-groups/:id/update-contact', {
    body: v.object({ contactNumber: mobile }),
  }).answers<Success>(({ body, ...call }) => {
    const context = calledGroup(call);
    // All orders are checked before the number is written, so a single order that can't be changed
    // keeps the old number for the whole group.
    for (const order of context.group.orders) editable({ ...context, order }, 'deliveryContact');
    context.group.contactDetails.phoneNumber = body.contactNumber;
    return { success: true };
  }),
];
