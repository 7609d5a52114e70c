/*
 * Reads the position, address, distance and opening hours out of a directory record, and gives an
 * empty or undefined result where a part is missing. The brand order builds on the lookup of
 * today's hours.
 */
import type { Coordinates } from 'kad-contracts/common';
import type { Store, StoreBrandEntry } from 'kad-contracts/stores';
import { getDistanceInKm } from './distance';
import { getDay } from './tradingTimes';

/**
 * Checking the type instead of truthiness keeps a coordinate of 0 valid.
 */
export function coordinatesOf({ location }: Store): Coordinates | undefined {
  const [latitude, longitude] = location?.geolocation?.geoJson?.geometry?.coordinates ?? [];
  return typeof latitude === 'number' && typeof longitude === 'number' ? { latitude, longitude } : undefined;
}

export const addressOf = ({ location }: Store) => location?.address?.formattedAddress ?? '';

export function distanceTo(store: Store, from?: Coordinates): string | undefined {
  const to = coordinatesOf(store);
  return from && to && getDistanceInKm(from.latitude, from.longitude, to.latitude, to.longitude);
}

export const weekOf = ({ tradingTimes }: StoreBrandEntry) => tradingTimes?.weekDayOpenings ?? [];

export const todaysOpening = (entry: StoreBrandEntry, now = new Date()) =>
  weekOf(entry).find(({ weekDay }) => weekDay === getDay(now));

/**
 * The second entry is the text 'null', not the value; a brand that is really null does not match
 * it.
 */
const BRANDS_WITHOUT_CARD = ['PAWLAB', 'null'];

/** The site's other brands: those that trade today first, those that name no hours for today last. */
export function childBrandsOf({ children }: Store, now = new Date()): StoreBrandEntry[] {
  const rank = (child: StoreBrandEntry) => {
    const today = todaysOpening(child, now);
    if (!today) return 2;
    return today.open ? 0 : 1;
  };
  // Filtering makes a new array, so sorting leaves the store's own list untouched. The sort is
  // stable, so brands of equal rank stay in directory order.
  return (children ?? [])
    .filter(({ brand }) => !BRANDS_WITHOUT_CARD.includes(brand))
    .sort((one, other) => rank(one) - rank(other));
}
