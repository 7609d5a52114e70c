import { unbuilt } from 'kad-engine';
import type { StoreServiceInfo } from '../addresses/storeContexts';

/** First slots for customers without the second slot display. */
export function useDeliverySlots() {
  return {
    fetchFirstDeliverySlots: async (_forceRefresh: boolean, _stores: StoreServiceInfo[]): Promise<void> => {
      unbuilt('first slots of all stores together');
    },
    fetchAndUpdateStoreDeliverySlots: async (
      _forceRefresh: boolean,
      _stores: StoreServiceInfo[],
      _clearFirst: boolean,
    ): Promise<void> => {
      unbuilt('first slots store by store');
    },
  };
}
