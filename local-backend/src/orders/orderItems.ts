/*
 * Translates between cart lines and order items. On the way in, itemsOfCart prices the cart and
 * turns each available line into an item, and setItems puts items on an order along with their
 * stores. On the way back, cartContentsOf describes the order as a cart, and bindCart writes that
 * into the order's own cart.
 */
import type { LineItem } from 'kad-contracts/orders';
import { type Cart, ownCart, replaceLines } from '../carts/cart';
import { pricedCart } from '../carts/pricing';
import { scriptItemReferenceOf } from '../catalogue/product';
import { productWithId } from '../catalogue/products';
import { storeContextsAt, storeWithId } from '../catalogue/stores';
import { newObjectId } from '../core/objectId';
import type { Shop } from '../core/shop';
import type { Customer } from '../customer/customer';
import type { OrderContext, StoredOrder, StoredOrderItem } from './orderGroups';
import { costsOf } from './totals';

export const isAvailable = ({ status }: LineItem) => status === 'available';

/**
 * All counts of picking and refunding start at 0. A weighed item starts at the top of its range:
 * 0.8 to 1.2 gives a weight of 1.2 at the full line price. A maximum of 0 is falsy, so the range
 * from 0 to 0 adds no weight fields.
 */
export function newOrderItem(subOrderId: string, line: Omit<LineItem, 'id' | 'priceFactor'>): StoredOrderItem {
  const { productId, quantity, price, storeId, replacementPreferenceId, pharmacyInfo, selectedWeightRange } = line;
  // The app offers a product without weights with the range from 0 to 0.
  const weighed = selectedWeightRange?.maximumValue
    ? { selectedWeightRange, weight: selectedWeightRange.maximumValue, weightedPrice: price }
    : undefined;
  const product = productWithId(productId);
  // The product's own reference wins over one that came with the line.
  const scriptItemReference = product && scriptItemReferenceOf(product);
  return {
    id: newObjectId(),
    subOrderId,
    productId,
    storeId,
    replacementPreferenceId,
    pharmacyInfo: scriptItemReference ? { ...pharmacyInfo, scriptItemReference } : pharmacyInfo,
    quantity,
    resolved: 0,
    missing: 0,
    replaced: 0,
    refunded: 0,
    packingPacked: 0,
    price,
    orderItemPrice: price,
    priceFactor: 100,
    ...weighed,
    discountsAtPlaced: (line.triggeredDiscounts ?? []).map(({ discountAmount }) => ({ discountAmount, quantity })),
    discountsAtPicked: [],
  };
}

/** What can be supplied of the cart, at today's prices. */
export const itemsOfCart = (shop: Shop, customer: Customer, cart: Cart, orderId: string) =>
  pricedCart(shop, customer, cart)
    .lineItems.filter(isAvailable)
    .map((line) => newOrderItem(orderId, line));

/**
 * Items should be replaced through here, or `stores` no longer matches them. Stores stand in the
 * order of first appearance, once each: items from A, B, A give A, B. An id without a known store
 * is left out.
 */
export function setItems(order: StoredOrder, items: StoredOrderItem[]) {
  order.orderItems = items;
  order.stores = [...new Set(items.map(({ storeId = '' }) => storeId))].flatMap((id) => {
    const store = storeWithId(id);
    return store ? { id, name: store.name, coords: store.coords } : [];
  });
}

/** The fields of a cart that stands for this order. */
export function cartContentsOf({ group, order }: OrderContext, role: 'placed' | 'amending') {
  // The lines keep the ids of the order items, so a line can be traced back to its item. Without
  // coordinates in the address, `storeIds` is undefined.
  const { id, serviceOptionId, orderItems } = order;
  const { coordinates } = group.address;
  return {
    userId: group.userId,
    serviceOptionId,
    storeIds: coordinates && storeContextsAt(coordinates).map(({ storeId }) => storeId),
    lineItems: orderItems.map(({ id, productId, quantity, selectedWeightRange, storeId, replacementPreferenceId }) => ({
      id,
      productId,
      quantity,
      selectedWeightRange,
      storeId,
      serviceOptionId,
      replacementPreferenceId,
    })),
    order: { id, role, paidForProducts: costsOf(order).productCosts },
  };
}

/** Uses the order's cart up and keeps it equal to the order, since a change of address starts from it. */
export function bindCart(context: OrderContext) {
  const { shop, customer, order } = context;
  const cart = ownCart(shop, customer, order.cartId);
  // The lines are taken out of the contents because replaceLines has to put them into the cart.
  // The rest is copied over the existing cart, which keeps its other fields.
  const { lineItems, ...contents } = cartContentsOf(context, 'placed');
  Object.assign(cart, contents, { movedToAddressId: undefined });
  replaceLines(shop, cart, lineItems);
}
