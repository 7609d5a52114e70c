/*
 * Pairs each facet with a reader of a product's values, used both to count and to match; an empty
 * array means no value.
 */
import type { Product } from '../product';

export const facets: { attributeId: string; name: string; valuesOf(product: Product): string[] }[] = [
  { attributeId: 'size', name: 'Size', valuesOf: ({ size }) => (size ? [size] : []) },
  { attributeId: 'dietary', name: 'Dietary', valuesOf: ({ dietary }) => dietary },
  {
    attributeId: 'vitality',
    name: 'Healthy Choice',
    valuesOf: (product) => (product.isVitalityProduct ? ['Yes'] : []),
  },
];
