/** How an order reaches the customer. "all-deliveries" is both carts, checked out together. */
export type ServiceOption =
  'sixty-min-delivery' | 'one-day-delivery' | 'one-day-collection' | 'one-day-backorder' | 'all-deliveries' | 'digital';

/** The reply of a write that has nothing else to tell. */
export interface Success {
  success: boolean;
}

export interface Coordinates {
  latitude: number;
  longitude: number;
}
