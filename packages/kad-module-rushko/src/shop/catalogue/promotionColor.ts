import { theme } from 'kad-ui-library';
import { BonusBuyMemberTypeCodes } from './bonusBuy';
import type { Product } from './product';

/** Colour of prices and deal texts: the loyalty programme's before the promotion's, neither for what is out of stock. */
export function determinePromotionDisplayColor(product: Product, fallback: string): string {
  if (product.isStockAvailable === false) return fallback;
  const member = product.bonusBuy?.memberType?.code;
  if (member === BonusBuyMemberTypeCodes.KudoSavings || member === BonusBuyMemberTypeCodes.Particular) {
    return theme.colors.kudoSavings;
  }
  return product.isOnPromotion ? theme.colors.specialRed : fallback;
}

/** Undefined means the caller's normal price colour. */
export function getPromotionColor(isOnPromotion?: boolean, hasKudoSavingsPrice?: boolean): string | undefined {
  if (isOnPromotion) return theme.colors.specialRed;
  return hasKudoSavingsPrice ? theme.colors.kudoSavings : undefined;
}
