/*
 * Offers the hours at which a store can collect returns and checks a chosen one. Both routes and
 * the booking itself go through `isSlotFree`, so they judge by the same rule. No counter is kept:
 * taken places are counted from the standing returns each time, and a return that is called off
 * frees its hour at once.
 */
import type { CollectionSlotsResponse, SlotValidationResponse } from 'kad-contracts/returns';
import * as v from 'valibot';
import { storeWithId } from '../catalogue/stores';
import { get, post } from '../core/route';
import { integer, queryBoolean, queryList, text } from '../core/schemas';
import type { Shop } from '../core/shop';
import { storeDay } from '../core/storeTime';
import { standingReturns } from './returnGroups';

const COLLECTIONS = '/capacity/api/v1/collections';
/**
 * Zero is left out, so nothing can be collected on the same day.
 */
const DAYS_AHEAD = [1, 2, 3];
const HOURS = [8, 9, 10, 11, 12, 13, 14, 15, 16];
const PLACES_PER_HOUR = 2;

const daysOnOffer = (shop: Shop) => DAYS_AHEAD.map((days) => storeDay(shop, days));

/**
 * An unknown store counts as one that does not collect.
 */
const collects = (storeId: string) => storeWithId(storeId)?.serviceOptionIds.includes('one-day-collection') ?? false;

/**
 * Day and hour are checked against the offer as well as the count, because the caller may pass
 * values that were never offered, such as hour 20.
 */
export function isSlotFree(shop: Shop, storeId: string, { day, hour }: { day: string; hour: number }) {
  if (!collects(storeId) || !daysOnOffer(shop).includes(day) || !HOURS.includes(hour)) return false;
  const booked = standingReturns(shop).filter(
    (record) => record.storeId === storeId && record.slot.day === day && record.slot.hour === hour,
  );
  // With one return booked the hour is still free; with two it is full.
  return booked.length < PLACES_PER_HOUR;
}

export const collectionSlotRoutes = [
  get(`${COLLECTIONS}/collection-slots`, {
    query: v.object({
      serviceOptionID: v.literal('one-day-collection'),
      availableSlotsOnly: v.optional(queryBoolean, 'false'),
      storeIDs: queryList,
    }),
  }).answers<CollectionSlotsResponse>(({ shop, query: { availableSlotsOnly, storeIDs } }) => ({
    collection_capacities: [...new Set(storeIDs)].filter(collects).flatMap((storeId) =>
      daysOnOffer(shop).map((day) => ({
        capacity_id: `${storeId}_${day}`,
        // Without a zone, so that a browser anywhere in the world shows the same day.
        date: `${day}T00:00:00`,
        collection_slots: HOURS.filter((hour) => !availableSlotsOnly || isSlotFree(shop, storeId, { day, hour })).map(
          (slot) => ({ slot }),
        ),
      })),
    ),
  })),

  post(`${COLLECTIONS}/validate`, {
    body: v.object({ slot: integer(0, 23), id: text }),
  }).answers<SlotValidationResponse>(({ shop, body }) => {
    // Takes apart the `capacity_id` built above, store first and then day. An id without a day
    // gives an empty one, which is not on offer, so the answer is `isValid: false` and not an
    // error.
    const [storeId = '', day = ''] = body.id.split('_');
    return { isValid: isSlotFree(shop, storeId, { day, hour: body.slot }) };
  }),
];
