import type { Order } from 'kad-contracts/orders';
import type { Product } from '../../catalogue/product';
import { getReorderWeightRange } from '../../orders/rules/reorder';

/** A weighed product in the range of the first of these orders that names one. */
export function withOrderedWeight(product: Product, orders: Order[]): Product {
  const options = product.variableWeightOptions;
  if (!options?.length) return product;
  const ordered = orders
    .map(({ orderItems }) => orderItems?.find(({ productId }) => productId === product.id)?.selectedWeightRange)
    .find(Boolean);
  return ordered ? { ...product, selectedWeightRange: getReorderWeightRange(options, ordered) } : product;
}
