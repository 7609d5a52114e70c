import { withLoader } from 'kad-engine';
import type { CartPair } from '../../../customer/cart/rules/carts';
import { getAndUpdateAllCarts } from '../../../customer/cart/sync/refresh';
import { waitForIdleQueue } from '../../../customer/cart/sync/updateQueue';
import { deliveryState } from '../../../store';

/** The longest that the checkout waits for basket changes still on their way. */
const MAX_WAIT_FOR_CART_UPDATES_MS = 5000;

const POLL_MS = 100;

const isCartUpdating = () => deliveryState().cart.isCartUpdating;

/** Gives no carts when they could not be fetched. */
export async function getLatestCarts(): Promise<CartPair> {
  await waitForIdleQueue();
  return getAndUpdateAllCarts();
}

/** The server judges a cart only by the changes that have reached it. */
export async function settleCartsBeforeCheckout(): Promise<CartPair | undefined> {
  if (!isCartUpdating()) return undefined;
  return withLoader(async () => {
    const deadline = Date.now() + MAX_WAIT_FOR_CART_UPDATES_MS;
    while (isCartUpdating() && Date.now() < deadline) await new Promise((resolve) => setTimeout(resolve, POLL_MS));
    return getLatestCarts();
  });
}
