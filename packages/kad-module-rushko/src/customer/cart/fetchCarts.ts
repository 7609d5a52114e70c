/*
 * Fetches carts through the cart API and maps them to the app's records; the two single-cart
 * lookups narrow the query, then search the returned list.
 */
import type { StoreContext } from 'kad-contracts/catalogue';
import type { DeliveryCart } from 'kad-contracts/orders';
import type { serviceOptionId } from '../../serviceOptions';
import { cartApi } from './api';
import { getStoreContexts } from './confirmedCarts';
import { mapCartResponseToCart } from './rules/responses';

// Plain reads: they leave the store alone, and give nothing when the call fails.

interface CartsWanted {
  storeContexts: StoreContext[];
  cartId?: string;
  serviceOptionIds?: serviceOptionId[];
}

export async function getCarts({ cartId: targetCart, ...query }: CartsWanted): Promise<DeliveryCart[]> {
  const { result } = await cartApi.fetchCarts({ ...query, targetCart });
  // Each cart keeps the `canBeMerged` of its own entry, added after the mapping.
  return (result?.carts ?? []).map((entry) => ({ ...mapCartResponseToCart(entry), canBeMerged: entry.canBeMerged }));
}

export async function getCartById(cartId: string): Promise<DeliveryCart | null> {
  const carts = await getCarts({ storeContexts: getStoreContexts(), cartId });
  // The answer is searched by id, not taken by position. Null means either a failed call or no
  // such cart.
  return carts.find(({ id }) => id === cartId) ?? null;
}

export async function getCartByServiceOptionId(option: serviceOptionId): Promise<DeliveryCart | null> {
  const carts = await getCarts({ storeContexts: getStoreContexts(), serviceOptionIds: [option] });
  return carts.find((cart) => cart.serviceOptionId === option) ?? null;
}
