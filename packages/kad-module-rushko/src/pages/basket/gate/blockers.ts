import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { lineItemsWithQuantity } from '../../../customer/cart/lineItems';
import { isMaxBasketSizeExceeded } from '../../../customer/cart/rules/limits';
import { calculateTotalFromLineItems, minimumOrderValueNotReached } from '../../../customer/cart/totals';
import { type Basket, getCartIsDelayed, getMinimumOrderValue, isSixtyMin } from '../basket';
import { filledCartsOf } from './selection';

export type CheckoutBlocker =
  | { name: 'dailyCapacity' | 'outOfStock' | 'itemsNotAvailable' | 'plusFreeDelivery' }
  | { name: 'itemLimit'; cart: DeliveryCart }
  | { name: 'minimumValue'; isSixtyMinBelow: boolean; isOneDayBelow: boolean }
  | { name: 'delayed'; isSixtyMinDelayed: boolean; isOneDayDelayed: boolean };

interface Checkout {
  /** Without it, both deliveries are checked out. */
  singleCart?: DeliveryCart;
  /** The customer is a member whose cart falls short of free delivery. */
  missesFreeDelivery: (cart: DeliveryCart) => boolean;
  /** The catalogue no longer knows the product. */
  isDelisted: (line: LineItem) => boolean;
}

const linesOf = ({ lineItems }: DeliveryCart) => lineItemsWithQuantity(lineItems ?? []);
const isUndeliverable = (line: LineItem) => line.isUnavailableForDelivery === true;
const totalOf = (cart: DeliveryCart) => calculateTotalFromLineItems(cart.lineItems);

/** The first thing that the customer must put right, or be told of, before these carts go to checkout. */
export function findFirstCheckoutBlocker(
  basket: Basket,
  { singleCart, missesFreeDelivery, isDelisted }: Checkout,
): CheckoutBlocker | undefined {
  const carts = singleCart ? [singleCart] : filledCartsOf(basket);
  const [firstCart] = carts;
  if (!firstCart) return undefined;
  const lines = carts.flatMap(linesOf);

  const hasNoWineSlot = isSixtyMin(firstCart) && basket.sixtyMinDelay.capacityExceeded;
  if (hasNoWineSlot || linesOf(firstCart).every(isUndeliverable)) return { name: 'dailyCapacity' };
  if (lines.some((line) => !line.isStockAvailable || isDelisted(line))) return { name: 'outOfStock' };
  if (lines.some(isUndeliverable)) return { name: 'itemsNotAvailable' };

  const overfullCart = carts.find((cart) => isMaxBasketSizeExceeded(0, cart));
  if (overfullCart) return { name: 'itemLimit', cart: overfullCart };

  const isBelow = (cart: DeliveryCart) =>
    carts.includes(cart) &&
    minimumOrderValueNotReached(cart.lineItems, totalOf(cart), getMinimumOrderValue(basket, cart));
  const isSixtyMinBelow = isBelow(basket.sixtyMinCart);
  const isOneDayBelow = isBelow(basket.oneDayCart);
  if (isSixtyMinBelow || isOneDayBelow) return { name: 'minimumValue', isSixtyMinBelow, isOneDayBelow };

  const isDelayed = (cart: DeliveryCart) => carts.includes(cart) && getCartIsDelayed(basket, cart);
  const isSixtyMinDelayed = isDelayed(basket.sixtyMinCart);
  const isOneDayDelayed = isDelayed(basket.oneDayCart);
  if (isSixtyMinDelayed || isOneDayDelayed) return { name: 'delayed', isSixtyMinDelayed, isOneDayDelayed };

  return carts.some((cart) => totalOf(cart) !== 0 && missesFreeDelivery(cart))
    ? { name: 'plusFreeDelivery' }
    : undefined;
}
