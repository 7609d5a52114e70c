import type { StoreContext } from 'kad-contracts/catalogue';
import type { Coordinates } from 'kad-contracts/common';
import type { DeliveryCart } from 'kad-contracts/orders';
import { rememberCustomer } from 'kad-engine';
import { catalogueApi } from '../../../shop/catalogue/api';
import { deliveryActions, deliveryState } from '../../../store';
import { cartApi } from '../../cart/api';
import { mapCartResponseToCart } from '../../cart/rules/responses';
import { refreshPromotions, sendChanges, tellUpdateFailed } from './sync';

interface LoadedCart {
  cart: DeliveryCart;
  rollingDifference: number;
}

/** Loads the server's working copies of an order's carts. False when none came. */
export async function setupCarts(cartIds: string[], coordinates?: Coordinates): Promise<boolean> {
  const { ok, result } = await catalogueApi.getStoreContexts(coordinates);
  if (!ok) return false;
  const storeContexts = result.items ?? [];
  const loaded = (await Promise.all(cartIds.map((id) => fetchCart(id, storeContexts)))).filter((each) => !!each);
  if (!loaded.length) return false;
  deliveryActions().orderCart.updateStoreContexts(storeContexts);
  keepCarts(loaded);
  return true;
}

/** Loses nothing: waiting changes are sent first, and a cart that cannot be fetched stays as it is. */
export async function refreshCarts() {
  if (!(await sendChanges())) return;
  const isSameCustomer = rememberCustomer();
  const { carts, storeContexts, serverState, orderGroupId } = deliveryState().orderCart;
  const fetched = await Promise.all(carts.map(({ id }) => fetchCart(id, storeContexts)));
  if (!isSameCustomer() || deliveryState().orderCart.orderGroupId !== orderGroupId) return;
  if (fetched.includes(undefined)) tellUpdateFailed();
  const asItIs = (cart: DeliveryCart) => ({
    cart,
    rollingDifference: serverState.rollingDifferences[cart.serviceOptionId] ?? 0,
  });
  keepCarts(carts.map((cart, index) => fetched[index] ?? asItIs(cart)));
}

async function fetchCart(id: string, storeContexts: StoreContext[]): Promise<LoadedCart | undefined> {
  const { result } = await cartApi.fetchCarts({ storeContexts, targetCart: id });
  const entry = result?.carts?.find(({ item }) => item.id === id);
  return entry && { cart: mapCartResponseToCart(entry), rollingDifference: result?.rollingDifference ?? 0 };
}

function keepCarts(loaded: LoadedCart[]) {
  deliveryActions().orderCart.replaceCarts({
    carts: loaded.map(({ cart }) => cart),
    rollingDifferences: Object.fromEntries(loaded.map((each) => [each.cart.serviceOptionId, each.rollingDifference])),
  });
  refreshPromotions();
}
