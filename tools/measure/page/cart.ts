import { useStoreState } from 'kad-engine';
import { createTestStore } from 'kad-engine/testing';
import { storeConfiguration } from '../../../packages/kad-module-rushko/src/store/configuration';

/** The app's own store with the delivery package's slices. */
export const store = createTestStore([storeConfiguration]);

export const productIds = Array.from({ length: 200 }, (_, place) => `product-${place}`);

const cartState = () => store.getState()['kad-module-rushko'].data.cartStoreState.data;
const cartActions = store.getActions()['kad-module-rushko'].data.cartStoreState;

cartActions.replaceSixtyMinCart({
  ...cartState().sixtyMinCart,
  lineItems: productIds.map((id) => ({ id, productId: id, quantity: 1, price: 3699, priceFactor: 100 })),
});

export const useLine = (id: string) =>
  useStoreState((state) =>
    state['kad-module-rushko'].data.cartStoreState.data.sixtyMinCart.lineItems.find((line) => line.productId === id),
  );

export function changeQuantity(id: string, change: number) {
  const cart = cartState().sixtyMinCart;
  const lineItems = cart.lineItems.map((line) =>
    line.productId === id ? { ...line, quantity: line.quantity + change } : line,
  );
  cartActions.replaceSixtyMinCart({ ...cart, lineItems });
}
