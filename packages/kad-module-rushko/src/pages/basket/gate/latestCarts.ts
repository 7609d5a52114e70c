import { withLoader } from 'kad-engine';
import { refreshCarts, waitForCarts } from '../../../customer/cart/confirmedCarts';
import { sendChanges } from '../../../customer/cart/sendChanges';
import { deliveryState } from '../../../store';

/** The longest that the checkout waits for basket changes still on their way. */
const MAX_WAIT_FOR_CART_UPDATES_MS = 5000;

/** The server judges a cart only by the changes that have reached it. */
export async function settleCartsBeforeCheckout(): Promise<void> {
  if (!deliveryState().cart.isCartUpdating) return;
  await withLoader(async () => {
    const timeLimit = new Promise((resolve) => setTimeout(resolve, MAX_WAIT_FOR_CART_UPDATES_MS));
    await Promise.race([sendChanges(), timeLimit]);
    await waitForCarts(refreshCarts());
  });
}
