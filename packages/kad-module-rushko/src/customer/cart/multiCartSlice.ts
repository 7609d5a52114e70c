import { defineSlice, keepData } from 'kad-engine/slices';

/** Whether it has been explained on this phone that a basket may come in two deliveries. */
const MULTI_CART_STORE_INITIAL_STATE = { hasCreatedMultipleCartsBefore: false };

export const multiCartStoreState = defineSlice({
  data: MULTI_CART_STORE_INITIAL_STATE,
  atSignOut: keepData,
  setters: {
    updateHasCreatedMultipleCartsBefore: 'hasCreatedMultipleCartsBefore',
  },
});

declare module '../../store' {
  interface DeliverySlices {
    multiCartStoreState: typeof multiCartStoreState;
  }
}
