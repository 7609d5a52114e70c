import type { Coordinates } from '../addresses/deliveryAddress';
import type { StoreContext } from '../addresses/storeContexts';
import { envConfig } from './environment';
import { postRequest } from './requests';

/** The catalogue service. */
export const catalogueApi = {
  /** The stores that serve a place; none where the shop doesn't deliver. */
  getStoreContexts: (coordinates?: Coordinates) =>
    postRequest<{ items?: StoreContext[] }>(`${envConfig.CATALOG_BASE_URL}/api/v3/store-contexts`, coordinates),
};
