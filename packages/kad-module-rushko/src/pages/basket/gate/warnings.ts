import type { CartWarning, DeliveryCart } from 'kad-contracts/orders';
import { CartWarningType } from '../../../customer/cart/constants';
import {
  hasOutOfStockLineItemsInCart,
  hasUnavailableCartSlot,
  hasUnavailableLineItemsInCart,
} from '../../../customer/cart/rules/availability';
import { getNumberOfDeliveries } from '../../../customer/cart/rules/carts';
import { type Basket, isSixtyMin } from '../basket';
import { filledCartsOf, getCheckoutSelection, shouldShowCheckoutWarning } from './selection';

// What the server has to say about a checkout. It comes before the app's own checks.

export interface CheckoutWarningState {
  warningCart: DeliveryCart;
  /** Concerns the checkout as a whole, and stands in place of the cart's own warning. */
  overrideWarning?: CartWarning;
  /** May go to checkout all the same. */
  eligibleCart?: DeliveryCart;
}

const isRefused = ({ allowCheckout }: DeliveryCart) => allowCheckout === false;

const isWorded = (warning?: CartWarning | null): warning is CartWarning => !!warning?.title && !!warning.message;

const isFromPharmacy = (warning?: CartWarning | null): warning is CartWarning =>
  isWorded(warning) && warning.type === CartWarningType.Curavo;

export const getEligibleCheckoutCarts = (basket: Basket) => filledCartsOf(basket).filter((cart) => !isRefused(cart));

const getEligibleCheckoutCart = (basket: Basket) =>
  basket.checkoutStatus.allowCheckout === false ? undefined : getEligibleCheckoutCarts(basket)[0];

/** `targetCart` is given when a delivery's own button was pressed. */
export function getCheckoutWarningState(basket: Basket, targetCart?: DeliveryCart): CheckoutWarningState | undefined {
  return (
    getPharmacyWarning(basket, targetCart) ??
    (targetCart ? undefined : getCombinedWarning(basket)) ??
    getOwnWarning(basket, targetCart)
  );
}

function getPharmacyWarning(basket: Basket, targetCart?: DeliveryCart): CheckoutWarningState | undefined {
  const pharmacyCart = filledCartsOf(basket).find(({ warning }) => isFromPharmacy(warning));
  const overrideWarning = pharmacyCart?.warning ?? basket.checkoutStatus.warning;
  const warningCart = pharmacyCart ?? targetCart ?? getCheckoutSelection(basket);
  const isAboutOtherDelivery = !!targetCart && isSixtyMin(targetCart) !== isSixtyMin(warningCart);
  if (!isFromPharmacy(overrideWarning) || isAboutOtherDelivery) return undefined;
  return { warningCart, overrideWarning, eligibleCart: getEligibleCheckoutCart(basket) };
}

// Here and below, lines that are out of stock are left to their own pop-up, unless there is no slot either way.
function getCombinedWarning(basket: Basket): CheckoutWarningState | undefined {
  if (!basket.enableSlotDisplayV2 || getNumberOfDeliveries(basket) < 2) return undefined;
  const { warning, deliveryDelayed } = basket.checkoutStatus;
  const carts = filledCartsOf(basket);
  const isAllInStock = !carts.some(hasOutOfStockLineItemsInCart);
  const refusedCart = carts.find(isRefused) ?? basket.sixtyMinCart;
  if (isWorded(warning) && !deliveryDelayed && (isAllInStock || hasUnavailableCartSlot(refusedCart))) {
    return { warningCart: refusedCart, overrideWarning: warning, eligibleCart: getEligibleCheckoutCart(basket) };
  }
  const warningCart = carts.find((cart) => hasUnavailableLineItemsInCart(cart, true));
  return isAllInStock && warningCart ? { warningCart } : undefined;
}

const shouldPrioritizeCheckoutWarning = (basket: Basket, cart: DeliveryCart) =>
  shouldShowCheckoutWarning(basket, cart) && (!hasOutOfStockLineItemsInCart(cart) || hasUnavailableCartSlot(cart));

function getOwnWarning(basket: Basket, targetCart?: DeliveryCart): CheckoutWarningState | undefined {
  const cart = targetCart ?? getCheckoutSelection(basket);
  const isUndeliverable =
    !!targetCart &&
    !hasOutOfStockLineItemsInCart(cart) &&
    hasUnavailableLineItemsInCart(cart, basket.enableSlotDisplayV2);
  return isUndeliverable || shouldPrioritizeCheckoutWarning(basket, cart) ? { warningCart: cart } : undefined;
}

export function getCheckoutWarningText({ overrideWarning, warningCart: { warning } }: CheckoutWarningState) {
  return {
    heading: overrideWarning?.title ?? warning?.title ?? 'Unable to proceed with checkout',
    body:
      overrideWarning?.message ??
      warning?.message ??
      'This delivery is currently unavailable. Please try again later or remove the affected items.',
  };
}

/** A warning about the whole checkout names a delivery only when exactly one is to blame. */
export const shouldShowCheckoutWarningPill = (basket: Basket, { overrideWarning }: CheckoutWarningState) =>
  !overrideWarning ||
  (basket.checkoutStatus.allowCheckout === false && filledCartsOf(basket).filter(isRefused).length === 1);
