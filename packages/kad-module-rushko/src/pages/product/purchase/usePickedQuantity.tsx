import { showToast, ToastyType } from 'kad-engine';
import { useState } from 'react';
import { getItemLimitText } from '../../../customer/cart/messages/toasts';
import { getCartByServiceOption } from '../../../customer/cart/rules/carts';
import { isMaxBasketSizeExceeded, isProductLimitExceeded } from '../../../customer/cart/rules/limits';
import { selectQuantityLimitExceeded } from '../../../customer/cart/selectors';
import { selectOrderCartByServiceOptionId } from '../../../customer/orders/amendment/selectors';
import { serviceOptionId } from '../../../serviceOptions';
import { validateServiceOptionLimits } from '../../../shop/catalogue/limits';
import type { Product } from '../../../shop/catalogue/product';
import { type DeliveryState, deliveryState, useDelivery } from '../../../store';
import { BasketLimitIcon } from '../icons';

interface Options {
  isAmendOrder: boolean;
  /** A product that is bought in place of another may overfill the basket. */
  mayOverfill: boolean;
}

/** The quantity on the product page. It starts anew from the basket's only when that one changes. */
export function usePickedQuantity(product: Product, basketQuantity: number, { isAmendOrder, mayOverfill }: Options) {
  const untouched = { basketQuantity, quantity: basketQuantity || 1, isChanged: false };
  const [pick, setPick] = useState(untouched);
  if (pick.basketQuantity !== basketQuantity) setPick(untouched);
  const { quantity } = pick;

  function cartOf(state: DeliveryState) {
    const option = product.serviceOptionId ?? serviceOptionId.SixtyMinute;
    if (isAmendOrder) return selectOrderCartByServiceOptionId(option)(state);
    return getCartByServiceOption(option, state.cart.sixtyMinCart, state.cart.oneDayCart);
  }

  /** One more than this would not fit into the cart, and would not move the product to the other one either. */
  const fillsCart = (state: DeliveryState, wanted: number) =>
    isMaxBasketSizeExceeded(wanted + 1 - basketQuantity, cartOf(state)) &&
    !validateServiceOptionLimits(product, wanted + 1);
  // The look ahead begins with the first press, whose toast says why plus is disabled from then on.
  const isCartFull = useDelivery((state) =>
    pick.isChanged || isAmendOrder
      ? fillsCart(state, quantity)
      : selectQuantityLimitExceeded(state, product, Math.min(basketQuantity, 1)),
  );

  function change(step: number) {
    setPick({ basketQuantity, quantity: quantity + step, isChanged: true });
    if ((mayOverfill && step > 0) || !fillsCart(deliveryState(), quantity + step)) return;
    showToast({
      message: getItemLimitText(cartOf(deliveryState())),
      type: ToastyType.Error,
      hasDismissButton: true,
      customIcon: step > 0 ? <BasketLimitIcon hasBackgroundColor={!isAmendOrder} /> : undefined,
    });
  }

  return {
    quantity,
    canIncrease: (mayOverfill || !isCartFull) && !isProductLimitExceeded(product.productServiceOptions, quantity + 1),
    increase: () => change(1),
    decrease: () => change(-1),
  };
}
