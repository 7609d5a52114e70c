import type { StoreContext } from 'kad-contracts/catalogue';
import type { DeliveryAddress } from 'kad-contracts/customer';
import type { DeliveryCart } from 'kad-contracts/orders';
import { isRequestCanceled, logger, mayHaveBeenCarriedOut } from 'kad-engine';
import { cartApi } from '../../customer/cart/api';
import { emptyCart } from '../../customer/cart/emptyCart';
import { type CartPair, findCartsByServiceOption } from '../../customer/cart/rules/carts';
import { mapCartResponseToCart } from '../../customer/cart/rules/responses';
import { noteLocalChange } from '../../customer/cart/sync/localCarts';
import { reloadWhenIdle } from '../../customer/cart/sync/refresh';
import { waitForIdleQueue } from '../../customer/cart/sync/updateQueue';
import { serviceOptionId } from '../../serviceOptions';
import { deliveryActions, deliveryState } from '../../store';

/** Copies of the carts, priced for other stores; none when that fails. The carts themselves stay as they are. */
export async function getDummyCarts(storeContexts: StoreContext[]): Promise<DeliveryCart[]> {
  // The copies would lack a change that is still on its way.
  if (!(await waitForIdleQueue())) return [];
  const { sixtyMinCart, oneDayCart } = deliveryState().cart;
  const { result } = await cartApi.updateCartAddress({
    storeContexts,
    basket: { cartIds: [sixtyMinCart.id, oneDayCart.id] },
  });
  return result?.carts?.map(({ item }) => item) ?? [];
}

/** Lays the copies over the carts, on the server and in the store. Nothing when the server has not said that it did. */
export async function moveCarts(
  dummyCarts: DeliveryCart[],
  address: DeliveryAddress,
  storeContexts: StoreContext[],
): Promise<CartPair | undefined> {
  const { sixtyMinCart: previousSixtyMinCart, oneDayCart: previousOneDayCart } = deliveryState().cart;
  const response = await cartApi.transferDummyCarts({
    fromCartIds: dummyCarts.map(({ id }) => id),
    toCartIds: [previousOneDayCart.id, previousSixtyMinCart.id].filter(Boolean),
    newDeliveryAddressId: address.identifier,
    storeContexts,
  });
  if (isRequestCanceled(response.error)) return undefined;
  if (!response.result?.carts) {
    logger.warn('Failed to update cart delivery address:', { error: response.error?.message });
    // The address stays, so carts that have moved after all are fetched for its stores again.
    if (mayHaveBeenCarriedOut(response)) reloadWhenIdle();
    return undefined;
  }

  const moved = findCartsByServiceOption(response.result.carts.map(mapCartResponseToCart));
  const carts = {
    sixtyMinCart: moved.sixtyMinCart ?? emptyCart(serviceOptionId.SixtyMinute),
    oneDayCart: moved.oneDayCart ?? emptyCart(serviceOptionId.OneDay),
  };
  noteLocalChange();
  deliveryActions().cart.batchUpdateCart({ ...carts, previousCart: { previousSixtyMinCart, previousOneDayCart } });
  return carts;
}
