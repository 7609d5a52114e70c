/** Vocabulary of the ways of delivery and their slots. */

/** How an order reaches the customer: keys of the two carts, of store contexts, slots and orders. */
export const serviceOptionId = {
  SixtyMinute: 'sixty-min-delivery',
  OneDay: 'one-day-delivery',
  OneDayCollection: 'one-day-collection',
  /** Both carts checked out together. */
  AllDeliveries: 'all-deliveries',
  Digital: 'digital',
  OneDayBackorder: 'one-day-backorder',
} as const;
export type serviceOptionId = (typeof serviceOptionId)[keyof typeof serviceOptionId];

export const DelayedDeliveryType = { SixtyMin: 'SIXTY_MIN', Wine: 'WINE', OneDay: 'ONE_DAY' } as const;
export type DelayedDeliveryType = (typeof DelayedDeliveryType)[keyof typeof DelayedDeliveryType];

export const DeliverySlotText = { noTimeSlot: 'NO TIMESLOT', sixtyMin: '60 MIN', slotsFull: 'SLOTS FULL' } as const;

/** Stands in for the chosen filter when there is none: always this same list, so that nothing redraws for it. */
export const EMPTY_SERVICE_OPTIONS: serviceOptionId[] = [];
