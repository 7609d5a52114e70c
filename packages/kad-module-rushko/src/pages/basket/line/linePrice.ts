import type { LineItem, TriggeredDiscount } from 'kad-contracts/orders';
import { isLineItemFree } from '../../../customer/cart/totals';
import { BonusBuyDiscountTypeCodes } from '../../../shop/catalogue/bonusBuy';
import type { Product } from '../../../shop/catalogue/product';

/** In cents, without what was earned by spending a certain amount. */
export const getProductSavings = (discounts?: TriggeredDiscount[] | null) =>
  (discounts ?? [])
    .filter(({ basketSpend, categorySpend, qualifyingSpend }) => !basketSpend && !categorySpend && !qualifyingSpend)
    .reduce((sum, { discountAmount }) => sum + discountAmount, 0);

export const isBundleDiscount = ({ discountType }: TriggeredDiscount) =>
  discountType === BonusBuyDiscountTypeCodes.Other;

/** The lines of a bundle have no price of their own: the row above them gives that of all. */
export const hasBundledDiscountTriggered = ({ triggeredDiscounts }: LineItem) =>
  !!triggeredDiscounts?.some((discount) => !discount.basketSpend && isBundleDiscount(discount));

export function getItemPrice(line: LineItem, product?: Pick<Product, 'currencySymbol'>): string {
  if (isLineItemFree(line)) return 'FREE';
  if (!line.isStockAvailable) return '';
  const gross = line.price * line.quantity;
  const savings = getProductSavings(line.triggeredDiscounts);
  const net = gross > savings ? gross - savings : gross;
  return `${product?.currencySymbol || 'R'}${(net / line.priceFactor).toFixed(2)}`;
}
