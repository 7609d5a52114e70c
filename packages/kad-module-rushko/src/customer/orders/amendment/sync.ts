import type { DeliveryCart } from 'kad-contracts/orders';
import { whenSigningOut } from 'kad-engine';
import { reportFailure } from '../../../api/reportFailure';
import { deliveryActions, deliveryState } from '../../../store';
import { cartApi } from '../../cart/api';
import { showErrorToast } from '../../cart/messages/toasts';
import { buildCartPayload } from '../../cart/rules/payloads';
import { mapCartResponseToCart } from '../../cart/rules/responses';
import { getSingleOrderGroupAndCommitToStore } from '../loading/singleGroup';
import { selectAddressByOrderGroupId } from '../selectors';
import { quantityIn } from './slice';

// Every update carries all carts of the change, so only one runs at a time: an older one could undo a newer one.

const UPDATE_DELAY_MS = 500;
const PROMOTIONS_DELAY_MS = 1000;

/** Counts the customer's changes. An answer counts only while there has been none since its request. */
let revision = 0;
let hasUnsentChanges = false;
let timer: ReturnType<typeof setTimeout> | undefined;
let lastUpdate = Promise.resolve(true);

export const tellUpdateFailed = () => showErrorToast('Something went wrong while updating your cart.');

function schedule(step: () => unknown, delay: number) {
  clearTimeout(timer);
  timer = setTimeout(step, delay);
}

/** After a change in the store: sends it once the customer has stopped tapping. */
export function scheduleUpdate() {
  revision++;
  hasUnsentChanges = true;
  schedule(sendChanges, UPDATE_DELAY_MS);
}

/** Sends what waits or has failed, after the update under way. False when that fails, which has then been told. */
export function sendChanges(): Promise<boolean> {
  lastUpdate = lastUpdate.then(sendUpdate, sendUpdate);
  return lastUpdate;
}

/** Drops what waits, and the answers that are still to come. */
export function dropChanges() {
  clearTimeout(timer);
  revision++;
  hasUnsentChanges = false;
}

whenSigningOut(dropChanges);

async function sendUpdate() {
  if (!hasUnsentChanges) return true;
  clearTimeout(timer);
  const sentRevision = revision;
  const { carts, storeContexts, orderGroupId } = deliveryState().orderCart;
  const deliveryAddressId = selectAddressByOrderGroupId(orderGroupId ?? '')(deliveryState())?.identifier ?? '';
  const response = await cartApi.updateCart({ carts: buildCartPayload(carts), deliveryAddressId, storeContexts });
  reportFailure(response, 'Failed to update the carts of a changed order');

  if (!response.ok) {
    if (hasUnsentChanges) tellUpdateFailed();
    // The shop may have let the order go on.
    if (orderGroupId) getSingleOrderGroupAndCommitToStore(orderGroupId);
    return false;
  }
  if (revision !== sentRevision) return true;
  hasUnsentChanges = false;
  for (const cart of response.result.carts?.map(mapCartResponseToCart) ?? []) {
    if (carts.some(({ id }) => id === cart.id)) acceptCart(cart);
  }
  schedule(refreshPromotions, PROMOTIONS_DELAY_MS);
  return true;
}

/** The server has seen every change, so its quantities hold, also where it has lowered one. */
function acceptCart(cart: DeliveryCart) {
  const { updateCartLineItem, updateCart } = deliveryActions().orderCart;
  const cartServiceOption = cart.serviceOptionId;
  for (const line of deliveryState().orderCart.localState[cartServiceOption] ?? []) {
    updateCartLineItem({ cartServiceOption, lineItem: { ...line, quantity: quantityIn(cart, line) } });
  }
  updateCart(cart);
}

/** Renews each cart's deals and what it costs more or less. False unless all are up to date afterwards. */
export async function refreshPromotions(): Promise<boolean> {
  if (!hasUnsentChanges) clearTimeout(timer);
  const askedRevision = revision;
  const { carts, storeContexts } = deliveryState().orderCart;
  const responses = await Promise.all(carts.map(({ id }) => cartApi.getCartWithPromotions(id, storeContexts)));
  if (revision !== askedRevision) return false;

  const { updateCartPromotions, updateCartRollingDifference } = deliveryActions().orderCart;
  for (const { result } of responses) {
    if (!result?.item) continue;
    updateCartPromotions(result.item);
    const rollingDifference = result.rollingDifference ?? 0;
    updateCartRollingDifference({ cartServiceOption: result.item.serviceOptionId, rollingDifference });
  }
  return responses.every(({ result }) => result?.item);
}
