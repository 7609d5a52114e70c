/*
 * Tells whether two open carts can become one, and moves the lines of the first into the second;
 * position alone says which cart gives and which receives.
 */
import { termsOf } from '../capacity/terms';
import type { Shop } from '../core/shop';
import { type Cart, isOpen, replaceLines } from './cart';
import { addLine, storeIdFor } from './lines';

/** Two deliveries become one when the van can bring all that the bike would have. */
export function canBeMerged(shop: Shop, carts: Cart[]): boolean {
  const [bike, van] = carts;
  if (!bike || !van || !carts.every((cart) => isOpen(cart) && cart.lineItems.length)) return false;
  return (
    carts.every(({ serviceOptionId }) => termsOf(shop, serviceOptionId).canBeMerged) &&
    !termsOf(shop, van.serviceOptionId).isFull &&
    bike.lineItems.every((line) => storeIdFor(van, line))
  );
}

export function merge(shop: Shop, [bike, van]: Cart[]) {
  if (!bike || !van) return;
  // A line that both carts hold gets the sum of the two quantities, without a stock check.
  for (const line of bike.lineItems) addLine(shop, van, line);
  replaceLines(shop, bike, []);
}
