import type { BonusBuy } from 'kad-contracts/catalogue';
import type { Shop } from '../core/shop';
import type { Stored } from '../core/stored';
import { onStoreClock, storeTime } from '../core/storeTime';
import type { Customer } from '../customer/customer';
import type { Product } from './product';

export type Deal = Stored<BonusBuy, 'discountType' | 'discountValue' | 'memberType'>;

type MemberType = Deal['memberType']['code'];

const OFFER_TYPES = {
  all: 'targeted_offers',
  fox_members: 'targeted_offers',
  particular_members: 'for_you',
  non_members: 'non_members',
} as const;

const deal = (
  serial: string,
  shortDescription: string,
  code: Deal['discountType']['code'],
  discountValue: number,
  forWhom: MemberType = 'all',
): Deal => ({
  id: `d${serial.padStart(23, '0')}`,
  name: shortDescription,
  shortDescription,
  longDescription: `${shortDescription}. While stocks last.`,
  discountType: { code },
  discountValue,
  memberType: { code: forWhom },
  offerType: { code: OFFER_TYPES[forWhom] },
  channelIndicator: 'Store and Online',
});

export const PERSONAL_OFFER_IMAGE_ID = 'offer-treat-yourself';

/** By the name under which the assortment refers to them. The value of an "other" deal is the price of two. */
const productDeals = new Map<string, Deal>([
  ['tenth', deal('a', 'Save 10%', 'percentage', 10)],
  ['amount', deal('b', 'Save R5 with your card', 'amount', 5, 'fox_members')],
  ['fixed', deal('c', 'Now R34.99 with your card', 'fixed_discount', 34.99, 'fox_members')],
  ['pair', deal('d', 'Buy 2 for R50', 'other', 50)],
  ['berries', deal('e', 'Buy 2 for R60', 'other', 60, 'fox_members')],
  ['foryou', deal('f', 'Save 20%, just for you', 'percentage', 20, 'particular_members')],
  ['tenrand', deal('10', 'Save R10', 'amount', 10)],
  ['pantry', deal('11', 'Buy 2 for R40', 'other', 40)],
  ['online', { ...deal('12', 'Save 15% online', 'percentage', 15), channelIndicator: 'Online Only' }],
  ['welcome', deal('13', 'Now R9.99', 'fixed_discount', 9.99, 'non_members')],
  ['treat', deal('14', 'Save R15, just for you', 'amount', 15, 'particular_members')],
  [
    'gift',
    { ...deal('15', 'Buy 2 for R90', 'other', 90, 'particular_members'), productOfferImageId: PERSONAL_OFFER_IMAGE_ID },
  ],
]);

/** Deals on what a whole cart, or one category in it, costs. Whole cents. */
export const spendDeals: { deal: Deal; threshold: number; amountOff: number; categoryId?: string }[] = [
  { deal: deal('20', 'Spend R1000, save R50', 'other', 50), threshold: 100_000, amountOff: 5000 },
  {
    deal: deal('21', 'Spend R500 on cleaning, save R40', 'other', 40),
    threshold: 50_000,
    amountOff: 4000,
    categoryId: 'cleaning',
  },
];

const deals = [...productDeals.values(), ...spendDeals.map((each) => each.deal)];

export const dealWithId = (id: string) => deals.find((each) => each.id === id);

export function dealIdNamed(name: string): string {
  const named = productDeals.get(name);
  if (!named) throw new Error(`No deal is called "${name}"`);
  return named.id;
}

export function isEntitled({ cards }: Customer, { memberType }: Deal): boolean {
  const isMember = cards.some(({ active }) => active);
  return memberType.code === 'all' || isMember !== (memberType.code === 'non_members');
}

/** The deal that this customer sees on the shelf and gets in the cart. */
export const dealFor = (customer: Customer, { dealIds }: Product) =>
  deals.find((each) => dealIds.includes(each.id) && isEntitled(customer, each));

/** What the deal takes off a single item, in cents but not rounded. Of an "other" deal, one item alone wins nothing. */
export function offEach({ discountType, discountValue }: Deal, price: number): number {
  if (discountType.code === 'other') return 0;
  if (discountType.code === 'percentage') return (price * discountValue) / 100;
  return discountType.code === 'amount' ? discountValue * 100 : price - discountValue * 100;
}

export const isPersonal = ({ memberType }: Deal) => memberType.code === 'particular_members';

export const personalOffersOf = (customer: Customer) =>
  deals.filter((each) => isPersonal(each) && isEntitled(customer, each));

/** A deal as it runs in the stores of an address. */
export const bonusBuy = (shop: Shop, running: Deal, storeIds: string[]): BonusBuy => ({
  ...running,
  storeIds,
  endDate: offersEnd(shop),
});

/** Offers run to the end of the coming Sunday. */
export function offersEnd(shop: Shop): string {
  const weekday = onStoreClock(shop.now()).getUTCDay();
  const midnight = storeTime(shop, 1 + ((7 - weekday) % 7), 0);
  return new Date(midnight.getTime() - 1000).toISOString();
}
