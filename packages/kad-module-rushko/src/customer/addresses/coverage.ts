import type { StoreContext } from 'kad-contracts/catalogue';
import type { DeliveryAddress } from 'kad-contracts/customer';
import type { ApiFailed } from 'kad-engine';
import { catalogueApi } from '../../shop/catalogue/api';
import { isOnlyDigitalStores } from '../../shop/slots/serviceOptions';

export interface CoverageInfo {
  /** The lookup gave no answer, so nothing is known of the address. */
  failed?: ApiFailed;
  hasCoverage: boolean;
  isDigitalOnly: boolean;
  storeContexts: StoreContext[];
}

export async function getCoverageInfo({ coordinates }: DeliveryAddress): Promise<CoverageInfo> {
  const response = await catalogueApi.getStoreContexts(coordinates);
  const storeContexts = response.result?.items ?? [];
  return {
    failed: response.ok ? undefined : response,
    hasCoverage: storeContexts.length > 0,
    isDigitalOnly: isOnlyDigitalStores(storeContexts),
    storeContexts,
  };
}

/** The stores that serve an address; none as well when the lookup fails. */
export const fetchStoreContexts = async (address: DeliveryAddress) => (await getCoverageInfo(address)).storeContexts;
