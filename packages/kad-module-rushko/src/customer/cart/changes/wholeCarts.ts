/*
 * Handles changes that concern a cart as a whole: forgetting it, clearing it, merging two, and
 * rewriting the backup choice on its lines. Clearing and merging note a local change first, then
 * queue their server call through `enqueueAfterTaps` inside `asCartUpdate`. The answer goes into
 * the store, or a reload takes its place when the call failed or the carts changed meanwhile.
 */
import { isRequestCanceled, mayHaveBeenCarriedOut } from 'kad-engine';
import { serviceOptionId } from '../../../serviceOptions';
import { findProductById, type Product } from '../../../shop/catalogue/product';
import { deliveryActions, deliveryState } from '../../../store';
import { cartApi } from '../api';
import { handleCartRemoval } from '../basketEvents';
import { emptyCart } from '../emptyCart';
import { asRemoved } from '../lineItems';
import { showUpdateFailedToast } from '../messages/toasts';
import { cartsToArray, getNumberOfDeliveries, type MaybeCart } from '../rules/carts';
import { getReplacementPreferenceId } from '../rules/payloads';
import { mapFetchCartsResponse, splitCartsFromResponse } from '../rules/responses';
import { enqueueAfterTaps } from '../sync/debounce';
import {
  asCartUpdate,
  getCartForServiceOption,
  getStoreContexts,
  noteLocalChange,
  overwriteCart,
  watchForChanges,
} from '../sync/localCarts';
import { getAndUpdateAllCarts, reloadAfterFailure, reloadWhenIdle, updateCartsAndGetPromotions } from '../sync/refresh';
import { sendCartUpdate } from '../sync/sendCartUpdate';

/** Forgets a cart that has become an order. The server is not told. */
export function deleteCart(option: serviceOptionId): void {
  noteLocalChange();
  overwriteCart(emptyCart(option));
}

/** Takes a whole delivery out of the basket. */
export async function clearCart(option: serviceOptionId): Promise<void> {
  const { clearSixtyMinCart, clearOneDayCart } = deliveryActions().cart;
  // Any other option, such as Digital, has no cart here to clear, so nothing is reported or sent.
  if (option !== serviceOptionId.SixtyMinute && option !== serviceOptionId.OneDay) return;
  // The event reads the cart from the store, so it must come before the clearing below.
  handleCartRemoval(option, getCartForServiceOption(option));
  noteLocalChange();
  if (option === serviceOptionId.SixtyMinute) clearSixtyMinCart();
  else clearOneDayCart();
  // The store is already cleared at this point; the customer doesn't wait for the server.
  await asCartUpdate(() => enqueueAfterTaps(() => clearOnServer(option)));
}

/** The server's lines are read first: it may hold some that this phone has not seen. */
async function clearOnServer(option: serviceOptionId) {
  // The watch starts before the first call, so that `hasChanged` below covers the time of both the
  // read and the update.
  const hasChanged = watchForChanges(true);
  const response = await cartApi.fetchCarts({ storeContexts: getStoreContexts(), serviceOptionIds: [option] });
  // A cancelled read ends quietly, without the toast and reload of a real failure.
  if (isRequestCanceled(response.error)) return;
  if (!response.ok) {
    showUpdateFailedToast();
    await reloadAfterFailure();
    return;
  }
  const { sixtyMinCart, oneDayCart } = mapFetchCartsResponse(response.result);
  const isSixtyMin = option === serviceOptionId.SixtyMinute;
  const lines = (isSixtyMin ? sixtyMinCart : oneDayCart)?.lineItems ?? [];
  // Removal is an ordinary update in which each line the server holds has quantity 0.
  const result = await sendCartUpdate({ lineItems: lines.map(asRemoved) });
  if (!result) return;

  const { updateCartsCanBeMerged, updateCombinedCheckout } = deliveryActions().cart;
  updateCartsCanBeMerged(result.canBeMerged);
  updateCombinedCheckout(result);
  // The answer is older than a change made while it was on its way; writing it would undo that
  // change on screen, so a reload is asked for instead.
  if (hasChanged()) reloadWhenIdle();
  else overwriteCart(isSixtyMin ? result.newSixtyMinCart : result.newOneDayCart);
}

/** Makes one delivery of the two. */
export async function handleMergeCarts(cartIds: string[]): Promise<boolean> {
  noteLocalChange();
  const response = await asCartUpdate(() =>
    enqueueAfterTaps(() => cartApi.mergeCart({ basket: { cartIds }, storeContexts: getStoreContexts() })),
  );
  if (!response || isRequestCanceled(response.error)) return false;
  if (!response.ok) {
    // A failed call may still have merged the carts, so the outcome is looked up before failure is
    // reported.
    if (mayHaveBeenCarriedOut(response) && (await turnsOutMerged())) return true;
    reloadWhenIdle();
    return false;
  }
  const { sixtyMinCart, oneDayCart } = deliveryState().cart;
  const merged = splitCartsFromResponse(response.result, sixtyMinCart.id, oneDayCart.id);
  if (merged) updateCartsAndGetPromotions(merged.sixty, merged.oneDay);
  return true;
}

/**
 * Exactly one delivery counts as merged; none or two do not.
 */
const turnsOutMerged = async () => getNumberOfDeliveries(await getAndUpdateAllCarts()) === 1;

/** Writes each product's backup choice into its lines, in the given carts as the store holds them now. */
export function addReplacementIdsToLineItems(
  sixtyMinCart: MaybeCart,
  oneDayCart: MaybeCart,
  products?: Product[] | null,
) {
  if (!products) return;
  for (const given of cartsToArray(sixtyMinCart, oneDayCart)) {
    // The given cart only names the service option; lines and replacement options come from the
    // store, so newer changes there survive.
    const cart = getCartForServiceOption(given.serviceOptionId);
    const lineItems = (cart.lineItems ?? []).map((line) => ({
      ...line,
      replacementPreferenceId: getReplacementPreferenceId(findProductById(products, line), cart.replacementOptions),
    }));
    overwriteCart({ ...cart, lineItems });
  }
}
