import type { Point } from './address';

export type ServiceOption = 'sixty-min-delivery' | 'one-day-delivery' | 'one-day-collection' | 'digital';

export interface Store {
  storeId: string;
  name: string;
  coords: Point;
  /** How far from the store it delivers. */
  radiusKm: number;
  serviceOptionIds: ServiceOption[];
  brandPriority: number;
}

/** A store that serves an address, as the app sends it along with its calls. */
export interface StoreContext {
  storeId: string;
  serviceOptionIds: ServiceOption[];
  brandPriority?: number;
  distanceFromCustomer?: number;
  hasCapacity?: boolean;
}
