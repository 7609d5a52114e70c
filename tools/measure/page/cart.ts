import { deliveryActions, deliveryState, useDelivery } from '../../../packages/kad-module-rushko/src/store';
import { createDeliveryStore } from '../../../packages/kad-module-rushko/src/testing';

/** The app's own store with the delivery package's slices. */
export const store = createDeliveryStore();

export const productIds = Array.from({ length: 200 }, (_, place) => `product-${place}`);

const cartState = () => deliveryState().cart;
const cartActions = deliveryActions().cart;

cartActions.replaceSixtyMinCart({
  ...cartState().sixtyMinCart,
  lineItems: productIds.map((id) => ({ id, productId: id, quantity: 1, price: 3699, priceFactor: 100 })),
});

export const useLine = (id: string) =>
  useDelivery(({ cart }) => cart.sixtyMinCart.lineItems?.find((line) => line.productId === id));

export function changeQuantity(id: string, change: number) {
  const cart = cartState().sixtyMinCart;
  const lineItems = (cart.lineItems ?? []).map((line) =>
    line.productId === id ? { ...line, quantity: line.quantity + change } : line,
  );
  cartActions.replaceSixtyMinCart({ ...cart, lineItems });
}
