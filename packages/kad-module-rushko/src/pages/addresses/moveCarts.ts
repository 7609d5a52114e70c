import type { StoreContext } from 'kad-contracts/catalogue';
import type { DeliveryAddress } from 'kad-contracts/customer';
import type { DeliveryCart } from 'kad-contracts/orders';
import { logger, rememberCustomer } from 'kad-engine';
import { cartApi } from '../../customer/cart/api';
import { refreshCarts, replaceCarts } from '../../customer/cart/confirmedCarts';
import { emptyCart } from '../../customer/cart/emptyCart';
import { layCopiesOver } from '../../customer/cart/layCopiesOver';
import { findCartsByServiceOption } from '../../customer/cart/rules/carts';
import { afterChanges } from '../../customer/cart/sendChanges';
import { serviceOptionId } from '../../serviceOptions';
import { deliveryActions, deliveryState } from '../../store';

/** Copies of the carts, priced for other stores; none when that fails. */
export async function getDummyCarts(storeContexts: StoreContext[]): Promise<DeliveryCart[]> {
  const { sixtyMinCart, oneDayCart } = deliveryState().cart;
  const { result } = await cartApi.updateCartAddress({
    storeContexts,
    basket: { cartIds: [sixtyMinCart.id, oneDayCart.id] },
  });
  return result?.carts?.map(({ item }) => item) ?? [];
}

/** Lays the copies over the carts, on the server and in the store. False when the server has not said that it did. */
export async function moveCarts(
  dummyCarts: DeliveryCart[],
  address: DeliveryAddress,
  storeContexts: StoreContext[],
): Promise<boolean> {
  const { sixtyMinCart: previousSixtyMinCart, oneDayCart: previousOneDayCart } = deliveryState().cart;
  const isSameCustomer = rememberCustomer();
  const carts = await afterChanges(() =>
    layCopiesOver({
      fromCartIds: dummyCarts.map(({ id }) => id),
      toCartIds: [previousOneDayCart.id, previousSixtyMinCart.id].filter(Boolean),
      newDeliveryAddressId: address.identifier,
      storeContexts,
    }),
  );
  if (!isSameCustomer()) return false;
  if (!carts?.length) {
    logger.warn('Failed to update cart delivery address');
    // The address stays, so carts that have moved after all are fetched for its stores again.
    refreshCarts();
    return false;
  }

  const { sixtyMinCart, oneDayCart } = findCartsByServiceOption(carts);
  deliveryActions().cart.batchUpdateCart({ previousCart: { previousSixtyMinCart, previousOneDayCart } });
  replaceCarts([
    sixtyMinCart ?? emptyCart(serviceOptionId.SixtyMinute),
    oneDayCart ?? emptyCart(serviceOptionId.OneDay),
  ]);
  return true;
}
