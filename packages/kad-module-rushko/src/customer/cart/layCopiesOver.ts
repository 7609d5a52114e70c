import type { DeliveryCart } from 'kad-contracts/orders';
import { cartApi } from './api';
import { mapCartResponseToCart } from './rules/responses';

type Transfer = Parameters<typeof cartApi.transferDummyCarts>[0];

/** Lays copies, priced for other stores, over their carts, and gives those. None when that failed. */
export async function layCopiesOver(transfer: Transfer): Promise<DeliveryCart[]> {
  let outcome = await cartApi.transferDummyCarts(transfer);
  // Laid over a second time, they come to the same.
  if (outcome !== 'signed out' && outcome.state === 'unknown') outcome = await cartApi.transferDummyCarts(transfer);
  if (outcome === 'signed out' || outcome.state !== 'done') return [];
  return (outcome.result.carts ?? []).map(mapCartResponseToCart);
}
