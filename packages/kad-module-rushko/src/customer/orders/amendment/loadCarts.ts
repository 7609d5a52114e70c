import type { StoreContext } from 'kad-contracts/catalogue';
import type { Coordinates } from 'kad-contracts/common';
import { catalogueApi } from '../../../shop/catalogue/api';
import { deliveryActions } from '../../../store';
import { cartApi } from '../../cart/api';
import { mapCartResponseToCart } from '../../cart/rules/responses';
import { refreshPromotions, sendChanges, tellUpdateFailed } from './sync';

/** Loads the server's working copies of an order's carts. False when none came. */
export async function setupCarts(cartIds: string[], coordinates?: Coordinates): Promise<boolean> {
  const { ok, result } = await catalogueApi.getStoreContexts(coordinates);
  if (!ok) return false;
  const storeContexts = result.items ?? [];
  const loaded = (await Promise.all(cartIds.map((id) => fetchCart(id, storeContexts)))).filter((each) => !!each);
  if (!loaded.length) return false;
  deliveryActions().orderCart.updateStoreContexts(storeContexts);
  deliveryActions().orderCart.replaceCarts({
    carts: loaded.map(({ cart }) => cart),
    rollingDifferences: Object.fromEntries(loaded.map((each) => [each.cart.serviceOptionId, each.rollingDifference])),
  });
  refreshPromotions();
  return true;
}

async function fetchCart(id: string, storeContexts: StoreContext[]) {
  const { result } = await cartApi.fetchCarts({ storeContexts, targetCart: id });
  const entry = result?.carts?.find(({ item }) => item.id === id);
  return entry && { cart: mapCartResponseToCart(entry), rollingDifference: result?.rollingDifference ?? 0 };
}

/** After a while in another app. A cart that cannot be fetched stays as it is. */
export async function refreshCarts() {
  if ((await sendChanges()) && !(await refreshPromotions())) tellUpdateFailed();
}
