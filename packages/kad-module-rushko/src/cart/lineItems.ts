/*
 * Compares, filters and counts the lines of a cart. A line is known by its product and weight
 * range, not by its `id`, and a line with quantity 0 may still be in the list, so callers must not
 * take the number of lines for the number of items.
 */
import type { Product, WeightRange } from '../catalogue/product';
import type { DeliveryCart, LineItem } from './records';

type Range = WeightRange | null | undefined;

/** Two lines are the same line when product and weight range agree. */
export function isLineItemMatching(productId: string, otherId: string, range: Range, otherRange: Range): boolean {
  // A range of null and one of undefined both compare as undefined, so they match each other, but
  // neither matches 500 to 1000 grams.
  return (
    productId === otherId &&
    range?.minimumValue === otherRange?.minimumValue &&
    range?.maximumValue === otherRange?.maximumValue
  );
}

export function isSameLine(line: LineItem, other: LineItem): boolean {
  return isLineItemMatching(line.productId, other.productId, line.selectedWeightRange, other.selectedWeightRange);
}

export function lineItemsWithQuantity(lines: LineItem[]): LineItem[] {
  return lines.filter(({ quantity }) => quantity > 0);
}

/** How many items the cart holds. */
export function getBasketSize(cart?: DeliveryCart | null): number {
  return cart?.lineItems?.reduce((size, { quantity }) => size + quantity, 0) ?? 0;
}

export function getProductNames(cart?: DeliveryCart | null, products?: Product[]): string[] {
  const names = new Map(products?.map(({ id, name }) => [id, name]));
  // A product without a known name is left out; one that stands on two lines is named twice.
  return cart?.lineItems?.flatMap(({ productId }) => names.get(productId) || []) ?? [];
}

/** Whether the basket makes two deliveries. */
export function checkForMultipleCartsCreated(sixtyMinCart?: DeliveryCart | null, oneDayCart?: DeliveryCart | null) {
  // A missing cart, an empty one and one whose lines all have quantity 0 each make this false.
  return [sixtyMinCart, oneDayCart].every((cart) => cart?.lineItems?.some(({ quantity }) => quantity));
}
