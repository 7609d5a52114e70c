import type { Order } from 'kad-contracts/orders';
import { getReorderWeightRange } from '../../../customer/orders/rules/reorder';
import type { Product } from '../../../shop/catalogue/product';

/** Selects the weight range in which the first of these orders held the product. */
export function withOrderedWeight(product: Product, orders: Order[]): Product {
  const options = product.variableWeightOptions;
  if (!options?.length) return product;
  const ordered = orders
    .map(({ orderItems }) => orderItems?.find(({ productId }) => productId === product.id)?.selectedWeightRange)
    .find(Boolean);
  return ordered ? { ...product, selectedWeightRange: getReorderWeightRange(options, ordered) } : product;
}
