import type { SavedLocations } from '../constants/delivery';

export interface Coordinates {
  latitude: number;
  longitude: number;
}

/** One of the customer's addresses. Without `identifier` it is only a place on the map, not saved yet. */
export interface DeliveryAddress {
  identifier?: string;
  /** The customer's own name for it. */
  name?: string;
  type?: SavedLocations;
  fullAddress?: string;
  streetNumber?: string;
  street?: string;
  suburb?: string;
  city?: string;
  postalCode?: string;
  coordinates?: Coordinates;
  complexName?: string;
  unitNumber?: string;
  /** The older key of `addressInstruction`. */
  deliveryNotes?: string;
  addressInstruction?: string;
  notifyWhenAddressServiced?: boolean;
}
