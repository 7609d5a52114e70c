import type { DeliveryCart } from 'kad-contracts/orders';
import type { serviceOptionId } from '../../../serviceOptions';
import type { DeliveryState } from '../../../store';

export const selectOrderCarts = ({ orderCart }: DeliveryState) => orderCart.carts;

export const selectOrderCartByServiceOptionId =
  (option?: serviceOptionId) =>
  ({ orderCart }: DeliveryState): DeliveryCart | null =>
    orderCart.carts.find((cart) => cart.serviceOptionId === option) ?? null;

/** The lines of all carts of the order that is being changed. */
export const selectOrderLineItems = ({ orderCart }: DeliveryState) => orderCart.cartLineItems;

/** Cents to pay or, below 0, to get back. */
export const selectOrderBasketRollingDifference = ({ orderCart }: DeliveryState) =>
  Object.values(orderCart.rollingDifferences).reduce((sum, cents) => sum + cents, 0);
