import type { LineItem } from 'kad-contracts/orders';
import { useSyncExternalStore } from 'react';
import { deliveryState, useDelivery } from '../../delivery';

export interface Wish {
  productId: string;
  quantity: number;
}

/** The newest wish for each product, from the press until the basket has answered it. */
const wishes = new Map<string, Wish>();
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function notify() {
  for (const listener of listeners) listener();
}

export const isNewest = (wish: Wish) => wishes.get(wish.productId) === wish;

export function showWishes(added: Wish[]) {
  for (const wish of added) wishes.set(wish.productId, wish);
  notify();
}

export function settleWishes(settled: Wish[]) {
  for (const { productId } of settled.filter(isNewest)) wishes.delete(productId);
  notify();
}

const quantityIn = (lines: LineItem[], productId: string) =>
  lines.find((line) => line.productId === productId)?.quantity ?? 0;

export const getHeldQuantity = (productId: string) => quantityIn(deliveryState().cart.cartLineItems, productId);

export const getShownQuantity = (productId: string) => wishes.get(productId)?.quantity ?? getHeldQuantity(productId);

/** What the basket holds of a product, or is about to. */
export function useShownQuantity(productId: string) {
  const wished = useSyncExternalStore(subscribe, () => wishes.get(productId)?.quantity);
  const inBasket = useDelivery(({ cart }) => quantityIn(cart.cartLineItems, productId));
  return wished ?? inBasket;
}
