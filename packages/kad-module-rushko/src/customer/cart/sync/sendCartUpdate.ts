import type { CartsResponse, CartUpdatePayload, DeliveryCart, LineItem } from 'kad-contracts/orders';
import { captureException, isRequestCanceled, mayHaveBeenCarriedOut } from 'kad-engine';
import type { serviceOptionId } from '../../../serviceOptions';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled, selectDeliveryAddressId } from '../../../session/selectors';
import { getIsAuthenticated } from '../../../session/signedIn';
import { deliveryState } from '../../../store';
import { reportPendingAddress } from '../../addresses/addressInUse';
import { cartApi } from '../api';
import { isSameLine } from '../lineItems';
import { showErrorToast, showUpdateFailedToast } from '../messages/toasts';
import { CART_OPTIONS } from '../rules/carts';
import { buildCartPayload } from '../rules/payloads';
import { type CartUpdateResult, handleResult } from '../rules/responses';
import { getCarts } from './fetchCarts';
import { getLocalCarts, getStoreContexts, storeCart } from './localCarts';
import { reloadAfterFailure, reloadWhenIdle, retryFailedReload } from './refresh';
import { type CartUpdateRequest, linesToSend } from './updateRequest';

const OUT_OF_STOCK = 498;
const CART_BELONGS_TO_ORDER = 499;

type Payload = Omit<CartUpdatePayload, 'storeContexts'>;

/** Sends carts as they are given and leaves the store alone. Throws the call's error; a time-out gives nothing. */
export async function handleCartsUpdateToServer(
  payload: Payload,
  isOrderCart = false,
  inPlaceEdit = false,
  isNaiveUpdate = false,
): Promise<CartUpdateResult | undefined> {
  const { result, error } = await postUpdate(payload, { isOrderCart, inPlaceEdit, isNaiveUpdate });
  if (error) throw error;
  return result ? handleResult(result) : undefined;
}

/** Runs inside the queue. Gives nothing when the change was not saved; the customer has been told then. */
export async function sendCartUpdate(request: CartUpdateRequest): Promise<CartUpdateResult | undefined> {
  await reportPendingAddress();
  if (!getIsAuthenticated()) return undefined;
  let response = await postLines(request, getLocalCarts());

  // The cart has been ordered on another phone: the change goes to the open cart that took its place.
  const wasOrdered = response.error?.status === CART_BELONGS_TO_ORDER;
  if (wasOrdered) {
    const openCarts = await getCarts({ storeContexts: getStoreContexts(), serviceOptionIds: CART_OPTIONS });
    if (!getIsAuthenticated()) return undefined;
    if (openCarts.length) response = await postLines(request, openCarts);
  }
  if (isRequestCanceled(response.error)) return undefined;
  // An update whose answer was lost may have been made. Called a failure, "Reorder" would be pressed and add twice.
  if (mayHaveBeenCarriedOut(response) && !request.isOrderCart) {
    const held = await cartApi.fetchCarts({ storeContexts: getStoreContexts(), serviceOptionIds: CART_OPTIONS });
    if (isRequestCanceled(held.error)) return undefined;
    if (held.ok && holdsLines(held.result, linesToSend(request))) response = held;
  }

  const body = response.result ?? response.error?.response?.data;
  if (body?.requiresAddressChangeFlow && isUserFeatureFlagEnabled(FeatureFlagKey.EnableAddressSynchronization)) {
    followChangedAddress();
    return undefined;
  }

  if (!response.ok) {
    showFailureToast(response.error?.status);
    await reloadAfterFailure();
    return undefined;
  }

  const result = handleResult(response.result);
  if (!request.isOrderCart) takeCartIds(result);
  if (wasOrdered) {
    showFailureToast(CART_BELONGS_TO_ORDER);
    await reloadAfterFailure();
  } else retryFailedReload();
  return result;
}

function postLines(request: CartUpdateRequest, carts: DeliveryCart[]) {
  const deliveryAddressId = selectDeliveryAddressId(deliveryState());
  return postUpdate({ carts: buildCartPayload(carts, linesToSend(request)), deliveryAddressId }, request);
}

function postUpdate(payload: Payload, { isOrderCart, inPlaceEdit, isNaiveUpdate }: Partial<CartUpdateRequest>) {
  const body = { ...payload, storeContexts: getStoreContexts() };
  return isOrderCart ? cartApi.updateOrderCart(body, true, inPlaceEdit) : cartApi.updateCart(body, isNaiveUpdate);
}

function holdsLines({ carts }: CartsResponse, lines: LineItem[]): boolean {
  const linesOf = (option?: serviceOptionId) =>
    carts?.find(({ item }) => item.serviceOptionId === option)?.item.lineItems ?? [];
  return lines.every((line) => {
    const held = linesOf(line.serviceOptionId).find((each) => isSameLine(each, line));
    return (held?.quantity ?? 0) === line.quantity;
  });
}

function showFailureToast(status?: number) {
  if (status === OUT_OF_STOCK) showErrorToast('The item is currently out of stock and cannot be added to your basket.');
  else if (status === CART_BELONGS_TO_ORDER) showErrorToast('This cart is related to an order and cannot be updated.');
  else showUpdateFailedToast();
}

/** A cart that the update has made is known by the server's id from now on. The lines stay the customer's. */
function takeCartIds({ newSixtyMinCart, newOneDayCart }: CartUpdateResult) {
  for (const local of getLocalCarts()) {
    const server = [newSixtyMinCart, newOneDayCart].find((cart) => cart.serviceOptionId === local.serviceOptionId);
    if (server?.id && server.id !== local.id) storeCart({ ...server, lineItems: local.lineItems }, true);
  }
}

/** The server has not applied the change. The queue goes on while the customer reads of the new address. */
async function followChangedAddress() {
  try {
    const { AddressSynchronization } = await import('../../addresses/AddressSynchronization');
    await AddressSynchronization.synchronizeCustomerAddress();
  } catch (error) {
    captureException(error);
  }
  if (!getIsAuthenticated()) return;
  showUpdateFailedToast();
  reloadWhenIdle();
}
