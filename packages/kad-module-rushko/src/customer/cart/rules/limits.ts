import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { serviceOptionId } from '../../../serviceOptions';
import { validateServiceOptionLimits } from '../../../shop/catalogue/limits';
import type { Product } from '../../../shop/catalogue/product';
import { isServiceOptionProductLimitExceeded } from '../../../shop/slots/serviceOptions';
import { getBasketSize, isSameLine } from '../lineItems';
import { CART_OPTIONS, type CartPair, type MaybeCart } from './carts';

type ProductOptions = Product['productServiceOptions'] | null;

const entryFor = (options: ProductOptions, option: serviceOptionId) =>
  options?.filter((entry) => entry.serviceOptionId === option).at(-1);

/** Whether this is more of the product than that delivery carries. */
export const exceedsOptionLimit = (options: ProductOptions, option: serviceOptionId, quantity: number) =>
  isServiceOptionProductLimitExceeded(option, quantity, entryFor(options, option)?.maxItemThreshold);

/** No delivery carries this much of the product. One that names no delivery is always over its limit. */
export const isProductLimitExceeded = (options: ProductOptions, quantity: number) =>
  CART_OPTIONS.every((option) => !entryFor(options, option) || exceedsOptionLimit(options, option, quantity));

/** 0 is no limit. */
export const getMaxBasketSize = (cart: MaybeCart) => cart?.maximumCartSize ?? 0;

export const isMaxBasketSizeExceeded = (extraQuantity: number, cart: MaybeCart) =>
  getMaxBasketSize(cart) > 0 && getBasketSize(cart) + extraQuantity > getMaxBasketSize(cart);

/** A line that outgrows the bike is about to leave the 60-minute cart, so it doesn't overfill it. */
export function isCartLimitExceeded(cart: DeliveryCart, lineItem: LineItem, quantity: number, product: Product) {
  const otherLines = (cart.lineItems ?? []).filter((line) => !isSameLine(line, lineItem));
  const isLeaving =
    cart.serviceOptionId === serviceOptionId.SixtyMinute && validateServiceOptionLimits(product, quantity);
  return !isLeaving && isMaxBasketSizeExceeded(quantity, { ...cart, lineItems: otherLines });
}

/** The product's own cart, when it has no room for one more item and this quantity would not move the product out. */
export function getFullCartOf(product: Product | null | undefined, quantity: number, carts: CartPair): MaybeCart {
  const isSixtyMin = product?.serviceOptionId === serviceOptionId.SixtyMinute;
  if (
    isSixtyMin ? validateServiceOptionLimits(product, quantity) : product?.serviceOptionId !== serviceOptionId.OneDay
  ) {
    return undefined;
  }
  const cart = isSixtyMin ? carts.sixtyMinCart : carts.oneDayCart;
  return isMaxBasketSizeExceeded(1, cart) ? cart : undefined;
}
