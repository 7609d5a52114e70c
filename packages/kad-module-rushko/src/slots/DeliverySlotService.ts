import { unbuilt } from 'kad-engine';

/** The first slots that can still be booked. */
export const DeliverySlotService = {
  async fetchAndStoreAllFirstAvailableDeliverySlots(): Promise<void> {
    unbuilt('first slots of all stores');
  },
};
