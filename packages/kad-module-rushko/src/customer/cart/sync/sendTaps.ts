/*
 * Cart changes that the store already shows are sent here, and the server's answer is merged back.
 * Changes pass through the debounce, which hands the gathered request to sendAndMerge. The answer
 * first updates the store, then the carts are loaded again with their promotions, and the toast
 * about free delivery comes last because it needs a reloaded cart. An update without a result ends
 * the path at once.
 */
import { clearCart as trackCartCleared } from '../../../shop/catalogue/marketing';
import { deliveryActions } from '../../../store';
import { showFreeDeliveryThresholdToasty } from '../messages/freeDeliveryToast';
import { explainTwoDeliveries } from '../messages/twoDeliveries';
import { cartHasItems, getCartIds } from '../rules/carts';
import type { CartUpdateResult } from '../rules/responses';
import { debounceCartUpdate } from './debounce';
import { storeCart, watchForChanges } from './localCarts';
import { refreshCartsWithPromotions } from './refresh';
import { sendCartUpdate } from './sendCartUpdate';
import { CartUpdateQueue } from './updateQueue';
import type { CartUpdateRequest } from './updateRequest';

/** Sends a change that the store already shows, together with those that follow within half a second. */
export const sendDebounced = (request: CartUpdateRequest) => debounceCartUpdate(request, sendAndMerge);

async function sendAndMerge(request: CartUpdateRequest) {
  const result = await sendCartUpdate(request);
  if (!result) return;
  applyCartUpdateResult(result);

  const { tap } = request;
  const carts = await refreshCartsWithPromotions({
    cartIds: getCartIds({ sixtyMinCart: result.newSixtyMinCart, oneDayCart: result.newOneDayCart }),
    replace: tap?.isLineItemRemoved,
    hasChanged: watchForChanges(true),
  });
  const changedCart = carts.find((cart) => cart.serviceOptionId === tap?.serviceOptionId);
  // While another update is announced or waits, no toast shows, since the total may be about to
  // change.
  if (tap && changedCart && !CartUpdateQueue.getQueueBusy()) showFreeDeliveryThresholdToasty(tap, changedCart);
}

/** The quantities stay the customer's: the next tap may already have changed them. */
function applyCartUpdateResult(result: CartUpdateResult) {
  const { newSixtyMinCart, newOneDayCart } = result;
  const { cart } = deliveryActions();
  cart.updateCartsCanBeMerged(result.canBeMerged);
  cart.updateCombinedCheckout(result);
  cart.updatePreviousSixtyMinCart(newSixtyMinCart);
  cart.updatePreviousOneDayCart(newOneDayCart);
  storeCart(newSixtyMinCart, false);
  storeCart(newOneDayCart, false);

  // One empty cart is no cleared basket: with items left in the other, nothing is tracked.
  if (!cartHasItems(newSixtyMinCart) && !cartHasItems(newOneDayCart)) trackCartCleared();
  explainTwoDeliveries();
}
