import type { StoreContext } from 'kad-contracts/catalogue';
import type { DeliveryAddress } from 'kad-contracts/customer';
import { catalogueApi } from '../catalogue/api';

/** Whatever has to do with changing the customer's delivery address. */
export function useDeliveryAddress() {
  return { fetchStoreContexts };
}

/** The stores that serve an address; none as well when the service doesn't say. */
async function fetchStoreContexts({ coordinates }: DeliveryAddress): Promise<StoreContext[]> {
  const { result } = await catalogueApi.getStoreContexts(coordinates);
  return result?.items ?? [];
}
