/*
 * Picks the carts that go to checkout and turns them into the entries of a pre-order and then of
 * an order. getCartInfo and getTipTotal both go through getCheckoutCarts, so the tip total covers
 * exactly the carts that are listed. The slot check and the contents key work on carts handed to
 * them and don't look at the checkout option.
 */
import type { OrderCartInfo, PreOrderCartInfo, PreOrderResult } from 'kad-contracts/checkout';
import type { DeliveryCart } from 'kad-contracts/orders';
import { serviceOptionId } from '../../../serviceOptions';
import type { Tip } from '../../orders/rules/tips';
import { getKeyFromWeightRange, lineItemsWithQuantity } from '../lineItems';
import { type CartPair, cartHasItems, cartsToArray } from './carts';

export interface CheckoutCarts extends CartPair {
  checkoutServiceOption?: serviceOptionId;
}

export type Tips = Partial<Record<serviceOptionId, Tip>>;

/**
 * Without a checkout option no cart matches, so the list is empty and the tip total is 0.
 */
const isCheckedOut = (option: serviceOptionId, checkoutOption?: serviceOptionId) =>
  checkoutOption === option || checkoutOption === serviceOptionId.AllDeliveries;

/** The carts that the order will hold, the 60-minute one first. */
export const getCheckoutCarts = ({ sixtyMinCart, oneDayCart, checkoutServiceOption }: CheckoutCarts) =>
  cartsToArray(sixtyMinCart, oneDayCart).filter(
    (cart) => cart.id && cartHasItems(cart) && isCheckedOut(cart.serviceOptionId, checkoutServiceOption),
  );

/**
 * Tips are looked up by the cart's delivery, and a missing one counts as 0, which keeps the sum a
 * number.
 */
export const getCartInfo = (basket: CheckoutCarts, tips: Tips): PreOrderCartInfo[] =>
  getCheckoutCarts(basket).map((cart) => ({
    cart,
    cartId: cart.id,
    driverTipAmount: tips[cart.serviceOptionId]?.amount ?? 0,
  }));

/** A delivery that has left the checkout takes its tip along. */
export const getTipTotal = (basket: CheckoutCarts, tips: Tips) =>
  getCartInfo(basket, tips).reduce((total, { driverTipAmount }) => total + driverTipAmount, 0);

export const toOrderForm = ({ cart, cartId, driverTipAmount }: PreOrderCartInfo): OrderCartInfo => ({
  deliveryInstructions: cart.deliveryInstructions ?? undefined,
  cartId,
  deliverySlot: cart.deliverySlot
    ? {
        immediateDeliverySelected: cart.deliverySlot.immediateDeliverySelected,
        deliverySlot: cart.deliverySlot.selectedSlot,
      }
    : undefined,
  driverTipAmount,
});

/** A cart that the answer has no list for is not held against it. */
export const hasInvalidCartSlots = (slotLists: PreOrderResult['deliverySlots'], carts: DeliveryCart[]) =>
  carts.some(({ id }) => slotLists?.[id] && !slotLists[id].slots?.length);

/** Equal for carts that would make the same order. */
export function contentsOf({ id, lineItems }: DeliveryCart): string {
  // The price is part of the key, so a changed price gives another key even when products and
  // quantities stay the same.
  const lines = lineItemsWithQuantity(lineItems ?? []).map(
    ({ productId, quantity, price, selectedWeightRange: range }) =>
      [productId, quantity, price, range && getKeyFromWeightRange(range)].join(),
  );
  // Sorting makes the order of the lines irrelevant, while the cart's id stays in front: lines p2
  // (1 at 500) and p1 (2 at 300) in cart c1 give "c1;p1,2,300,;p2,1,500,".
  return [id, ...lines.sort()].join(';');
}
