/*
 * Builds the requests to the assistant service and the customer data that goes with them. Queries
 * and changes share one description of the call, with the same address, timeout and token, and
 * differ only in the engine function that wraps it. The context and the promotions are read from
 * the delivery state whenever they are asked for.
 */
import type { PromotionalParameters, ShopperContext } from 'kad-contracts/assistant';
import { type APICall, bearer, getStore, makeQueryCall, writeCall } from 'kad-engine';
import { settings } from 'kad-platform/settings';
import { MODULE_ID, NIMBI_API_TIMEOUT_MS } from '../constants';
import { deliveryState, getNimbiState } from '../delivery/state';

export const NIMBI_BASE_URL = settings.services.assistant;

/**
 * `accept` is kept apart from the engine's options, because it becomes a header and must not be
 * spread into the call.
 */
type Options = Pick<APICall, 'signal' | 'responseType' | 'onDownloadProgress'> & { accept?: string };

/** Every call to the assistant service. The engine adds the header `UserId`. */
const callToAssistant = (
  path: string,
  data: unknown,
  { accept = 'application/json', ...options }: Options = {},
): APICall => ({
  ...options,
  moduleId: MODULE_ID,
  method: 'POST',
  url: `${NIMBI_BASE_URL}/api/v1${path}`,
  headers: { Accept: accept, Authorization: bearer(getStore()?.getState().tokens.accessToken) },
  data,
  timeout: NIMBI_API_TIMEOUT_MS,
});

/** A question that changes nothing. */
export const askAssistant = <Reply>(path: string, data: unknown, options?: Options) =>
  makeQueryCall<Reply>(callToAssistant(path, data, options));

/** A change. `defineWrite` and `fireAndForget` send it. */
export const postToAssistant = <Reply>(path: string, data: unknown, options?: Options) =>
  writeCall<Reply>(callToAssistant(path, data, options));

/** Has no `location` while the delivery address has no position. */
export function getShopperContext(): ShopperContext {
  const { catalogue, deliveryAddress } = deliveryState();
  // An address without coordinates leaves both undefined. The finite check, unlike a test for
  // truth, keeps a latitude or longitude of 0.
  const { latitude, longitude } = deliveryAddress.deliveryAddress?.coordinates ?? {};
  return {
    userId: getNimbiState().userId,
    location: Number.isFinite(latitude) && Number.isFinite(longitude) ? { latitude, longitude } : undefined,
    storeContext: (catalogue.storeContexts ?? []).map((store) => ({
      brandPriority: store.brandPriority,
      distanceFromCustomer: store.distanceFromCustomer,
      hasCapacity: store.hasCapacity,
      serviceOptionIDs: store.serviceOptionIds,
      storeID: store.storeId,
    })),
  };
}

/**
 * The promotions' values are flattened into a single list of ids, which is empty when there are no
 * offers. Membership comes down to whether an external member id is present.
 */
export function getPromotionalParameters(): PromotionalParameters {
  const { catalogue, user } = deliveryState();
  return {
    isKudoSavingsMember: !!user.user?.externalMemberId,
    particularMemberBonusBuyIds: Object.values(catalogue.offersForYou?.promotions ?? {}).flat(),
  };
}
