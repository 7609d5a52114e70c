/*
 * Turns the carts at a step of the checkout into analytics events and sends them through
 * trackAnalyticsEvent. The carts that count are chosen first, then folded into revenue, quantity
 * and a sponsored flag. Purchases end in trackPurchase, whether their items come from the carts,
 * the caller or a single digital product, so they share one set of keys. The out-of-stock event
 * takes its own path, as it looks for single lines and reports no revenue. Nothing is kept between
 * calls.
 */
import { getFormattedAmount, trackAnalyticsEvent } from 'kad-engine';
import { getBasketSize, getProductNames } from '../cart/lineItems';
import type { DeliveryCart } from '../cart/records';
import { findProductById, type Product } from '../catalogue/product';
import { DEFAULT_PRICE_FACTOR } from '../constants';
import { AnalyticsEventTypes } from '../constants/analytics';
import { serviceOptionId } from '../constants/delivery';
import { CURRENCY, customerOfEvent } from './identity';
import {
  getCategoryAndNamesOfItemsPurchased,
  getLineItemsProductIds,
  getPricesAndNamesOfItemsPurchased,
} from './items';

/**
 * Either cart may be missing or null. The service option narrows the carts only together with
 * isSingleCart, but purchases and the out-of-stock event also send it as cartType.
 */
export interface CheckedOutCarts {
  sixtyMinCart?: DeliveryCart | null;
  oneDayCart?: DeliveryCart | null;
  isSingleCart?: boolean;
  cartServiceOption?: serviceOptionId | '';
}

/**
 * A cart is left out only if the checkout is of a single cart and the option names the other one:
 * with OneDay the sixtyMinCart goes. An empty option, or one that names neither cart, keeps both.
 */
function cartsOf({ sixtyMinCart, oneDayCart, isSingleCart, cartServiceOption }: CheckedOutCarts): DeliveryCart[] {
  const isOnly = (option: serviceOptionId) => isSingleCart && cartServiceOption === option;
  return [
    ...(sixtyMinCart && !isOnly(serviceOptionId.OneDay) ? [sixtyMinCart] : []),
    ...(oneDayCart && !isOnly(serviceOptionId.SixtyMinute) ? [oneDayCart] : []),
  ];
}

/**
 * Adds up the totals before dividing once: 12345 and 678 make 13023, which a factor of 100 turns
 * into 130.23. A cart without totals adds nothing to the revenue, but its items still count.
 * Without carts the result is 0, 0 and false.
 */
function summaryOf(carts: DeliveryCart[]) {
  const cents = carts.reduce((sum, { lineItemTotals }) => sum + (lineItemTotals?.cartTotalAfterDiscounts ?? 0), 0);
  return {
    revenue: cents / DEFAULT_PRICE_FACTOR,
    quantity: carts.reduce((sum, cart) => sum + getBasketSize(cart), 0),
    sponsored: carts.some(({ lineItems }) => lineItems.some(({ isSponsoredProduct }) => isSponsoredProduct)),
  };
}

/** Reports the carts at a step of the checkout, as a revenue event or, in more detail, as a purchase. */
export function handleWhatCartIsBeingCheckedOut(
  event: AnalyticsEventTypes,
  checkout: CheckedOutCarts & { products?: Product[] },
  isPurchase = false,
) {
  const { products } = checkout;
  const carts = cartsOf(checkout);
  const lines = carts.flatMap(({ lineItems }) => lineItems);
  const names = carts.flatMap((cart) => getProductNames(cart, products));
  const ids = getLineItemsProductIds(lines);

  // The whole checkout is passed on, so handleOrderTracking picks the same carts again and its
  // sums fit the items listed here.
  if (isPurchase) {
    handleOrderTracking(event, {
      ...checkout,
      productNames: names,
      productIds: ids,
      priceOfItems: getPricesAndNamesOfItemsPurchased(lines, products),
      categoryOfItems: getCategoryAndNamesOfItemsPurchased(lines, products),
    });
    // Without this return the event would go out a second time, with the keys of the plain revenue
    // event.
    return;
  }
  const { revenue, quantity, sponsored } = summaryOf(carts);
  trackAnalyticsEvent(event, {
    ...customerOfEvent(),
    revenue,
    currency: CURRENCY,
    quantity,
    product_names: names,
    product_ids: ids,
    sponsored,
  });
}

export interface PurchasedItems {
  productNames: string[];
  productIds: string[];
  priceOfItems: object[];
  categoryOfItems: object[];
}

/** A purchase whose items the caller knows: the carts give only quantity and value. */
export function handleOrderTracking(event: AnalyticsEventTypes, order: CheckedOutCarts & PurchasedItems) {
  // Only the sums come from the carts. The item lists are sent as given and are not compared with
  // the carts.
  const { revenue, quantity, sponsored } = summaryOf(cartsOf(order));
  // The spread brings the carts along too, but trackPurchase picks its keys one by one, so they
  // are not sent.
  trackPurchase(event, { ...order, revenue, quantity, sponsored, cartType: order.cartServiceOption });
}

interface Purchase extends PurchasedItems {
  revenue: number;
  quantity: number;
  sponsored: boolean;
  cartType?: serviceOptionId | '';
}

function trackPurchase(event: AnalyticsEventTypes, purchase: Purchase) {
  trackAnalyticsEvent(event, {
    ...customerOfEvent(),
    revenue: purchase.revenue,
    currency: CURRENCY,
    // The services know the key by this spelling.
    numberoOfItemsPurchased: purchase.quantity,
    cartType: purchase.cartType,
    productNames: purchase.productNames,
    productIds: purchase.productIds,
    priceOfItems: purchase.priceOfItems,
    categoryOfItems: purchase.categoryOfItems,
    sponsored: purchase.sponsored,
  });
}

/** A digital product is bought alone. */
export function trackDigitalCheckoutAttempt(event: AnalyticsEventTypes, product: Product) {
  // A missing name becomes empty text, so the name, price and category entries stay in place.
  const displayName = product.displayName ?? '';
  trackPurchase(event, {
    revenue: product.price,
    quantity: 1,
    cartType: serviceOptionId.Digital,
    productNames: [displayName],
    productIds: [product.id],
    priceOfItems: [{ displayName, price: getFormattedAmount(product.price) }],
    categoryOfItems: [{ displayName, categoryIds: product.categoryIds ?? [] }],
    sponsored: product.isSponsored ?? false,
  });
}

/**
 * Searches both carts, whatever isSingleCart says. The ids are those of cart lines, not of
 * products, and an id found in neither cart is ignored. A line whose product is unknown keeps its
 * place among the names as empty text.
 */
export function trackCheckoutOutOfStock({
  outOfStockLineItemIds,
  sixtyMinCart,
  oneDayCart,
  products,
  cartServiceOption,
}: CheckedOutCarts & { outOfStockLineItemIds: string[]; products?: Product[] }) {
  const lines = [sixtyMinCart, oneDayCart]
    .flatMap((cart) => cart?.lineItems ?? [])
    .filter(({ id }) => outOfStockLineItemIds.includes(id));
  trackAnalyticsEvent(AnalyticsEventTypes.CHECKOUT_OUT_OF_STOCK, {
    ...customerOfEvent(),
    currency: CURRENCY,
    cartType: cartServiceOption,
    productNames: lines.map((line) => findProductById(products, line)?.displayName ?? ''),
    productIds: getLineItemsProductIds(lines),
    numberoOfItemsPurchased: lines.reduce((sum, { quantity }) => sum + quantity, 0),
  });
}
