export interface Point {
  latitude: number;
  longitude: number;
}

/** One delivery address. Keys that are not named here are kept and sent back as they came. */
export interface DeliveryAddress {
  identifier: string;
  name?: string;
  type?: 'house' | 'office' | 'townhouse' | 'flat';
  fullAddress?: string;
  streetNumber?: string;
  street?: string;
  suburb?: string;
  city?: string;
  postalCode?: string;
  coordinates: Point;
  complexName?: string;
  unitNumber?: string;
  deliveryNotes?: string;
  addressInstruction?: string;
  notifyWhenAddressServiced?: boolean;
}
