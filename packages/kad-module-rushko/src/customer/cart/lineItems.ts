import type { WeightRange } from 'kad-contracts/catalogue';
import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import type { Product } from '../../shop/catalogue/product';

type Range = WeightRange | null | undefined;

/** Two lines are the same line when product and weight range agree. */
export function isLineItemMatching(productId: string, otherId: string, range: Range, otherRange: Range): boolean {
  return (
    productId === otherId &&
    range?.minimumValue === otherRange?.minimumValue &&
    range?.maximumValue === otherRange?.maximumValue
  );
}

export function isSameLine(line: LineItem, other: LineItem): boolean {
  return isLineItemMatching(line.productId, other.productId, line.selectedWeightRange, other.selectedWeightRange);
}

/** Without a weight range it finds only a line that has none. */
export function findExistingLineItem(lines: LineItem[] | null | undefined, productId: string, range?: Range) {
  return lines?.find((line) => isLineItemMatching(line.productId, productId, line.selectedWeightRange, range));
}

export const getKeyFromWeightRange = ({ minimumValue, maximumValue }: WeightRange) => `${minimumValue}-${maximumValue}`;

export const getSelectedWeightRange = (product: Product) => product.variableWeightOptions?.[0];

export function getCartLineItemDisplayName(product?: Pick<Product, 'name'> | null, range?: Range): string {
  if (!product) return '';
  return range ? `${product.name} ${range.minimumValue}g - ${range.maximumValue}g` : product.name;
}

/** The line as the server is told to take it out. */
export const asRemoved = (line: LineItem): LineItem => ({ ...line, quantity: 0 });

export function lineItemsWithQuantity(lines: LineItem[]): LineItem[] {
  return lines.filter(({ quantity }) => quantity > 0);
}

/** How many items the cart holds. */
export function getBasketSize(cart?: DeliveryCart | null): number {
  return cart?.lineItems?.reduce((size, { quantity }) => size + quantity, 0) ?? 0;
}

export function getProductNames(cart?: DeliveryCart | null, products?: Product[]): string[] {
  const names = new Map(products?.map(({ id, name }) => [id, name]));
  return cart?.lineItems?.flatMap(({ productId }) => names.get(productId) || []) ?? [];
}

/** Whether the basket makes two deliveries. */
export function checkForMultipleCartsCreated(sixtyMinCart?: DeliveryCart | null, oneDayCart?: DeliveryCart | null) {
  return [sixtyMinCart, oneDayCart].every((cart) => cart?.lineItems?.some(({ quantity }) => quantity));
}
