import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { whenSigningOut } from 'kad-engine';
import { serviceOptionId } from '../../../serviceOptions';
import { getIsAuthenticated } from '../../../session/signedIn';
import { deliveryActions, deliveryState } from '../../../store';
import { cartApi } from '../api';
import { CLPEStatus } from '../constants';
import { emptyCart } from '../emptyCart';
import { checkForMultipleCartsCreated } from '../lineItems';
import { CART_OPTIONS, type CartPair, cartsToArray, getCartIds, type MaybeCart } from '../rules/carts';
import {
  getCanBeMergedFromResponse,
  getCheckoutStatusFromResponse,
  mapCartResponseToCart,
  mapFetchCartsResponse,
} from '../rules/responses';
import { getCartByServiceOptionId } from './fetchCarts';
import {
  getCartForServiceOption,
  getStoreContexts,
  hasPendingChanges,
  noteLocalChange,
  storeCart,
  watchForChanges,
} from './localCarts';
import { CartUpdateQueue, IDLE_POLL_MS } from './updateQueue';

// Brings the server's carts into the store, without ever undoing a change that the server has yet to hear of.

interface PromotionsFetch {
  cartIds: string[];
  /** The server's lines win, not only its discounts. */
  replace?: boolean;
  abortSignal?: AbortSignal;
  /** From `watchForChanges`, where the fetch goes on from an earlier one or runs inside an update. */
  hasChanged?: () => boolean;
}

const NO_CARTS = { sixtyMinCart: null, oneDayCart: null };

/** The carts in the store may differ from the server's until both have been loaded again. */
let isReloadDue = false;
let hasSetupFailed = false;
let reloadTimer: ReturnType<typeof setInterval> | undefined;

/** Gives the carts that came. While a newer update waits it fetches nothing: that update will. */
export async function refreshCartsWithPromotions({
  cartIds,
  replace = false,
  abortSignal,
  hasChanged = watchForChanges(),
}: PromotionsFetch): Promise<DeliveryCart[]> {
  if (CartUpdateQueue.getQueueBusy()) {
    if (replace) reloadWhenIdle();
    return [];
  }
  const refreshCart = async (id: string) => {
    const { result } = await cartApi.getCartWithPromotions(id, getStoreContexts(), undefined, abortSignal);
    if (!result?.item || result.failureCode === CLPEStatus.FAILED || abortSignal?.aborted) return [];
    const cart = mapCartResponseToCart(result);
    if (replace) takeServerCarts([cart], hasChanged());
    else storeCart(cart, false);
    return [cart];
  };
  return (await Promise.all(cartIds.filter(Boolean).map(refreshCart))).flat();
}

/** Outdated carts give their discounts only, and are loaded again when the customer's changes are through. */
export function takeServerCarts(carts: DeliveryCart[], areOutdated: boolean) {
  for (const cart of carts) {
    const local = getCartForServiceOption(cart.serviceOptionId);
    const isSameCart = local.id === cart.id;
    const isOlder = isSameCart && (cart.cartVersion ?? Infinity) < (local.cartVersion ?? 0);
    if (!isOlder && (isSameCart || !areOutdated)) storeCart(cart, !areOutdated);
  }
  if (areOutdated) reloadWhenIdle();
  else deliveryActions().cart.updateHaveCartsLoaded(true);
}

/** Fetches both carts and stores what the server says of the two together. */
async function fetchBothCarts(abortSignal?: AbortSignal) {
  const query = { storeContexts: getStoreContexts(), serviceOptionIds: CART_OPTIONS };
  const { result } = await cartApi.fetchCarts(query, abortSignal);
  if (!result || abortSignal?.aborted) return undefined;
  const { updateCartsCanBeMerged, updateCombinedCheckout } = deliveryActions().cart;
  updateCartsCanBeMerged(getCanBeMergedFromResponse(result));
  updateCombinedCheckout(getCheckoutStatusFromResponse(result));
  return mapFetchCartsResponse(result);
}

/** Fetches both carts and shows them without waiting for their promotions. */
export async function replaceBothCarts() {
  const hasChanged = watchForChanges();
  const carts = await fetchBothCarts();
  if (!carts) return undefined;
  takeServerCarts(
    [...cartsToArray(carts.sixtyMinCart, carts.oneDayCart), ...cartsThatServerLacks(carts)],
    hasChanged(),
  );
  return carts;
}

