import type { StoreContext } from 'kad-contracts/catalogue';
import type { Coordinates, ServiceOption } from 'kad-contracts/common';
import { distance, places } from '../maps/places';

interface Store {
  storeId: string;
  name: string;
  coords: Coordinates;
  /** How far from the store it delivers. */
  radiusKm: number;
  serviceOptionIds: ServiceOption[];
  brandPriority: number;
}

const pointIn = (suburb: string): Coordinates =>
  places.find((place) => place.suburb === suburb)?.point ?? { latitude: 0, longitude: 0 };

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

const digital: Omit<Store, 'coords'> = {
  storeId: '9001',
  name: 'Brindle Digital',
  radiusKm: 150,
  serviceOptionIds: ['digital'],
  brandPriority: 3,
};

export const stores: Store[] = [
  grocer('1101', 'Gardens'),
  grocer('1102', 'Claremont'),
  grocer('1103', 'Table View'),
  grocer('1104', 'Durbanville'),
  grocer('1201', 'Rosebank'),
  grocer('1202', 'Bryanston'),
  grocer('1203', 'Soweto'),
  grocer('1301', 'Umhlanga'),
  grocer('1302', 'Berea'),
  hyper('2101', 'Observatory'),
  hyper('2201', 'Sandton'),
  hyper('2301', 'Westville'),
];

export const storesWithIds = (ids: string[]): StoreContext[] =>
  stores
    .filter(({ storeId }) => ids.includes(storeId))
    .map(({ storeId, serviceOptionIds }) => ({ storeId, serviceOptionIds }));

/** The nearest store of each kind whose area holds the point, and digital products for the wider region. */
export function storeContextsAt(point: Coordinates): StoreContext[] {
  const near = stores
    .map((store) => ({ store, km: distance(point, store.coords) }))
    .toSorted((one, other) => one.km - other.km);
  const serving = near.filter(({ store, km }) => km <= store.radiusKm);
  const kinds = ['sixty-min-delivery', 'one-day-delivery'] as const;
  const chosen = kinds.flatMap((kind) => serving.find(({ store }) => store.serviceOptionIds.includes(kind)) ?? []);
  const region = near[0];
  if (region && region.km <= digital.radiusKm) chosen.push({ store: { ...digital, coords: point }, km: 0 });
  return chosen.map(({ store, km }) => ({
    storeId: store.storeId,
    serviceOptionIds: store.serviceOptionIds,
    brandPriority: store.brandPriority,
    distanceFromCustomer: Math.round(km * 10) / 10,
    hasCapacity: true,
  }));
}
