import { theme } from 'kad-ui-library';

/** The colour of a line's price. */
export function getPriceColor(isOnPromotion: boolean | undefined, hasProductDiscounts: boolean): string {
  if (isOnPromotion) return theme.colors.specialRed;
  return hasProductDiscounts ? theme.colors.kudoSavings : theme.colors.greyLight;
}
