import type { StoreContext } from 'kad-contracts/catalogue';
import type { DeliveryAddress } from 'kad-contracts/customer';
import type { DeliveryCart, OrderGroup } from 'kad-contracts/orders';
import { getCoverageInfo } from '../../../customer/addresses/coverage';
import { cartApi } from '../../../customer/cart/api';
import { layCopiesOver } from '../../../customer/cart/layCopiesOver';
import { resetUnavailableCartItems } from '../../../customer/cart/rules/carts';
import { buildCartPayload } from '../../../customer/cart/rules/payloads';
import { canChangeOrderGroupAddress, getStoreDeliverySlots } from '../../../customer/orders/api';
import { getStoreIds } from '../../../session/storeContexts';

/** A placed order on its way to another address. */
export interface Move {
  group: OrderGroup;
  addressId: string;
  storeContexts: StoreContext[];
  /** Copies of the order's carts, priced by the stores of the new address. */
  carts: DeliveryCart[];
}

export const cartIdsOf = ({ orders }: OrderGroup) => (orders ?? []).flatMap(({ cartId }) => cartId ?? []);

/** Changes nothing of the order. Nothing when a call fails. */
export async function priceMove(address: DeliveryAddress, group: OrderGroup): Promise<Move | 'not served' | undefined> {
  const { failed, storeContexts } = await getCoverageInfo(address);
  if (storeContexts.length === 0) return failed ? undefined : 'not served';

  const addressId = address.identifier ?? '';
  const request = { storeContexts, basket: { cartIds: cartIdsOf(group) }, deliveryAddressId: addressId };
  const copies = (await cartApi.updateCartAddress(request, addressId)).result?.carts ?? [];
  const priced = await Promise.all(
    copies.map(({ item }) => cartApi.getCartWithPromotions(item.id, storeContexts, false)),
  );
  const carts = priced.flatMap(({ result }) => result?.item ?? []);
  return carts.length > 0 && priced.every(({ ok }) => ok) ? { group, addressId, storeContexts, carts } : undefined;
}

/** Takes out of the copies what the new stores lack. False when the order may no longer move. */
export async function prepareMove({ group, addressId, storeContexts, carts }: Move): Promise<boolean> {
  if (!(await canChangeOrderGroupAddress(group.id)).result?.amendable) return false;
  const outcome = await cartApi.updateCarts({
    payload: {
      carts: buildCartPayload(carts.map(resetUnavailableCartItems)),
      deliveryAddressId: addressId,
      storeContexts,
    },
  });
  return outcome !== 'signed out' && outcome.state === 'done' && !!outcome.result.carts?.length;
}

/** Lays the copies over the order's own carts, and gives those. The slots are checked first: this cannot be undone. */
export async function transferCarts({ group, addressId, storeContexts, carts }: Move): Promise<DeliveryCart[]> {
  if (!(await getStoreDeliverySlots(getStoreIds(storeContexts))).ok) return [];
  return layCopiesOver({
    fromCartIds: carts.map(({ id }) => id),
    toCartIds: cartIdsOf(group),
    newDeliveryAddressId: addressId,
    storeContexts,
  });
}
