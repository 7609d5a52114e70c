import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { serviceOptionId } from '../../../serviceOptions';
import type { Product } from '../../../shop/catalogue/product';
import { deliveryState } from '../../../store';
import { confirmMove } from '../messages/movement';
import { showItemLimitToast } from '../messages/toasts';
import { findLineElsewhere, withoutLineElsewhere } from '../rules/carts';
import { getFullCartOf, isCartLimitExceeded } from '../rules/limits';
import { getLocalCarts } from '../sync/localCarts';

interface Circumstances {
  isIncrease?: boolean;
  allowExceedingCartLimit?: boolean;
  /** In the Basket a move to the other cart is a question; elsewhere it is only announced. */
  isBasket?: boolean;
}

/** Whether the line may be written. The customer is told of a full cart, and of a move to the other one. */
export function approveLineChange(
  lineItem: LineItem,
  product: Product,
  circumstances: Circumstances,
): boolean | Promise<boolean> {
  const { isIncrease, allowExceedingCartLimit, isBasket } = circumstances;
  const carts = getLocalCarts();
  const target = carts.find((cart) => cart.serviceOptionId === lineItem.serviceOptionId);
  if (
    isIncrease &&
    !allowExceedingCartLimit &&
    target &&
    isCartLimitExceeded(target, lineItem, lineItem.quantity, product)
  ) {
    showItemLimitToast(target);
    return false;
  }

  const previousLineItem = findLineElsewhere(carts, lineItem);
  if (!previousLineItem || lineItem.quantity === 0) return true;
  const lineIn = (option: serviceOptionId) => (lineItem.serviceOptionId === option ? lineItem : undefined);
  return confirmMove({
    previousLineItem,
    newSixtyMinCartLineItem: lineIn(serviceOptionId.SixtyMinute),
    newOneDayCartLineItem: lineIn(serviceOptionId.OneDay),
    isBasket,
    product,
  });
}

/** The carts, ready to take the line; null when the change must not go ahead. */
export async function getAndConsolidateCarts(
  lineItem: LineItem,
  product: Product,
  isIncrease = false,
  allowExceedingCartLimit = false,
  isBasket = false,
): Promise<DeliveryCart[] | null> {
  const isApproved = await approveLineChange(lineItem, product, { isIncrease, allowExceedingCartLimit, isBasket });
  return isApproved ? withoutLineElsewhere(getLocalCarts(), lineItem) : null;
}

/** Whether the product's cart is too full for the quantity that it would reach; a toast says so. */
export function hasServiceOptionLimitExceeded(product: Product | null | undefined, quantity: number): boolean {
  const fullCart = getFullCartOf(product, quantity, deliveryState().cart);
  if (fullCart) showItemLimitToast(fullCart);
  return !!fullCart;
}
