/*
 * Words the saving of a deal twice, for the eye and for a screen reader. Both functions choose by
 * the same discount codes, so a new kind of deal needs a case in each.
 */
import type { BonusBuy } from 'kad-contracts/catalogue';
import { formatAccessiblePrice, formatAccessibleRandValueText, getFormattedAmount } from 'kad-engine/text';
import { BonusBuyDiscountTypeCodes } from './bonusBuy';

/** The badge's text. Without a deal it is a plain promotion's; a kind of deal that the app doesn't know has none. */
export function getBonusBuyHeading(deal: BonusBuy | undefined, price: number): string | undefined {
  if (!deal) return 'SAVE';
  const value = deal.discountValue ?? 0;
  switch (deal.discountType?.code) {
    case BonusBuyDiscountTypeCodes.Percentage:
      return `SAVE ${value}%`;
    case BonusBuyDiscountTypeCodes.Amount:
      return `SAVE ${getFormattedAmount(value)}`;
    // Here the value is the new price, not the reduction: a price of 50 and a value of 35 save 15.
    case BonusBuyDiscountTypeCodes.Fixed:
      return `SAVE ${getFormattedAmount(price - value)}`;
    case BonusBuyDiscountTypeCodes.Other:
      return wordsOf(deal).toUpperCase();
    default:
      return undefined;
  }
}

export function getBonusBuyAccessibleHeading(deal: BonusBuy | undefined, price: number): string | undefined {
  if (!deal) return 'Save';
  const value = deal.discountValue ?? 0;
  switch (deal.discountType?.code) {
    case BonusBuyDiscountTypeCodes.Percentage:
      return `Save ${value} percent`;
    case BonusBuyDiscountTypeCodes.Amount:
      return `Save ${formatAccessiblePrice(value)}`;
    case BonusBuyDiscountTypeCodes.Fixed:
      return `Save ${formatAccessiblePrice(price - value)}`;
    case BonusBuyDiscountTypeCodes.Other: {
      const words = wordsOf(deal);
      // Lower case comes last, so that the rand values reach the formatter in their own case. The
      // first letter is set apart to stay a capital.
      return words.charAt(0).toUpperCase() + formatAccessibleRandValueText(words.slice(1)).toLowerCase();
    }
    default:
      return undefined;
  }
}

/**
 * An empty description falls through to the name, as a missing one does.
 */
const wordsOf = ({ shortDescription, name }: BonusBuy) => shortDescription || name || 'Save';
