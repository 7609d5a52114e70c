import type { ProductResponseItem } from 'kad-contracts/catalogue';
import type { ToastyConfig } from 'kad-engine';
import { ToastyType } from 'kad-engine';
import { serviceOptionId } from '../../serviceOptions';

export const ProductLimitMessageType = {
  MaxQuantityReached: 'Max quantity reached',
  LimitedStockAvailable: 'Limited stock available',
} as const;

export const ProductLimitReachedToasty: ToastyConfig = {
  message: ProductLimitMessageType.MaxQuantityReached,
  type: ToastyType.Error,
  hasDismissButton: true,
};

type Deliverable = Pick<ProductResponseItem, 'productServiceOptions' | 'serviceOptionId' | 'primaryServiceOptionId'>;

const { SixtyMinute, OneDay } = serviceOptionId;

const findOption = (product: Deliverable, option: string) =>
  product.productServiceOptions?.find((offered) => offered.serviceOptionId === option);

/** Whether this many are too many for a 60-minute delivery and can go by one-day delivery instead. */
export function validateServiceOptionLimits(product: Deliverable, count: number): boolean {
  const limit = findOption(product, SixtyMinute)?.maxItemThreshold ?? 0;
  return limit > 0 && count > limit && !!findOption(product, OneDay);
}

export function hasServiceOption(product: Deliverable, option: string): boolean {
  const prefersTheOther =
    (option === SixtyMinute && product.primaryServiceOptionId === OneDay) ||
    (option === OneDay && product.primaryServiceOptionId === SixtyMinute);
  return !!findOption(product, option) && !(product.serviceOptionId === option && prefersTheOther);
}
