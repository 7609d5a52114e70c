import type { DeliveryCart } from 'kad-contracts/orders';
import { getBasketSize } from '../../../customer/cart/lineItems';
import { cartHasItems, getNumberOfDeliveries, hasAllOutOfStockItems } from '../../../customer/cart/rules/carts';
import { isServiceOptionSlotValid } from '../../../shop/slots/serviceOptions';
import type { Basket } from '../basket';

// Which deliveries the Basket's own button checks out, and whether it can be pressed.

/** The 60-minute cart first. */
export const filledCartsOf = ({ sixtyMinCart, oneDayCart }: Basket) => [sixtyMinCart, oneDayCart].filter(cartHasItems);

/** In the first slot display, slots that have not come lock nothing. */
const hasFirstSlot = ({ firstDeliverySlot, enableSlotDisplayV2 }: Basket, cart: DeliveryCart) =>
  (!enableSlotDisplayV2 && !firstDeliverySlot) || isServiceOptionSlotValid(firstDeliverySlot, cart.serviceOptionId);

const isSoldOut = ({ lineItems }: DeliveryCart) => hasAllOutOfStockItems(lineItems);

/** At most one delivery can go to checkout. */
export function isSingle(basket: Basket): boolean {
  const { sixtyMinCart, oneDayCart } = basket;
  return (
    getNumberOfDeliveries(basket) < 2 ||
    [sixtyMinCart, oneDayCart].some(isSoldOut) ||
    hasFirstSlot(basket, sixtyMinCart) !== hasFirstSlot(basket, oneDayCart)
  );
}

/** The cart that a single checkout takes. Of two, the one-day cart goes first if it can go at all. */
export function getCheckoutSelection(basket: Basket): DeliveryCart {
  const { sixtyMinCart, oneDayCart } = basket;
  if (!getBasketSize(oneDayCart)) return sixtyMinCart;
  if (!getBasketSize(sixtyMinCart)) return oneDayCart;
  const hasSlot = hasFirstSlot(basket, oneDayCart) || (basket.enableSlotDisplayV2 && !!oneDayCart.slot?.startTime);
  return hasSlot && !isSoldOut(oneDayCart) ? oneDayCart : sixtyMinCart;
}

function isCheckoutUnavailable(basket: Basket): boolean {
  const carts = filledCartsOf(basket);
  return carts.every(isSoldOut) || (!basket.enableSlotDisplayV2 && !carts.some((cart) => hasFirstSlot(basket, cart)));
}

export const shouldShowCheckoutWarning = ({ enableSlotDisplayV2 }: Basket, cart: DeliveryCart) =>
  enableSlotDisplayV2 && cart.allowCheckout === false;

/** A cart that the server refuses keeps the button alive, so that a press can tell why. */
export const shouldDisableCheckoutButton = (basket: Basket) =>
  isCheckoutUnavailable(basket) && !shouldShowCheckoutWarning(basket, getCheckoutSelection(basket));
