import type { DeliveryAddress } from 'kad-contracts/customer';
import { defineSlice } from 'kad-engine/slices';

interface DeliveryAddressState {
  /** Where the customer shops for: it decides the stores, slots and carts. */
  deliveryAddress: DeliveryAddress | null;
}

const DELIVERY_ADDRESS_STORE_INITIAL_STATE: DeliveryAddressState = { deliveryAddress: null };

export const deliveryAddressStoreState = defineSlice({
  data: DELIVERY_ADDRESS_STORE_INITIAL_STATE,
  isPII: true,
  setters: {
    updateDeliveryAddress: 'deliveryAddress',
  },
});

declare module '../../store' {
  interface DeliverySlices {
    deliveryAddressStoreState: typeof deliveryAddressStoreState;
  }
}
