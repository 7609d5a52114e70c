import { withLoader } from 'kad-engine';
import { refreshCarts, waitForCarts, waitForNews } from '../../../customer/cart/confirmedCarts';
import { sendChanges, wasRefused } from '../../../customer/cart/sendChanges';
import { deliveryState } from '../../../store';

/** The longest that the checkout waits for basket changes still on their way. */
const MAX_WAIT_FOR_CART_UPDATES_MS = 5000;

/** The server judges a cart only by the changes that have reached it. */
export async function settleCartsBeforeCheckout(): Promise<void> {
  const changes = deliveryState().cart.openChanges;
  if (!changes.length) return;
  await withLoader(async () => {
    const sending = sendChanges();
    const timeLimit = new Promise((resolve) => setTimeout(resolve, MAX_WAIT_FOR_CART_UPDATES_MS));
    await Promise.race([sending, timeLimit]);
    const refresh = refreshCarts();
    // The answer to changes that the server has taken tells what is sold out, and only the discounts follow.
    const areTaken = () => !deliveryState().cart.isCartUpdating && !changes.some(wasRefused);
    const news = sending.then(() => (areTaken() ? waitForNews(refresh) : refresh));
    await waitForCarts(Promise.race([news, refresh]));
  });
}
