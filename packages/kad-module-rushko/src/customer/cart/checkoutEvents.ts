/*
 * Builds the analytics events of the checkout from the carts, the product list and the customer.
 * One path picks the carts that take part, flattens their lines and sums them up, then sends
 * either a short revenue event or a detailed purchase. Digital products skip the carts and join at
 * the shared purchase sender. Items found out of stock have an event of their own, built from the
 * affected lines.
 */
import type { DeliveryCart } from 'kad-contracts/orders';
import { getFormattedAmount, trackAnalyticsEvent } from 'kad-engine';
import { AnalyticsEventTypes } from '../../analytics/constants';
import { customerOfEvent, getCurrency } from '../../analytics/identity';
import { DEFAULT_PRICE_FACTOR } from '../../constants';
import { serviceOptionId } from '../../serviceOptions';
import {
  getCategoryAndNamesOfItemsPurchased,
  getLineItemsProductIds,
  getPricesAndNamesOfItemsPurchased,
} from '../../shop/catalogue/items';
import { findProductById, type Product } from '../../shop/catalogue/product';
import { getBasketSize, getProductNames } from './lineItems';

type Cart = DeliveryCart | null | undefined;

/** What is bought, for the purchase events. */
export interface PurchasedCarts {
  sixtyMinCart?: DeliveryCart | null;
  oneDayCart?: DeliveryCart | null;
  productList?: Product[];
  isSingleCart?: boolean;
  /**
   * Matters for the choice of carts only together with `isSingleCart`; on its own it is merely
   * reported as the cart type of a purchase.
   */
  checkoutServiceOption?: serviceOptionId;
}

interface CheckedOutCarts {
  sixtyMinCart?: Cart;
  oneDayCart?: Cart;
  isSingleCart?: boolean;
  cartServiceOption?: serviceOptionId | '';
}

/**
 * Leaves out missing carts, and the other cart when a single one is checked out. With
 * `isSingleCart` and SixtyMinute, the one-day cart is dropped; with `isSingleCart` but an empty
 * option, neither is. The sixty-minute cart stays first, which sets the order of names and ids in
 * the events.
 */
function cartsOf({ sixtyMinCart, oneDayCart, isSingleCart, cartServiceOption }: CheckedOutCarts): DeliveryCart[] {
  const isOnly = (option: serviceOptionId) => isSingleCart && cartServiceOption === option;
  return [
    ...(sixtyMinCart && !isOnly(serviceOptionId.OneDay) ? [sixtyMinCart] : []),
    ...(oneDayCart && !isOnly(serviceOptionId.SixtyMinute) ? [oneDayCart] : []),
  ];
}

const linesOf = (carts: Cart[]) => carts.flatMap((cart) => cart?.lineItems ?? []);

function summaryOf(carts: DeliveryCart[]) {
  // A cart without totals adds 0. The sum is divided once, after all carts are added up.
  const cents = carts.reduce((sum, { lineItemTotals }) => sum + (lineItemTotals?.cartTotalAfterDiscounts ?? 0), 0);
  return {
    revenue: cents / DEFAULT_PRICE_FACTOR,
    quantity: carts.reduce((sum, cart) => sum + getBasketSize(cart), 0),
    sponsored: linesOf(carts).some(({ isSponsoredProduct }) => isSponsoredProduct),
  };
}

/** Reports the carts at a step of the checkout, as a revenue event or, in more detail, as a purchase. */
export function handleWhatCartIsBeingCheckedOut(
  event: AnalyticsEventTypes,
  { sixtyMinCart, oneDayCart, productList: products, isSingleCart, checkoutServiceOption }: PurchasedCarts,
  isPurchase = false,
) {
  // A missing option becomes an empty string, which matches neither cart and so excludes none.
  const checkout = { sixtyMinCart, oneDayCart, isSingleCart, cartServiceOption: checkoutServiceOption ?? '' } as const;
  const carts = cartsOf(checkout);
  const lines = linesOf(carts);
  const productNames = carts.flatMap((cart) => getProductNames(cart, products));
  const productIds = getLineItemsProductIds(lines);

  // The whole `checkout` is passed on, not the chosen `carts`, because `handleOrderTracking` makes
  // the same choice again for its totals.
  if (isPurchase) {
    handleOrderTracking({
      ...checkout,
      AnalyticsEventType: event,
      productNames,
      productIds,
      priceOfItems: getPricesAndNamesOfItemsPurchased(lines, products),
      categoryOfItems: getCategoryAndNamesOfItemsPurchased(lines, products),
    });
    return;
  }
  // One sponsored line is enough to mark the whole event as sponsored.
  const { revenue, quantity, sponsored } = summaryOf(carts);
  trackAnalyticsEvent(event, {
    ...customerOfEvent(),
    revenue,
    currency: getCurrency(),
    quantity,
    product_names: productNames,
    product_ids: productIds,
    sponsored,
  });
}

/** Reports the carts at a step of the checkout, always as a revenue event. */
export function handleRevenueTracking(event: AnalyticsEventTypes, purchase: PurchasedCarts) {
  handleWhatCartIsBeingCheckedOut(event, purchase);
}

interface PurchasedItems {
  productNames: string[];
  productIds: string[];
  priceOfItems: object[];
  categoryOfItems: object[];
}

/** A purchase whose items the caller knows: the carts give only quantity and value. */
export function handleOrderTracking({
  AnalyticsEventType,
  ...order
}: CheckedOutCarts & PurchasedItems & { AnalyticsEventType: AnalyticsEventTypes }) {
  // The spread also holds the carts themselves, but `trackPurchase` copies named fields only, so
  // they don't reach the event. The service option is passed again as `cartType`, the name under
  // which the event reports it.
  trackPurchase(AnalyticsEventType, { ...order, ...summaryOf(cartsOf(order)), cartType: order.cartServiceOption });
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
    currency: getCurrency(),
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
  // A product without a display name is reported with an empty one, so names, prices and
  // categories still have one entry each.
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

interface OutOfStockCheckout extends CheckedOutCarts {
  outOfStockLineItemIds: string[];
  products?: Product[];
}

export function trackCheckoutOutOfStock(checkout: OutOfStockCheckout) {
  // Lines of both carts are searched, whatever `isSingleCart` says; the list of ids alone decides.
  // The match is on the line's own id, not on the product's.
  const lines = linesOf([checkout.sixtyMinCart, checkout.oneDayCart]).filter(({ id }) =>
    checkout.outOfStockLineItemIds.includes(id),
  );
  // Names follow the order of the ids: a product that isn't in the list gives an empty name
  // instead of being skipped, so positions still agree.
  trackAnalyticsEvent(AnalyticsEventTypes.CHECKOUT_OUT_OF_STOCK, {
    ...customerOfEvent(),
    currency: getCurrency(),
    cartType: checkout.cartServiceOption,
    productNames: lines.map((line) => findProductById(checkout.products, line)?.displayName ?? ''),
    productIds: getLineItemsProductIds(lines),
    numberoOfItemsPurchased: lines.reduce((sum, { quantity }) => sum + quantity, 0),
  });
}
