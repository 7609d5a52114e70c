import type { StoreContext } from 'kad-contracts/catalogue';
import type { CustomerProfile } from 'kad-contracts/customer';
import type { APIResponse } from 'kad-engine';
import { withHeadStart } from '../../api/headStart';
import { catalogueApi } from '../../shop/catalogue/api';
import { deliveryActions, deliveryState } from '../../store';
import { retry } from './retry';
import { isAbandoned, type StartUpRun } from './startUpRun';

export const storesOfPlace = withHeadStart(catalogueApi.getStoreContexts);

/** The stores that serve the customer's address; none without an address that the shop can deliver to. */
export async function resolveDeliveryContext(
  run: StartUpRun,
  { lastUsedAddress }: CustomerProfile,
): Promise<StoreContext[] | 'failed'> {
  const chosen = deliveryState().deliveryAddress.deliveryAddress;
  const address = chosen ?? lastUsedAddress;
  if (!address?.coordinates) return [];
  if (!chosen) deliveryActions().deliveryAddress.updateDeliveryAddress(address);

  const response = await retry(() => storesOfPlace.ask(address.coordinates), 2);
  if (isAbandoned(run)) return 'failed';
  if (!response.ok) return isLastingRefusal(response) ? [] : 'failed';
  return response.result.items ?? [];
}

/** "Retry" would be refused again at every start: only another address gets the customer in. */
function isLastingRefusal({ error }: APIResponse) {
  const status = error?.response?.status ?? 0;
  return status >= 400 && status < 500 && status !== 408 && status !== 429;
}
