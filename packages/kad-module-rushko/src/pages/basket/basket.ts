import type { FirstAvailableSlots } from 'kad-contracts/capacity';
import type { CheckoutStatus, DeliveryCart } from 'kad-contracts/orders';
import { DEFAULT_PRICE_FACTOR } from '../../constants';
import { type DeliveryDelayCheck, getDeliveryDelay } from '../../customer/cart/rules/delays';
import { serviceOptionId } from '../../serviceOptions';
import { getFirstDeliverySlot } from '../../shop/slots/firstSlots';
import { isServiceOptionSlotValid } from '../../shop/slots/serviceOptions';
import type { DeliveryState } from '../../store';

/** All that the Basket shows and that its checkout rules judge. */
export interface Basket {
  sixtyMinCart: DeliveryCart;
  oneDayCart: DeliveryCart;
  sixtyMinDelay: DeliveryDelayCheck;
  oneDayDelay: DeliveryDelayCheck;
  firstDeliverySlot: FirstAvailableSlots | null;
  /** The server's verdict on both carts together. */
  checkoutStatus: CheckoutStatus;
  /** Slots, minimums, delays and warnings come from the server's carts; otherwise the app works them out. */
  enableSlotDisplayV2: boolean;
}

export function readBasket(
  { cart, catalogue }: Pick<DeliveryState, 'cart' | 'catalogue'>,
  enableSlotDisplayV2: boolean,
): Basket {
  const { sixtyMinCart, oneDayCart } = cart;
  const findDelay = (each: DeliveryCart) =>
    getDeliveryDelay(each, catalogue.storeContexts ?? [], Object.values(catalogue.storeDeliverySlots));
  return {
    sixtyMinCart,
    oneDayCart,
    sixtyMinDelay: findDelay(sixtyMinCart),
    oneDayDelay: findDelay(oneDayCart),
    firstDeliverySlot: catalogue.firstDeliverySlot,
    checkoutStatus: cart.checkoutStatus ?? {},
    enableSlotDisplayV2,
  };
}

export const isSixtyMin = (cart: DeliveryCart) => cart.serviceOptionId === serviceOptionId.SixtyMinute;

export const delayOf = (basket: Basket, cart: DeliveryCart) =>
  isSixtyMin(cart) ? basket.sixtyMinDelay : basket.oneDayDelay;

export const spokenNameOf = (cart: DeliveryCart) => (isSixtyMin(cart) ? 'sixty minute delivery' : 'hyper delivery');

/** By the app's own rules: that of the store that the cart waits for, or else the first of all stores. */
export function firstSlotOf(basket: Basket, cart: DeliveryCart) {
  const option = cart.serviceOptionId;
  const records = [delayOf(basket, cart).cartFirstDeliverySlot, basket.firstDeliverySlot];
  return getFirstDeliverySlot(
    option,
    records.find((record) => isServiceOptionSlotValid(record, option)),
  );
}

/** In rands, as the server has worked it out. */
export const totalAfterDiscountsOf = ({ lineItemTotals }: DeliveryCart) =>
  (lineItemTotals?.cartTotalAfterDiscounts ?? 0) / DEFAULT_PRICE_FACTOR;

export const getCartIsDelayed = (basket: Basket, cart: DeliveryCart) =>
  basket.enableSlotDisplayV2 ? !!cart.deliveryDelayed && !!cart.allowCheckout : delayOf(basket, cart).isDelayed;

const generalTermsOf = ({ firstDeliverySlot }: Basket, cart: DeliveryCart) =>
  firstDeliverySlot?.deliveryFeesAndMinimumOrderValues?.[cart.serviceOptionId];

const termsOf = (basket: Basket, cart: DeliveryCart) =>
  basket.enableSlotDisplayV2 ? cart.slot : generalTermsOf(basket, cart);

/** In rands. */
export const getMinimumOrderValue = (basket: Basket, cart: DeliveryCart) =>
  termsOf(basket, cart)?.minimumOrderValue ?? 0;

/** In rands. */
export const getDeliveryFee = (basket: Basket, cart: DeliveryCart) =>
  termsOf(basket, cart)?.deliveryFee ?? generalTermsOf(basket, cart)?.deliveryFee;
