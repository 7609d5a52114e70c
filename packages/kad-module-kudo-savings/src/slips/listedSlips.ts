import type { Store } from 'kad-contracts/stores';
import type { TillSlip } from 'kad-contracts/till';

export const SortCases = {
  Latest: 'latest',
  StoreAToZ: 'storeAToZ',
  StoreZToA: 'storeZToA',
  LowestPurchaseAmount: 'lowestPurchaseAmount',
  HighestPurchaseAmount: 'highestPurchaseAmount',
} as const;
export type SortCases = (typeof SortCases)[keyof typeof SortCases];

export interface ListedSlip extends TillSlip {
  storeName: string;
  /** Carries the "Latest" banner. Absent in every order but that of time. */
  latest?: boolean;
}

/** In the order of the answer, which the service gives newest first. Without names while the stores are not known. */
export const listSlips = (slips: TillSlip[], stores: Pick<Store, 'identifier' | 'name'>[] | undefined) =>
  markLatest(slips.map((slip) => ({ ...slip, storeName: stores ? nameOfStore(slip, stores) : '' })));

const nameOfStore = ({ storeId }: TillSlip, stores: Pick<Store, 'identifier' | 'name'>[]) =>
  stores.find(({ identifier }) => identifier === storeId)?.name ?? 'No Store name found';

const markLatest = (slips: ListedSlip[]): ListedSlip[] =>
  slips.map((slip, index) => ({ ...slip, latest: index === 0 }));

const seconds = ({ startDateTime }: ListedSlip) => Math.floor(Date.parse(startDateTime ?? '') / 1000) || 0;
const amount = ({ totalAmount }: ListedSlip) => Number(totalAmount) || 0;

const comparisons: Record<SortCases, (one: ListedSlip, other: ListedSlip) => number> = {
  latest: (one, other) => seconds(other) - seconds(one),
  storeAToZ: (one, other) => one.storeName.localeCompare(other.storeName),
  storeZToA: (one, other) => other.storeName.localeCompare(one.storeName),
  lowestPurchaseAmount: (one, other) => amount(one) - amount(other),
  highestPurchaseAmount: (one, other) => amount(other) - amount(one),
};

/** Slips that compare equal keep the order that they had. */
export function sortSlips(slips: ListedSlip[], option: SortCases): ListedSlip[] {
  const sorted = slips.map(({ latest: _latest, ...slip }) => slip).sort(comparisons[option]);
  return option === SortCases.Latest ? markLatest(sorted) : sorted;
}
