import type { StoreContext } from 'kad-contracts/catalogue';
import { hasStoreContextsChanged } from '../../session/storeContexts';
import { deliveryActions, deliveryState } from '../../store';
import { catalogueApi } from '../catalogue/api';

/** Keeps the stores of the delivery address up to date. */
export const StoreContextService = {
  /** Gives the stores as they are now known; a failed call changes nothing. */
  async refreshStoreContexts(): Promise<StoreContext[]> {
    const slices = deliveryState();
    const address = slices.deliveryAddress.deliveryAddress;
    if (!address) return [];
    const before = slices.catalogue.storeContexts;
    const response = await catalogueApi.getStoreContexts(address.coordinates);
    // Another address may have been chosen, or the customer may have signed out.
    const isOutdated = deliveryState().deliveryAddress.deliveryAddress !== address;
    if (!response.ok || isOutdated) return before ?? [];
    const now = response.result.items ?? [];
    if (hasStoreContextsChanged(before, now)) deliveryActions().catalogue.updateStoreContexts(now);
    return now;
  },
};
