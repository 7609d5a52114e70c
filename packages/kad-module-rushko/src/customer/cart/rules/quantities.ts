import type { WeightRange } from 'kad-contracts/catalogue';
import type { LineItem } from 'kad-contracts/orders';
import type { Product } from '../../../shop/catalogue/product';
import { findExistingLineItem, getSelectedWeightRange } from '../lineItems';
import type { MaybeCart } from './carts';

type Lines = LineItem[] | null | undefined;

/** The quantity of the product in exactly this weight range. */
export function getExactQuantities(lines: Lines, product: { id: string }, range?: WeightRange | null): number {
  return findExistingLineItem([...(lines ?? [])].reverse(), product.id, range)?.quantity ?? 0;
}

/** The lines of a product and of its variants, in every weight range. */
function linesOf(product: Product, lines: Lines): LineItem[] {
  const ids = [product, ...(product.displayVariants ?? [])].map(({ id }) => id);
  return (lines ?? []).filter(({ productId }) => ids.includes(productId));
}

export const getAllQuantities = (product: Product, lines: Lines) =>
  linesOf(product, lines).reduce((sum, { quantity }) => sum + quantity, 0);

/** The line that comes of adding so many more of the product. */
export function getProductData(product: Product, increment: number, cart: MaybeCart, otherCart: MaybeCart) {
  const selectedWeightRange = product.selectedWeightRange ?? getSelectedWeightRange(product);
  const lines = [...(cart?.lineItems ?? []), ...(otherCart?.lineItems ?? [])];
  return {
    quantity: getExactQuantities(lines, product, selectedWeightRange) + increment,
    lineItemServiceOptionId: product.serviceOptionId,
    selectedWeightRange,
  };
}
