/*
 * Reloads both carts after an address change, then their promotions once the update queue is idle.
 */
import { captureException } from 'kad-engine';
import { getCartIds } from '../rules/carts';
import { getStoreContexts, noteLocalChange } from './localCarts';
import { refreshCartsWithPromotions, reloadWhenIdle, replaceBothCarts } from './refresh';
import { waitForIdleQueue } from './updateQueue';

/** The carts' step of an address change that was made elsewhere. */
export const CartService = {
  async refreshCarts(): Promise<void> {
    if (!getStoreContexts().length) return;
    // Must precede the fetch: answers to older fetches then count as outdated, while this one's
    // watch starts at the new revision.
    noteLocalChange();
    const carts = await replaceBothCarts();
    if (carts) await refreshCartTotals(getCartIds(carts));
  },
};

async function refreshCartTotals(cartIds: string[]) {
  if (await waitForIdleQueue()) {
    await refreshCartsWithPromotions({ cartIds, replace: true });
    return;
  }
  captureException(new Error('Cart totals not recalculated after address change: cart queue still busy'));
  // Loads both carts again, promotions included, once no change is pending.
  reloadWhenIdle();
}
