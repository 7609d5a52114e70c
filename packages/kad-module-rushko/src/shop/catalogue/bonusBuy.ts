import type { BonusBuy, ProductResponseItem } from 'kad-contracts/catalogue';
import { dayShortMonthYear } from 'kad-engine/time';

/** What a deal does to the price. "other" is described in words only. */
export const BonusBuyDiscountTypeCodes = {
  Other: 'other',
  Percentage: 'percentage',
  Fixed: 'fixed_discount',
  Amount: 'amount',
} as const;
export type BonusBuyDiscountTypeCodes = (typeof BonusBuyDiscountTypeCodes)[keyof typeof BonusBuyDiscountTypeCodes];

export const BonusBuyMemberTypeCodes = {
  All: 'all',
  KudoSavings: 'fox_members',
  /** A personal offer. */
  Particular: 'particular_members',
  NonMembers: 'non_members',
} as const;
export type BonusBuyMemberTypeCodes = (typeof BonusBuyMemberTypeCodes)[keyof typeof BonusBuyMemberTypeCodes];

export const BonusBuyOfferTypeCodes = {
  ForYou: 'for_you',
  Targeted: 'targeted_offers',
  NonMembers: 'non_members',
} as const;
export type BonusBuyOfferTypeCodes = (typeof BonusBuyOfferTypeCodes)[keyof typeof BonusBuyOfferTypeCodes];

export const BonusBuyChannelIndicator = {
  InStoreOnly: 'Store Only',
  OnlineOnly: 'Online Only',
  InStoreAndOnline: 'Store and Online',
} as const;

export const isPersonalOffer = (deal?: BonusBuy) => deal?.memberType?.code === BonusBuyMemberTypeCodes.Particular;

/** A deal that is described in words, such as "Buy 2 for R50". It has a page of its own. */
export const isWordedDeal = (deal?: BonusBuy) => deal?.discountType?.code === BonusBuyDiscountTypeCodes.Other;

const codesThatLowerThePrice: (string | undefined)[] = [
  BonusBuyDiscountTypeCodes.Percentage,
  BonusBuyDiscountTypeCodes.Amount,
  BonusBuyDiscountTypeCodes.Fixed,
];

export const shouldShowOldPrice = (deal?: BonusBuy) => codesThatLowerThePrice.includes(deal?.discountType?.code);

/** A deal wins over a plain promotion. */
export function getDealFlags(
  product: Pick<ProductResponseItem, 'bonusBuyIds' | 'isOnPromotion'> & { bonusBuy?: BonusBuy },
) {
  const hasBonusBuy = !!product.bonusBuy && !!product.bonusBuyIds?.length;
  return {
    hasBonusBuy,
    isOnPromotion: !hasBonusBuy && !!product.isOnPromotion,
    hasKudoSavingsPrice: hasBonusBuy && shouldShowOldPrice(product.bonusBuy),
    isParticularMember: isPersonalOffer(product.bonusBuy),
  };
}

/** A personal offer ends when the customer's offers do, whatever the deal itself says. */
export function formatBonusBuyValidUntilDate(bonusBuy?: BonusBuy, personalEndDate?: string): string {
  const endDate = isPersonalOffer(bonusBuy) ? personalEndDate : bonusBuy?.endDate;
  return endDate ? dayShortMonthYear(endDate) : '';
}
