import type { ProductResponseItem, WeightRange } from 'kad-contracts/catalogue';

type Weighed = Pick<ProductResponseItem, 'variableWeightOptions'> | null | undefined;

/** A range of 0 to 0 stands for "not weighed". */
export function isProductVariableWeight(product: Weighed): boolean {
  return !!product?.variableWeightOptions?.some((range) => range.minimumValue || range.maximumValue);
}

export function hasMultipleWeightOptions(product: Weighed): boolean {
  return (product?.variableWeightOptions?.length ?? 0) > 1;
}

export function getSingleWeightOption(product: Weighed): WeightRange | undefined {
  return hasMultipleWeightOptions(product) ? undefined : product?.variableWeightOptions?.[0];
}

export function getSmallestWeightRange(ranges?: WeightRange[] | null): WeightRange | undefined {
  return [...(ranges ?? [])].sort((a, b) => a.minimumValue - b.minimumValue || a.maximumValue - b.maximumValue)[0];
}
