/** A slot of a slot list, with ISO date-times. */
export interface DeliverySlot {
  start: string;
  end: string;
  displayName?: string;
  displayNameShort?: string;
  allowASAPDelivery?: boolean;
}

/** A first slot, or the slot of a cart. With neither time there is no slot left. */
export interface DeliverySlotTime {
  startTime?: string;
  endTime?: string;
  displayName?: string;
  displayNameShort?: string;
  /** The 60-minute service can deliver at once. */
  allowASAPDelivery?: boolean;
}

/** The slot that the customer chose for a cart; empty while none is chosen. */
export interface CartDeliverySlot {
  immediateDeliverySelected?: boolean;
  selectedSlot?: DeliverySlot | null;
}

/** First slots of all stores together or, with its `storeId`, of one. */
export interface FirstAvailableSlots {
  firstAvailableSlotSixtyMin?: DeliverySlotTime;
  firstAvailableSlotOneDay?: DeliverySlotTime;
  allowASAPDelivery?: boolean;
  storeId?: string;
  /** By way of delivery. */
  deliveryFeesAndMinimumOrderValues?: Record<string, DeliveryTerms | undefined>;
}

/** In rands. */
export interface DeliveryTerms {
  minimumOrderValue?: number;
  deliveryFee?: number;
}

/** First slots by way of delivery. */
export type SlotsByServiceOption = Record<string, DeliverySlotTime | undefined>;

/** The capacity service's first slots: by store and kind of product, and over all stores. */
export interface AllFirstAvailableSlots {
  slots?: Record<string, { alcohol?: SlotsByServiceOption; product?: SlotsByServiceOption }>;
  main?: SlotsByServiceOption;
}

export interface MainFirstSlotsResponse {
  slots?: { main?: SlotsByServiceOption };
}

/** With `allowASAPDelivery` the first slot is the one for "now". */
export interface DeliverySlotList {
  allowASAPDelivery?: boolean;
  slots?: DeliverySlot[];
}
