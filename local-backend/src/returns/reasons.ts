/*
 * Holds the reasons a customer can give for a credit or for a collection. Collection reasons
 * expire: `collectionReasonsFor` measures each one from the order's delivery time and marks
 * whether it can still be chosen.
 */
import type { ReturnCollectionReason } from 'kad-contracts/returns';
import { DAY_MS } from '../core/durations';
import type { Shop } from '../core/shop';
import type { StoredOrder } from '../orders/orderGroups';
import { COLLECTION_WINDOW_MS, deliveredAt } from './eligibility';

export const creditReasons = [
  { id: 'issue-missing', code: 'item-missing', name: 'Item missing', pictureRequired: false, autoInjection: false },
  { id: 'issue-expired', code: 'past-its-date', name: 'Past its date', pictureRequired: false, autoInjection: false },
  { id: 'issue-damaged', code: 'damaged', name: 'Damaged or spoilt', pictureRequired: true, autoInjection: false },
  { id: 'issue-backup', code: 'poor-backup-product', name: 'Poor backup', pictureRequired: false, autoInjection: true },
];

/**
 * `lastsMs` is for the calculation below and is stripped from the answer.
 */
const collectionReasons = [
  { id: 'return-changed-mind', reason: 'Changed my mind', pictureRequired: false, lastsMs: COLLECTION_WINDOW_MS },
  { id: 'return-wrong-item', reason: 'Wrong item delivered', pictureRequired: false, lastsMs: COLLECTION_WINDOW_MS },
  { id: 'return-damaged', reason: 'Arrived damaged', pictureRequired: true, lastsMs: COLLECTION_WINDOW_MS },
  { id: 'return-parts-missing', reason: 'Parts are missing', pictureRequired: false, lastsMs: 7 * DAY_MS },
];

/**
 * Expired reasons stay in the list with `selectable: false`, so callers must check that flag.
 */
export const collectionReasonsFor = (shop: Shop, order: StoredOrder): ReturnCollectionReason[] =>
  collectionReasons.map(({ lastsMs, ...reason }) => {
    // Missing parts can be reported until exactly 7 days after delivery, the last millisecond
    // included. An order without a delivery time counts from 0, so its reasons have long expired.
    const validUntil = deliveredAt(order) + lastsMs;
    return { ...reason, validUntil, selectable: shop.now() <= validUntil, freeCollection: true };
  });
