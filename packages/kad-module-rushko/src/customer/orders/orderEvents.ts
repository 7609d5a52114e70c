import type { Order, OrderGroup } from 'kad-contracts/orders';
import { getFormattedAmount, rememberCustomer, trackAnalyticsEvent } from 'kad-engine';
import { AnalyticsEventTypes, NO_COMPONENT_NAME_FOUND, NO_COMPONENT_TYPE_FOUND } from '../../analytics/constants';
import { customerOfEvent, getCurrency } from '../../analytics/identity';
import { getOrderItemsProductIds, getOrderItemsProductName, getOrderItemsQuantity } from '../../shop/catalogue/items';
import { itemAddedToCart, itemRemovedFromCart } from '../../shop/catalogue/marketing';
import { getBonusBuyPrice } from '../../shop/catalogue/prices';
import type { Product } from '../../shop/catalogue/product';
import { toRands } from '../../text/money';
import { handleCartsUpdateToServerEventTracking } from '../cart/basketEvents';
import { handleOrderTracking } from '../cart/checkoutEvents';
import { getCartById } from '../cart/fetchCarts';
import { deriveServiceOptionFromCarts, findCartsByServiceOption } from '../cart/rules/carts';
import { getMinProducts } from './api';
import { getOrderGroupById } from './loading/singleGroup';
import { hasFailedPayment } from './status';

/** The first order without a failed payment ends the list. */
function unpaidOrdersOf(group: OrderGroup): Order[] {
  const orders = group.orders ?? [];
  const firstPaid = orders.findIndex((order) => !hasFailedPayment(order));
  return firstPaid < 0 ? orders : orders.slice(0, firstPaid);
}

const priceOf = ({ total }: Order) => toRands(total?.cartTotal, total?.priceFactor).toFixed(2);

export function sendFailedPaymentAnalytics(group: OrderGroup) {
  const failureMessage = group.latestPaymentMethod?.method?.failureMessage;
  for (const order of unpaidOrdersOf(group)) {
    trackAnalyticsEvent(AnalyticsEventTypes.PAYMENT_FAILED, {
      reason: failureMessage ? `Reason: ${failureMessage}` : 'Something went wrong',
      orderId: order.id,
      ...customerOfEvent(),
      price: priceOf(order),
    });
  }
}

export function trackCanceledOrder(order: Order) {
  trackAnalyticsEvent(AnalyticsEventTypes.REVENUE_CANCEL_ORDER, {
    ...customerOfEvent(),
    revenue: Number(priceOf(order)),
    currency: getCurrency(),
    quantity: getOrderItemsQuantity(order.orderItems),
    product_names: getOrderItemsProductName(order.orderItems),
    product_ids: getOrderItemsProductIds(order.orderItems),
  });
}

export function sendCanceledOrderAnalytics(group: OrderGroup) {
  for (const order of unpaidOrdersOf(group)) trackCanceledOrder(order);
}

/** Reports a paid group as a purchase. The basket is empty by then, so all of it is read from the services. */
export async function processOrderForAnalytics(orderGroupId: string) {
  const isSameCustomer = rememberCustomer();
  const orders = (await getOrderGroupById(orderGroupId))?.orders;
  if (!orders?.length) return;
  const items = orders.flatMap(({ orderItems }) => orderItems ?? []);
  const productIds = getOrderItemsProductIds(items);
  const [fetchedCarts, catalogue] = await Promise.all([
    Promise.all(orders.flatMap(({ cartId }) => (cartId ? getCartById(cartId) : []))),
    getMinProducts(productIds),
  ]);
  if (!isSameCustomer()) return;

  const carts = fetchedCarts.filter((cart) => !!cart);
  const { sixtyMinCart, oneDayCart } = findCartsByServiceOption(carts);
  const products = catalogue.result?.products ?? [];
  handleOrderTracking({
    AnalyticsEventType: AnalyticsEventTypes.REVENUE_COMPLETE_PURCHASE,
    sixtyMinCart,
    oneDayCart,
    productNames: products.map(({ displayName }) => displayName ?? ''),
    productIds,
    priceOfItems: (catalogue.ok ? items : []).map(({ productId, price }) => ({
      displayName: products.find(({ id }) => id === productId)?.displayName ?? '',
      price: getFormattedAmount(toRands(price)),
    })),
    categoryOfItems: products.map(({ displayName, categoryIds }) => ({ displayName, categoryIDs: categoryIds })),
    isSingleCart: carts.length === 1,
    cartServiceOption: carts.length ? deriveServiceOptionFromCarts(sixtyMinCart, oneDayCart) : '',
  });
}

interface OrderCartEvent {
  product: Product;
  /** Of the line after the change. */
  quantity: number;
  isIncrease: boolean;
  /** The size of the change. */
  delta?: number;
  eventTracking?: { journey?: string; type?: string };
}

/** A product goes into, or out of, an order that is being changed. */
export function logOrderCartEvent({ product, quantity, isIncrease, delta, eventTracking }: OrderCartEvent) {
  const price = getBonusBuyPrice(product) || toRands(product.priceWithoutDecimal);
  const common = { ...customerOfEvent(), service_option: product.serviceOptionId, price };
  const line = { product_total_quantity: quantity, product_type: product.displayCategories ?? 'No Product Type Found' };

  if (isIncrease) {
    itemAddedToCart(product, { quantity: delta ?? 1, taxonomy: [NO_COMPONENT_TYPE_FOUND, NO_COMPONENT_NAME_FOUND] });
    handleCartsUpdateToServerEventTracking(AnalyticsEventTypes.ADD_TO_CART, {
      ...common,
      ...line,
      product_added_id: product.id,
      product_added_name: product.name,
      product_quantity_added: delta ?? 1,
      component_type_name: NO_COMPONENT_TYPE_FOUND,
      component_name: NO_COMPONENT_NAME_FOUND,
      add_to_basket_journey: eventTracking?.journey,
      add_to_basket_type: eventTracking?.type,
      revenue: price * quantity,
      position: product.position,
    });
    return;
  }
  itemRemovedFromCart(product, delta ?? 1);
  const removal = {
    ...common,
    product_removed_id: product.id,
    product_removed_name: product.name,
    revenue: price * (delta ?? 1),
  };
  handleCartsUpdateToServerEventTracking(AnalyticsEventTypes.REMOVE_FROM_CART, {
    ...removal,
    ...line,
    product_quantity_removed: delta ?? -1,
  });
  handleCartsUpdateToServerEventTracking(AnalyticsEventTypes.PAYMENT_REMOVE_FROM_CART, removal);
}
