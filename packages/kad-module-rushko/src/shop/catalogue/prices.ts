import type { WeightRange } from 'kad-contracts/catalogue';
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

/** Drops what is less than a cent. The rounding first removes floating-point noise: 19.99 × 100 is 1998.999… */
export function truncateToCents(rands: number): number {
  return Math.trunc(Number((rands * 100).toFixed(6)));
}

const priceOfGrams = (pricePerKg: number, grams: number) => truncateToCents((pricePerKg * grams) / 1000) / 100;

/** A weighed product is charged by its range's maximum. */
export function getWeightedPrice(price: number, range?: WeightRange | null): number {
  return range?.minimumValue && range.maximumValue ? priceOfGrams(price, range.maximumValue) : price;
}

/** The deal price of the given range, else of the product's first one. */
export function calculateWeightedPrice(product: Product, range?: WeightRange | null): number {
  const price = getBonusBuyPrice(product) ?? product.price;
  const grams = (range ?? product.variableWeightOptions?.[0])?.maximumValue;
  return grams ? priceOfGrams(price, grams) : price;
}

/** The first price of a new basket line. The server applies the deals of a product that is not weighed. */
export function determinePriceByUnitOfMeasure(product: Product, range?: WeightRange | null): number {
  return product.variableWeightOptions?.length ? calculateWeightedPrice(product, range) : product.price;
}

export const removeNonNumericChars = (text: string) => Number(text.replace(/\D/g, ''));

export const priceDigitsLength = (value: string | number) => String(value).replace(/\D/g, '').length;
