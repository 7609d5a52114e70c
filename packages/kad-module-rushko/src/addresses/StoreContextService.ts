import { captureException } from 'kad-engine';
import { catalogueApi } from '../api/catalogueApi';
import { rushkoActions, rushkoState } from '../store/access';
import { hasStoreContextsChanged, type StoreContext } from './storeContexts';

/** Keeps the stores of the delivery address up to date. */
export const StoreContextService = {
  /** Gives the stores as they are now known; a failed call changes nothing. */
  async refreshStoreContexts(): Promise<StoreContext[]> {
    const slices = rushkoState();
    const address = slices?.deliveryAddressStoreState.data.deliveryAddress;
    if (!address) return [];
    const before = slices.catalogueStoreState.data.storeContexts;
    try {
      const answer = await catalogueApi.getStoreContexts(address.coordinates);
      // Another address may have been chosen, or the customer may have signed out.
      const isOutdated = rushkoState()?.deliveryAddressStoreState.data.deliveryAddress !== address;
      if (!answer.ok || isOutdated) return before ?? [];
      const now = answer.result.items ?? [];
      if (hasStoreContextsChanged(before, now)) rushkoActions()?.catalogueStoreState.updateStoreContexts(now);
      return now;
    } catch (error) {
      captureException(error);
      return before ?? [];
    }
  },
};
