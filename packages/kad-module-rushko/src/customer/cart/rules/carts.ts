import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { serviceOptionId } from '../../../serviceOptions';
import { emptyCart } from '../emptyCart';
import { asRemoved, getBasketSize, isSameLine, lineItemsWithQuantity } from '../lineItems';

export type MaybeCart = DeliveryCart | null | undefined;

export interface CartPair {
  sixtyMinCart?: MaybeCart;
  oneDayCart?: MaybeCart;
}

/** The deliveries that have a cart, in the order in which they are shown. */
export const CART_OPTIONS = [serviceOptionId.SixtyMinute, serviceOptionId.OneDay];

export const cartHasItems = (cart: MaybeCart) => !!cart?.lineItems?.length;

export const isProductInCart = (product: { id: string }, cart: MaybeCart) =>
  !!cart?.lineItems?.some(({ productId }) => String(productId) === String(product.id));

export const cartsToArray = (sixtyMinCart: MaybeCart, oneDayCart: MaybeCart) =>
  [sixtyMinCart, oneDayCart].filter((cart) => !!cart);

/** Of the carts that the server knows. */
export const getCartIds = ({ sixtyMinCart, oneDayCart }: CartPair) =>
  cartsToArray(sixtyMinCart, oneDayCart).flatMap(({ id }) => id || []);

export const findCartsByServiceOption = (carts: DeliveryCart[]) => ({
  sixtyMinCart: carts.find((cart) => cart.serviceOptionId === serviceOptionId.SixtyMinute),
  oneDayCart: carts.find((cart) => cart.serviceOptionId === serviceOptionId.OneDay),
});

export function getCartByServiceOption(option: serviceOptionId, sixtyMinCart: MaybeCart, oneDayCart: MaybeCart) {
  return (option === serviceOptionId.OneDay ? oneDayCart : sixtyMinCart) ?? emptyCart(option);
}

export function deriveServiceOptionFromCarts(sixtyMinCart: MaybeCart, oneDayCart: MaybeCart): serviceOptionId {
  if (cartHasItems(sixtyMinCart) === cartHasItems(oneDayCart)) return serviceOptionId.AllDeliveries;
  return cartHasItems(sixtyMinCart) ? serviceOptionId.SixtyMinute : serviceOptionId.OneDay;
}

export const getNumberOfDeliveries = ({ sixtyMinCart, oneDayCart }: CartPair) =>
  [sixtyMinCart, oneDayCart].filter((cart) => getBasketSize(cart) > 0).length;

/** The 1 of "Delivery 1 (of 2)". */
export function getDeliveryIndex(carts: CartPair, option?: serviceOptionId | null): number {
  if (!option) return 0;
  const isFirst = option === serviceOptionId.SixtyMinute && getBasketSize(carts.sixtyMinCart) > 0;
  return isFirst ? 1 : getNumberOfDeliveries(carts);
}

export function hasOutOfStockItems(
  sixtyMinLines: LineItem[] | null | undefined,
  oneDayLines: LineItem[] | null | undefined,
  isSingleCart?: boolean,
  option?: serviceOptionId,
): boolean {
  const isLeftOut = (other: serviceOptionId) => isSingleCart && option === other;
  const lines = [
    ...((!isLeftOut(serviceOptionId.OneDay) && sixtyMinLines) || []),
    ...((!isLeftOut(serviceOptionId.SixtyMinute) && oneDayLines) || []),
  ];
  return lineItemsWithQuantity(lines).some((line) => !line.isStockAvailable);
}

/** Also true without lines. */
export const hasAllOutOfStockItems = (lines?: LineItem[] | null) =>
  lineItemsWithQuantity(lines ?? []).every((line) => !line.isStockAvailable);

export const resetUnavailableCartItems = (cart: DeliveryCart): DeliveryCart => ({
  ...cart,
  lineItems: (cart.lineItems ?? []).map((line) => (line.isStockAvailable && line.ranged ? line : asRemoved(line))),
});

/** A line lives in one cart only: the carts without it, except for the one that it names. */
export function withoutLineElsewhere(carts: DeliveryCart[], line: LineItem): DeliveryCart[] {
  return carts.map((cart) =>
    findLineElsewhere([cart], line)
      ? { ...cart, lineItems: cart.lineItems?.filter((each) => !isSameLine(each, line)) ?? [] }
      : cart,
  );
}

/** The same line in a cart other than the one that it names, with that cart's delivery. */
export function findLineElsewhere(carts: DeliveryCart[], line: LineItem): LineItem | undefined {
  for (const { serviceOptionId, lineItems } of carts) {
    const found = serviceOptionId !== line.serviceOptionId && lineItems?.find((each) => isSameLine(each, line));
    if (found) return { ...found, serviceOptionId };
  }
  return undefined;
}
