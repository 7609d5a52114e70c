import type { FirstAvailableSlots } from 'kad-contracts/capacity';
import type { ServiceOption } from 'kad-contracts/common';
import type { OrderGroup, OrderGroupsResponse, OrderResponse, OrderTrackingResponse } from 'kad-contracts/orders';
import * as v from 'valibot';
import { firstSlot } from '../capacity/slots';
import { minimalProduct } from '../catalogue/productItem';
import { productWithId } from '../catalogue/products';
import { get, post } from '../core/route';
import { queryBoolean, serviceOption, text } from '../core/schemas';
import { orderGroupsOf, orderWithId, type StoredOrderGroup } from './orderGroups';
import { isActive, trackingOf } from './statuses';

export const orderRoutes = [
  get('/orders/api/v1/orders/groups', {
    query: v.object({ activeOnly: v.optional(queryBoolean), id: v.optional(text), include: v.optional(text) }),
  }).answers<OrderGroupsResponse>(({ shop, customer, query: { activeOnly, id, include } }) => {
    const all = orderGroupsOf(shop, customer);
    const wanted = all.filter((group) => (id ? group.id === id : !activeOnly || group.orders.some(isActive)));
    return {
      success: true,
      hasPlacedAnOrder: all.length > 0,
      orderGroups: include === 'products' ? wanted.map(withProducts) : wanted,
    };
  }),

  get('/orders/api/v1/orders/track/:id').answers<OrderTrackingResponse>(({ shop, customer, params }) => ({
    orderTrackingItem: trackingOf(orderWithId(shop, customer, params.id)),
  })),

  get('/orders/api/v1/orders/:id').answers<OrderResponse>(({ shop, customer, params }) => ({
    item: orderWithId(shop, customer, params.id),
  })),

  post('/orders/api/v3/first-delivery-slots', {
    body: v.array(v.object({ storeId: text, servedServiceOptions: v.array(serviceOption) })),
  }).answers<FirstAvailableSlots>(({ shop, body }) => {
    const served = body.flatMap(({ servedServiceOptions }) => servedServiceOptions);
    const slotFor = (option: ServiceOption) => (served.includes(option) ? firstSlot(shop, option) : undefined);
    const sixtyMinutes = slotFor('sixty-min-delivery');
    return {
      firstAvailableSlotSixtyMin: sixtyMinutes,
      firstAvailableSlotOneDay: slotFor('one-day-delivery'),
      allowASAPDelivery: sixtyMinutes?.allowASAPDelivery ?? false,
    };
  }),
];

const withProducts = (group: StoredOrderGroup): OrderGroup => ({
  ...group,
  orders: group.orders.map((order) => ({
    ...order,
    orderItems: order.orderItems.map((item) => {
      const product = productWithId(item.productId);
      return { ...item, productMinInfo: product && minimalProduct(product) };
    }),
  })),
});
