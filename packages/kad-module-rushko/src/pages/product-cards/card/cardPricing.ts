/*
 * Turns a product into the price fields that a card displays. Missing or non-finite prices are
 * replaced first, then the standard and deal prices are both adjusted to the same weight range.
 */
import type { ProductPrice } from 'kad-ui-library';
import { getDealFlags, shouldShowOldPrice } from '../../../shop/catalogue/bonusBuy';
import { getBonusBuyPrice, getWeightedPrice } from '../../../shop/catalogue/prices';
import type { Product } from '../../../shop/catalogue/product';
import { getPromotionColor } from '../../../shop/catalogue/promotionColor';

/** The prices that both card bodies show. Those of a weighed product are of its first range. */
export function getProductCardPricing(product: Product): ProductPrice {
  const { hasBonusBuy, isOnPromotion, hasKudoSavingsPrice } = getDealFlags(product);
  const currencySymbol = product.currencySymbol ?? '';
  // Undefined when the options are null, missing or empty, and then there is no label per kilogram
  // either.
  const range = product.variableWeightOptions?.[0];
  const price = getFiniteNumber(product.price);
  // Without a usable deal price the normal one stands in, so the card never shows NaN.
  const dealPrice = getFiniteNumber(getBonusBuyPrice(product), price);
  return {
    currencySymbol,
    standardPrice: getWeightedPrice(price, range),
    savingsAndPromotionalPrice: hasBonusBuy || isOnPromotion ? getWeightedPrice(dealPrice, range) : undefined,
    savingsAndPromotionalColor: getPromotionColor(isOnPromotion, hasKudoSavingsPrice),
    showStandardPrice: shouldShowOldPrice(product.bonusBuy),
    weightedPriceLabel: range && `${currencySymbol}${price.toFixed(2)} p/kg`,
  };
}

/**
 * Number.isFinite also turns down NaN, the infinities and null, on which toFixed would fail or
 * print nonsense.
 */
function getFiniteNumber(value: number | undefined, fallback = 0) {
  return value !== undefined && Number.isFinite(value) ? value : fallback;
}
