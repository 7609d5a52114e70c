import type { BonusBuyChannelIndicator } from '../constants/catalogue';
import { dayShortMonthYear } from '../time/dateTexts';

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

/** A deal. Products name theirs by id. */
export interface BonusBuy {
  id: string;
  name?: string;
  shortDescription?: string;
  longDescription?: string;
  discountType?: { code: BonusBuyDiscountTypeCodes };
  /** The percentage, the rands off or the fixed price in rands, by `discountType`. */
  discountValue?: number;
  memberType?: { code: BonusBuyMemberTypeCodes };
  offerType?: { code: BonusBuyOfferTypeCodes };
  channelIndicator?: BonusBuyChannelIndicator;
  storeIds?: string[];
  productOfferImageId?: string;
  endDate?: string;
}

/** A personal offer ends when the customer's offers do, whatever the deal itself says. */
export function formatBonusBuyValidUntilDate(bonusBuy?: BonusBuy, personalEndDate?: string): string {
  const isPersonal = bonusBuy?.memberType?.code === BonusBuyMemberTypeCodes.Particular;
  const endDate = isPersonal ? personalEndDate : bonusBuy?.endDate;
  return endDate ? dayShortMonthYear(endDate) : '';
}
