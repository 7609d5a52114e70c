import type { LineItem } from 'kad-contracts/orders';
import { createObservable, useObserved } from 'kad-engine/slices';
import { deliveryState, useDelivery } from '../../delivery';

export interface Wish {
  productId: string;
  quantity: number;
}

/** The newest wish for each product, from the press until the basket has answered it. */
const wishes = createObservable<Record<string, Wish | undefined>>({});

export const isNewest = (wish: Wish) => wishes.get()[wish.productId] === wish;

export const showWishes = (added: Wish[]) =>
  wishes.set({ ...wishes.get(), ...Object.fromEntries(added.map((wish) => [wish.productId, wish])) });

export const settleWishes = (settled: Wish[]) =>
  wishes.set({
    ...wishes.get(),
    ...Object.fromEntries(settled.filter(isNewest).map(({ productId }) => [productId, undefined])),
  });

const quantityIn = (lines: LineItem[], productId: string) =>
  lines.find((line) => line.productId === productId)?.quantity ?? 0;

export const getHeldQuantity = (productId: string) => quantityIn(deliveryState().cart.cartLineItems, productId);

export const getShownQuantity = (productId: string) => wishes.get()[productId]?.quantity ?? getHeldQuantity(productId);

/** What the basket holds of a product, or is about to. */
export function useShownQuantity(productId: string) {
  const wished = useObserved(wishes, (each) => each[productId]?.quantity);
  const inBasket = useDelivery(({ cart }) => quantityIn(cart.cartLineItems, productId));
  return wished ?? inBasket;
}
