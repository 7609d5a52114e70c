/*
 * Decides which items of an order are shown and which can be ordered again, and builds the product
 * names that go with them. Both item filters branch on the order's status first, because the
 * picked counts mean something else before, during and after picking. The helpers return new lists
 * and leave the given order as it was.
 */
import type { Order, OrderDelivery, OrderItem } from 'kad-contracts/orders';
import { hasOrderPassedStatus, isCompletedOrderStatus, isFailedOrderStatus } from '../status';

/** The order with only the items that are worth showing. */
export function filterReplacedOrderItems(order: Order): Order {
  // Returned whole, so items with nothing picked stay visible here, unlike in a delivered order.
  if (order.status?.code === 'cancelled' || order.status?.code === 'failed') return order;
  // Passing is strict: an order that is still "in-progress" is judged by its replaced counts.
  const isPicked = hasOrderPassedStatus(order, 'in-progress');
  // After picking, an exact 0 hides an item, while an absent count leaves it shown. Before
  // picking, absent counts are read as 0, so an item with 1 of 2 replaced stays and one with 1 of
  // 1 goes.
  const isShown = ({ resolved, replaced, quantity }: OrderItem) =>
    isPicked ? resolved !== 0 : (replaced ?? 0) < (quantity ?? 0);
  return { ...order, orderItems: order.orderItems?.filter(isShown) };
}

/** What can be bought again. */
function getCompletedOrderItems({ status, orderItems }: Order): OrderItem[] {
  const items = orderItems ?? [];
  if (isCompletedOrderStatus(status?.code)) return items.filter(({ resolved }) => (resolved ?? 0) > 0);
  // A failed order offers what was first asked for, so its backups are left out. An order still
  // under way offers nothing.
  return isFailedOrderStatus(status?.code) ? items.filter(({ replacementInfo }) => !replacementInfo) : [];
}

/**
 * Items without a product id drop out, since flatMap flattens the empty list; repeated products
 * stay repeated.
 */
export const getCompletedOrderProducts = (order: Order) =>
  getCompletedOrderItems(order).flatMap(({ productId }) => productId ?? []);

export const getProductIdsFromCompletedOrders = (orders: Order[]) => orders.flatMap(getCompletedOrderProducts);

/** "Beef Mince per kg" at 1500 grams is "Beef Mince - 1.5kg". */
export function getProductNameWithSelectedWeight(name?: string | null, grams?: number | null): string {
  if (!name) return '';
  // The lower-case copy serves the search alone; the name is cut from the original text and keeps
  // its capitals.
  const tail = name.toLowerCase().indexOf('per kg');
  const bareName = tail < 0 ? name : name.slice(0, tail).trim();
  if (!grams) return bareName;
  return `${bareName} - ${grams < 1000 ? `${grams.toFixed(0)}g` : `${(grams / 1000).toFixed(1)}kg`}`;
}

export const getOrderItemDisplayName = ({ productMinInfo }: OrderItem) =>
  productMinInfo?.displayName || productMinInfo?.name;

/** Medicine on prescription. */
export const isScriptItem = ({ pharmacyInfo }: OrderItem) => !!pharmacyInfo?.scriptItemReference;

export const getOrderDeliveryInstruction = (delivery?: OrderDelivery | null) =>
  delivery?.deliveryInstructions?.at(-1) ?? null;
