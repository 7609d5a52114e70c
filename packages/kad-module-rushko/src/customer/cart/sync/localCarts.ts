import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { serviceOptionId } from '../../../serviceOptions';
import { hasStoreContextsChanged } from '../../../session/storeContexts';
import { deliveryActions, deliveryState } from '../../../store';
import { getCartByServiceOption, updateCartLineItems, withoutLineElsewhere } from '../rules/carts';
import { isDebouncing } from './debounce';
import { CartUpdateQueue } from './updateQueue';

// The carts in the store, which run ahead of the server's.

export const getLocalCarts = () => [deliveryState().cart.sixtyMinCart, deliveryState().cart.oneDayCart];

export function getCartForServiceOption(option: serviceOptionId): DeliveryCart {
  const { sixtyMinCart, oneDayCart } = deliveryState().cart;
  return getCartByServiceOption(option, sixtyMinCart, oneDayCart);
}

export const getStoreContexts = () => deliveryState().catalogue.storeContexts ?? [];

/** `replaceCart`: the cart's lines win; otherwise those in the store only take its discounts. */
export function storeCart(cart: DeliveryCart, replaceCart: boolean) {
  const { updateSixtyMinCart, updateOneDayCart } = deliveryActions().cart;
  if (cart.serviceOptionId === serviceOptionId.SixtyMinute) updateSixtyMinCart({ cart, replaceCart });
  if (cart.serviceOptionId === serviceOptionId.OneDay) updateOneDayCart({ cart, replaceCart });
}

/** Stores the record as it is: nothing of the former cart stays, not even its slot and note. */
export function overwriteCart(cart: DeliveryCart) {
  const { replaceSixtyMinCart, replaceOneDayCart } = deliveryActions().cart;
  if (cart.serviceOptionId === serviceOptionId.SixtyMinute) replaceSixtyMinCart(cart);
  if (cart.serviceOptionId === serviceOptionId.OneDay) replaceOneDayCart(cart);
}

let revision = 0;

/** Tells the fetches that are under way that their answers will be out of date. */
export function noteLocalChange() {
  revision += 1;
}

/** Shows the lines at once, each in its own cart only. */
export function writeLines(lines: LineItem[]) {
  noteLocalChange();
  const before = getLocalCarts();
  const after = updateCartLineItems(lines.reduce(withoutLineElsewhere, before), lines);
  for (const cart of after) if (!before.includes(cart)) storeCart(cart, true);
}

/** Whether the server has yet to hear of a change, or to answer one. An update that asks doesn't count itself. */
export const hasPendingChanges = (isOwnUpdate = false) =>
  CartUpdateQueue.getQueueBusy() || isDebouncing() || (!isOwnUpdate && CartUpdateQueue.isRunning());

/** Call it before a fetch. The function that it returns says whether the answer may lack a change of the customer's. */
export function watchForChanges(isOwnUpdate = false): () => boolean {
  const noted = { revision, storeContexts: getStoreContexts(), wasPending: hasPendingChanges(isOwnUpdate) };
  return () =>
    noted.wasPending ||
    noted.revision !== revision ||
    hasPendingChanges(isOwnUpdate) ||
    hasStoreContextsChanged(noted.storeContexts, getStoreContexts());
}

/** Counts the task as a cart update, which the checkout waits for. */
export async function asCartUpdate<Result>(task: () => Promise<Result>): Promise<Result> {
  const { incrementCartUpdateCounter, decrementCartUpdateCounter } = deliveryActions().cart;
  incrementCartUpdateCounter();
  try {
    return await task();
  } finally {
    decrementCartUpdateCounter();
  }
}
