/*
 * Builds a customer's Purselet history from two sources: till entries that are seeded once into
 * the state, and redemptions read from the wallet's transactions at each call. Because the second
 * part is never stored, the seed has to allow for it, or the history would not add up to the
 * balance. Sums are in cents until an entry is made, which holds rands.
 */
import type { PurseletEntry } from 'kad-contracts/till';
import { MINUTE_MS } from '../core/durations';
import type { Shop } from '../core/shop';
import { storeDateTime, storeTime } from '../core/storeTime';
import { sumOf } from '../core/sumOf';
import type { Customer } from '../customer/customer';
import { purseletOf, walletOf } from '../payments/wallet';
import { sites } from '../stores/directory';
import { PURSELET_ONLINE_PICTURE, PURSELET_STORE_PICTURE } from './purseletPictures';

/** Credit that was turned into wallet credit at the checkout. */
const usedOnline = (shop: Shop, customer: Customer) =>
  walletOf(shop, customer).transactionsPurselet.filter(({ transactionType }) => transactionType === 'CREDIT');

/**
 * Online redemptions follow the stored entries, so the list as a whole is not sorted by time. A
 * customer without till entries gets just the online ones.
 */
export const purseletHistoryOf = (shop: Shop, customer: Customer): PurseletEntry[] => [
  ...(shop.state.till.purseletEntries[customer.uid] ?? []),
  ...usedOnline(shop, customer).map(({ amount, createdDate }, index) => ({
    transactionId: `online-${index + 1}`,
    type: 'redeem',
    redeemValue: amount / 100,
    startDateTime: storeDateTime(Date.parse(createdDate)),
    imageSmallId: PURSELET_ONLINE_PICTURE,
  })),
];

/** Cents earned and used at the till, oldest first. */
const MOVES = [
  1500, 825, 1240, -3000, 560, 2210, 975, -4500, 1320, 640, 1885, -2500, 450, 1130, 2075, -1800, 790, 1465,
];

/** A welcome credit comes first, of the size that makes the history add up to today's balance. */
export function seedPurseletEntries(shop: Shop, customer: Customer): PurseletEntry[] {
  // The moves add up to 5265 cents. With a balance of 6240 and nothing used online, the welcome
  // credit is 6240 + 0 - 5265 = 975.
  const welcome =
    purseletOf(shop, customer) +
    sumOf(usedOnline(shop, customer), ({ amount }) => amount) -
    sumOf(MOVES, (cents) => cents);
  return [welcome, ...MOVES].map((cents, index) => {
    const store = sites[index % 3]?.store;
    // The 19 entries lie four days apart, from day -74 for the welcome credit to day -2 for the
    // last move, so none falls on today.
    const day = storeTime(shop, (index - MOVES.length) * 4 - 2, 9 + ((index * 5) % 10));
    return {
      transactionId: `till-${index + 1}`,
      ...(cents > 0 ? { type: 'earn', earnValue: cents / 100 } : { type: 'redeem', redeemValue: -cents / 100 }),
      storeId: String(store?.identifier),
      storeName: store?.name,
      startDateTime: storeDateTime(day.getTime() + ((index * 23 + 7) % 60) * MINUTE_MS),
      imageSmallId: PURSELET_STORE_PICTURE,
    };
  });
}
