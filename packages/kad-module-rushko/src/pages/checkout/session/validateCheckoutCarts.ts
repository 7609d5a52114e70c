import type { DeliveryCart } from 'kad-contracts/orders';
import { isRequestCanceled } from 'kad-engine';
import { cartApi } from '../../../customer/cart/api';
import { getStoreContexts, takeCarts } from '../../../customer/cart/confirmedCarts';
import { emptyCart } from '../../../customer/cart/emptyCart';
import { contentsOf } from '../../../customer/cart/rules/cartsInfo';
import { mapCartResponseToCart } from '../../../customer/cart/rules/responses';
import { tellCartNotValidated } from './messages';

/** An order takes what the server's carts hold. One that differs from the screen's replaces it in the store. */
export async function validateCheckoutCarts(carts: DeliveryCart[]): Promise<'same' | 'changed' | 'failed'> {
  const storeContexts = getStoreContexts();
  if (storeContexts.length === 0) return 'failed';

  let hasFailed = false;
  let hasChanged = false;
  for (const cart of carts) {
    const option = cart.serviceOptionId;
    const { result, error } = await cartApi.fetchCarts({ storeContexts, serviceOptionIds: [option] });
    if (isRequestCanceled(error)) return 'failed';
    if (!result) {
      tellCartNotValidated(option);
      hasFailed = true;
      continue;
    }
    const entry = result.carts?.find(({ item }) => item.serviceOptionId === option);
    const held = entry ? mapCartResponseToCart(entry) : emptyCart(option);
    if (contentsOf(held) !== contentsOf(cart)) {
      takeCarts([held]);
      hasChanged = true;
    }
  }
  if (hasChanged) return 'changed';
  return hasFailed ? 'failed' : 'same';
}
