/*
 * Holds the stores and works out which of them serve a point on the map. `storeContextsAt`
 * measures the distance to every store, keeps those whose radius reaches the point and picks the
 * nearest of each kind; `homeStoresOf` does this for a customer's address in use. The list of
 * stores is built once, when the module loads, from places looked up by suburb.
 */
import type { StoreContext } from 'kad-contracts/catalogue';
import type { Coordinates, ServiceOption } from 'kad-contracts/common';
import { addressInUse, type Customer } from '../customer/customer';
import { distance, places } from '../maps/places';
import { plotNear } from '../maps/plots';

interface Store {
  storeId: string;
  name: string;
  coords: Coordinates;
  /** How far from the store it delivers. */
  radiusKm: number;
  serviceOptionIds: ServiceOption[];
  brandPriority: number;
  /** Sells the alcohol of its area, beside the grocer. */
  isLiquorStore?: boolean;
  /** In cents. */
  minimumOrderValue?: number;
}

/** About a kilometre from the suburb's first address, so that a driver has a way to go. */
function pointIn(suburb: string): Coordinates {
  // A suburb missing from `places` falls back to 0, 0 without an error, so the names used in
  // `stores` must match exactly.
  const { latitude = 0, longitude = 0 } = places.find((place) => place.suburb === suburb)?.point ?? {};
  // In South Africa the shift is roughly 0.9 km north and 0.55 km east.
  return plotNear({ latitude: latitude + 0.008, longitude: longitude + 0.006 });
}

const grocer = (storeId: string, suburb: string): Store => ({
  storeId,
  name: `Brindle ${suburb}`,
  coords: pointIn(suburb),
  radiusKm: 9,
  serviceOptionIds: ['sixty-min-delivery'],
  brandPriority: 1,
});

const hyper = (storeId: string, suburb: string): Store => ({
  storeId,
  name: `Brindle Hyper ${suburb}`,
  coords: pointIn(suburb),
  radiusKm: 45,
  serviceOptionIds: ['one-day-delivery', 'one-day-collection'],
  brandPriority: 2,
});

export const DIGITAL_STORE_ID = '9001';

/**
 * Has no coordinates and isn't in `stores`, so lookups by id don't find it; `storeContextsAt` puts
 * it at the customer's own point.
 */
const digital: Omit<Store, 'coords'> = {
  storeId: DIGITAL_STORE_ID,
  name: 'Brindle Digital',
  radiusKm: 150,
  serviceOptionIds: ['digital'],
  brandPriority: 3,
};

export const stores: Store[] = [
  grocer('1101', 'Gardens'),
  { ...grocer('1102', 'Claremont'), minimumOrderValue: 15_000 },
  grocer('1103', 'Table View'),
  grocer('1104', 'Durbanville'),
  grocer('1105', 'Paarl Central'),
  grocer('1201', 'Rosebank'),
  { ...grocer('3201', 'Rosebank'), name: 'Brindle Liquor Rosebank', radiusKm: 4, isLiquorStore: true },
  grocer('1202', 'Bryanston'),
  grocer('1203', 'Soweto'),
  grocer('1301', 'Umhlanga'),
  grocer('1302', 'Berea'),
  hyper('2101', 'Observatory'),
  hyper('2201', 'Sandton'),
  hyper('2301', 'Westville'),
];

/**
 * Follows the order of `stores`, not of the ids, and skips unknown ids.
 */
export const storesWithIds = (ids: string[]): StoreContext[] =>
  stores
    .filter(({ storeId }) => ids.includes(storeId))
    .map(({ storeId, serviceOptionIds }) => ({ storeId, serviceOptionIds }));

export const storeWithId = (id: string) => stores.find(({ storeId }) => storeId === id);

export const isLiquorStore = (id = '') => storeWithId(id)?.isLiquorStore ?? false;

/**
 * A liquor store is built from `grocer` and keeps its service option, so it has to be excluded
 * here.
 */
const isGrocer = (store: Store) => store.serviceOptionIds.includes('sixty-min-delivery') && !store.isLiquorStore;
const isHyper = (store: Store) => store.serviceOptionIds.includes('one-day-delivery');

/** The nearest store of each kind whose area holds the point, and digital products for the wider region. */
export function storeContextsAt(point: Coordinates): StoreContext[] {
  const near = stores
    .map((store) => ({ store, km: distance(point, store.coords) }))
    .toSorted((one, other) => one.km - other.km);
  const serving = near.filter(({ store, km }) => km <= store.radiusKm);
  const kinds = [isGrocer, isHyper, (store: Store) => store.isLiquorStore];
  // `serving` is sorted by distance, so the first match is the nearest; a kind with no store in
  // reach adds nothing.
  const chosen = kinds.flatMap((isOfKind) => serving.find(({ store }) => isOfKind(store)) ?? []);
  // The nearest store of any kind, even if it doesn't deliver this far: at 60 km no store serves
  // the point, as the widest radius is 45 km, yet digital products are still offered.
  const region = near[0];
  if (region && region.km <= digital.radiusKm) chosen.push({ store: { ...digital, coords: point }, km: 0 });
  // Distances are rounded to a tenth of a kilometre, so 3.27 becomes 3.3.
  return chosen.map(({ store, km }) => ({
    storeId: store.storeId,
    serviceOptionIds: store.serviceOptionIds,
    brandPriority: store.brandPriority,
    distanceFromCustomer: Math.round(km * 10) / 10,
    hasCapacity: true,
  }));
}

/** The stores that serve the customer's address in use. */
export function homeStoresOf(customer: Customer): StoreContext[] {
  const address = addressInUse(customer);
  return address ? storeContextsAt(address.coordinates) : [];
}
