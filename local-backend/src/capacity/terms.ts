import type { DeliveryTerms } from 'kad-contracts/capacity';
import type { ServiceOption } from 'kad-contracts/common';
import { storeWithId } from '../catalogue/stores';
import type { Shop } from '../core/shop';

/** What `/local/capacity` has changed of one way of delivery, in every store. */
export interface CapacityChange {
  full?: boolean;
  delayMinutes?: number;
  /** In rands. */
  minimum?: number;
  canBeMerged?: boolean;
}

declare module '../core/shop' {
  interface State {
    capacity: { changes: Partial<Record<ServiceOption, CapacityChange>> };
  }
}

const FEES: Partial<Record<ServiceOption, number>> = { 'sixty-min-delivery': 3500, 'one-day-delivery': 6000 };

/** On what terms these stores deliver. Amounts are cents. */
export function termsOf(shop: Shop, option: ServiceOption, storeIds: string[] = []) {
  const { full = false, delayMinutes = 0, minimum, canBeMerged = true } = shop.state.capacity.changes[option] ?? {};
  const minimums = storeIds
    .map(storeWithId)
    .map((store) => (store?.serviceOptionIds.includes(option) ? (store.minimumOrderValue ?? 0) : 0));
  return {
    minimumOrderValue: minimum === undefined ? Math.max(0, ...minimums) : Math.round(minimum * 100),
    deliveryFee: FEES[option] ?? 0,
    isFull: full,
    delayMinutes,
    canBeMerged,
  };
}

/** As a cart's `slot` and the first slots carry them. */
export function termsInRands(shop: Shop, option: ServiceOption, storeIds: string[]): DeliveryTerms {
  const { minimumOrderValue, deliveryFee } = termsOf(shop, option, storeIds);
  return { minimumOrderValue: minimumOrderValue / 100, deliveryFee: deliveryFee / 100 };
}
