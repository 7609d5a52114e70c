import type { DeliveryAddress } from 'kad-contracts/customer';
import { defineSlice } from 'kad-engine/slices';

interface DeliveryAddressState {
  /** Where the customer shops for: it decides the stores, slots and carts. */
  deliveryAddress: DeliveryAddress | null;
  /** The customer has deleted it: no order goes there any more. */
  isDeleted: boolean;
}

const DELIVERY_ADDRESS_STORE_INITIAL_STATE: DeliveryAddressState = { deliveryAddress: null, isDeleted: false };

export const deliveryAddressStoreState = defineSlice({
  data: DELIVERY_ADDRESS_STORE_INITIAL_STATE,
  isPII: true,
  actions: {
    updateDeliveryAddress(data, address: DeliveryAddress | null) {
      if (address?.identifier !== data.deliveryAddress?.identifier) data.isDeleted = false;
      data.deliveryAddress = address;
    },
    markAsDeleted(data) {
      data.isDeleted = true;
    },
  },
});

interface ChosenAddress {
  identifier: string;
  chosenAt: number;
}

/** The customer's choice, until the customer service has heard of it. */
export const unreportedAddressState = defineSlice({
  data: { choice: null as ChosenAddress | null },
  isPersisted: true,
  setters: { updateChoice: 'choice' },
});

declare module '../../store' {
  interface DeliverySlices {
    deliveryAddressStoreState: typeof deliveryAddressStoreState;
    unreportedAddressState: typeof unreportedAddressState;
  }
}
