import type { Deal } from './product';

const deal = (
  id: string,
  shortDescription: string,
  code: Deal['discountType']['code'],
  discountValue: number,
  forWhom: Deal['memberType']['code'] = 'all',
): Deal => ({
  id,
  name: shortDescription,
  shortDescription,
  longDescription: `${shortDescription}. While stocks last.`,
  discountType: { code },
  discountValue,
  memberType: { code: forWhom },
  offerType: { code: forWhom === 'particular_members' ? 'for_you' : 'targeted_offers' },
  channelIndicator: 'Store and Online',
});

/** By the name under which the assortment refers to them. The value of an "other" deal is the price of two. */
export const deals = new Map<string, Deal>([
  ['tenth', deal('d0000000000000000000000a', 'Save 10%', 'percentage', 10)],
  ['amount', deal('d0000000000000000000000b', 'Save R5 with your card', 'amount', 5, 'fox_members')],
  ['fixed', deal('d0000000000000000000000c', 'Now R34.99 with your card', 'fixed_discount', 34.99, 'fox_members')],
  ['pair', deal('d0000000000000000000000d', 'Buy 2 for R50', 'other', 50)],
  ['berries', deal('d0000000000000000000000e', 'Buy 2 for R60', 'other', 60, 'fox_members')],
  ['foryou', deal('d0000000000000000000000f', 'Save 20%, just for you', 'percentage', 20, 'particular_members')],
]);
