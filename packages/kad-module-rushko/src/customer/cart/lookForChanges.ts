import type { CartsResponse, DeliveryCart } from 'kad-contracts/orders';
import { type APIResponse, handleApiSuccess, notSent } from 'kad-engine';
import { holdsLine, type OpenChange } from './openChanges';

/**
 * For an update whose answer was lost: whether it was made. `load` brings the server's carts into the store, and gives
 * nothing when they can't be had.
 */
export async function lookForChanges(
  changes: OpenChange[],
  load: () => Promise<DeliveryCart[] | undefined>,
): Promise<APIResponse<CartsResponse | false>> {
  const carts = await load();
  if (!carts) return notSent('The carts could not be loaded');
  return handleApiSuccess(changes.every(({ line }) => holdsLine(carts, line)) && {});
}
