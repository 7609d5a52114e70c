import type { WeightRange } from 'kad-contracts/catalogue';
import type { Order } from 'kad-contracts/orders';
import type { Product } from '../../../shop/catalogue/product';

/** The same range if it is still offered, else the first that starts above it, else the nearest below. */
export function getReorderWeightRange(options: WeightRange[], wanted: WeightRange): WeightRange | undefined {
  const same = options.find(
    ({ minimumValue, maximumValue }) => minimumValue === wanted.minimumValue && maximumValue === wanted.maximumValue,
  );
  if (same) return same;

  const gapOf = (option?: WeightRange) => (option ? wanted.minimumValue - option.minimumValue : 0);
  let nearest: WeightRange | undefined;
  for (const option of options) {
    if (gapOf(option) < 0) return option;
    if (gapOf(nearest) === 0 || gapOf(option) < gapOf(nearest)) nearest = option;
  }
  return nearest;
}

/** An order as basket lines, one for each product and weight. Items whose product is not given are left out. */
export function autosetOrderProductsSelectedWeight(order: Order | null | undefined, products: Product[]) {
  const productsById = new Map(products.map((product) => [product.id, product]));
  const lines = new Map<string, { product: Product; quantity: number }>();

  for (const { productId, selectedWeightRange: range, quantity } of order?.orderItems ?? []) {
    const product = productsById.get(productId ?? '');
    if (!product) continue;
    const key = range ? `${product.id}_${range.minimumValue}-${range.maximumValue}` : product.id;
    const options = product.variableWeightOptions;
    const weight = range && options ? { selectedWeightRange: getReorderWeightRange(options, range) } : {};
    lines.set(key, { product: { ...product, ...weight }, quantity: (lines.get(key)?.quantity ?? 0) + (quantity ?? 1) });
  }
  return [...lines.values()];
}
