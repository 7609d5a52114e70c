/*
 * Finds the stores for the customer's address, where an address already chosen wins over the last
 * used one. An empty list makes startUp ask for a location, while 'failed' brings the retry dialog
 * of untilDone.
 */
import type { StoreContext } from '../addresses/storeContexts';
import { catalogueApi } from '../api/catalogueApi';
import { rushkoActions, rushkoState } from '../store/access';
import type { CustomerProfile } from '../store/user';
import { retry } from './retry';
import { isOver, type Visit } from './visit';

/** The stores that serve the customer's address; none where the shop doesn't deliver, or without an address. */
export async function resolveDeliveryContext(
  visit: Visit,
  { lastUsedAddress }: CustomerProfile,
): Promise<StoreContext[] | 'failed'> {
  const chosen = rushkoState()?.deliveryAddressStoreState.data.deliveryAddress;
  const address = chosen ?? lastUsedAddress;
  if (!address) return [];
  if (!chosen) rushkoActions()?.deliveryAddressStoreState.updateDeliveryAddress(address);

  // Two retries, so three calls at most.
  const answer = await retry(() => catalogueApi.getStoreContexts(address.coordinates), 2);
  if (!answer.ok || isOver(visit)) return 'failed';
  const storeContexts = answer.result.items ?? [];
  // An empty answer leaves the stored contexts as they were.
  if (storeContexts.length) rushkoActions()?.catalogueStoreState.updateStoreContexts(storeContexts);
  return storeContexts;
}
