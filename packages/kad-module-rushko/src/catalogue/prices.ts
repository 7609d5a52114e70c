import { BonusBuyDiscountTypeCodes } from './bonusBuy';
import type { Product } from './product';

/** What the product costs with its deal, in rands and not rounded; nothing for a kind of deal that the app doesn't know. */
export function getBonusBuyPrice(product: Product): number | undefined {
  const { bonusBuy, price, discountedPrice, isOnPromotion } = product;
  if (!bonusBuy) return (isOnPromotion && discountedPrice) || price;
  const value = bonusBuy.discountValue ?? 0;
  switch (bonusBuy.discountType?.code) {
    case BonusBuyDiscountTypeCodes.Percentage:
      return price - (price * value) / 100;
    case BonusBuyDiscountTypeCodes.Amount:
      return price - value;
    case BonusBuyDiscountTypeCodes.Fixed:
      return value;
    case BonusBuyDiscountTypeCodes.Other:
      return price;
    default:
      return undefined;
  }
}