/** Empty ones, for what the store still holds of a cart that has been ordered on another phone. */
const cartsThatServerLacks = ({ sixtyMinCart, oneDayCart }: CartPair): DeliveryCart[] => [
  ...(sixtyMinCart ? [] : [emptyCart(serviceOptionId.SixtyMinute)]),
  ...(oneDayCart ? [] : [emptyCart(serviceOptionId.OneDay)]),
];

/** The first load, for the start-up and a first address. */
export async function setupCarts(): Promise<void> {
  const carts = await replaceBothCarts();
  hasSetupFailed = !carts;
  if (!carts) {
    isReloadDue = true;
    return;
  }
  if (checkForMultipleCartsCreated(carts.sixtyMinCart, carts.oneDayCart)) {
    deliveryActions().multiCart.updateHasCreatedMultipleCartsBefore(true);
  }
  refreshCartsWithPromotions({ cartIds: getCartIds(carts), replace: true });
}

/** The basket looks empty then, whatever the server holds. */
export const hasFirstLoadFailed = () => hasSetupFailed && !deliveryState().cart.haveCartsLoaded;

/** Takes in the carts that another call has just returned. */
export function updateCartsAndGetPromotions(sixtyMinCart?: MaybeCart, oneDayCart?: MaybeCart): void {
  noteLocalChange();
  takeServerCarts(cartsToArray(sixtyMinCart, oneDayCart), hasPendingChanges());
  refreshCartsWithPromotions({ cartIds: getCartIds({ sixtyMinCart, oneDayCart }), replace: true });
}

export async function getAndUpdateCart(option: serviceOptionId): Promise<DeliveryCart | null> {
  const hasChanged = watchForChanges();
  const cart = await getCartByServiceOptionId(option);
  deliveryActions().cart.updateCartsCanBeMerged(cart?.canBeMerged ?? false);
  if (cart) await refreshCartsWithPromotions({ cartIds: [cart.id], replace: true, hasChanged });
  return cart;
}

/** Gives two nulls when the carts could not be fetched. */
export const getAndUpdateAllCarts = (abortSignal?: AbortSignal) => loadAllCarts(watchForChanges(), abortSignal);

export async function refreshCarts(failedLineItems?: LineItem[], abortSignal?: AbortSignal): Promise<DeliveryCart[]> {
  if (failedLineItems) return (await Promise.all(CART_OPTIONS.map(getAndUpdateCart))).filter((cart) => !!cart);
  const { sixtyMinCart, oneDayCart } = await getAndUpdateAllCarts(abortSignal);
  return cartsToArray(sixtyMinCart, oneDayCart);
}

/** For a running update that has failed: shows again what the server holds. */
export async function reloadAfterFailure() {
  isReloadDue = true;
  if (hasPendingChanges(true)) reloadWhenIdle();
  else await loadAllCarts(watchForChanges(true));
}

/** The carts reach the store only through their promotions, so that no price shows without its discount. */
async function loadAllCarts(hasChanged: () => boolean, abortSignal?: AbortSignal) {
  const carts = await fetchBothCarts(abortSignal);
  if (!carts) return NO_CARTS;
  const cartIds = getCartIds(carts);
  const priced = await refreshCartsWithPromotions({ cartIds, replace: true, abortSignal, hasChanged });
  if (abortSignal?.aborted) return NO_CARTS;
  if (priced.length === cartIds.length) {
    isReloadDue = false;
    takeServerCarts(cartsThatServerLacks(carts), hasChanged());
  }
  return carts;
}

export function reloadWhenIdle() {
  isReloadDue = true;
  reloadTimer ??= setInterval(() => {
    if (hasPendingChanges()) return;
    stopWaitingForIdle();
    if (isReloadDue) getAndUpdateAllCarts();
  }, IDLE_POLL_MS);
}

/** A reload that failed is tried again at the next sign of a working network. */
export function retryFailedReload() {
  if (isReloadDue && getIsAuthenticated()) reloadWhenIdle();
}

function stopWaitingForIdle() {
  clearInterval(reloadTimer);
  reloadTimer = undefined;
}

whenSigningOut(() => {
  hasSetupFailed = false;
  stopWaitingForIdle();
  isReloadDue = false;
});
