import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { rememberCustomer } from 'kad-engine';
import { AddToBasketJourney } from '../../analytics/constants';
import type { serviceOptionId } from '../../serviceOptions';
import { findProductById, type Product } from '../../shop/catalogue/product';
import { deliveryState } from '../../store';
import { cartApi } from './api';
import { handleCartRemoval } from './basketEvents';
import { addChange, approveMove, type LineOrigin, lineWith } from './changeQuantity';
import {
  getConfirmedCarts,
  getShownCarts,
  getStoreContexts,
  loadCarts,
  overwriteCart,
  refreshCarts,
  refreshPromotions,
  takeCarts,
} from './confirmedCarts';
import { asRemoved } from './lineItems';
import { showUpdateDelayedToast, showUpdateFailedToast } from './messages/toasts';
import type { OpenChange } from './openChanges';
import { getNumberOfDeliveries, type MaybeCart } from './rules/carts';
import { getReplacementPreferenceId } from './rules/payloads';
import { getProductData } from './rules/quantities';
import { type CartUpdateResult, mapCartResponseToCart } from './rules/responses';
import { afterChanges, sendChanges, wasRefused } from './sendChanges';

interface ProductLine extends LineOrigin {
  product: Product;
  /** What the line comes to. */
  quantity: number;
}

const areCartsKnown = () => deliveryState().cart.haveCartsLoaded;

async function learnCarts(): Promise<boolean> {
  const isSameCustomer = rememberCustomer();
  const isKnown = await loadCarts();
  if (!isKnown && isSameCustomer()) showUpdateFailedToast();
  return isKnown;
}

/** Changes that came without an answer, each with the ids of all products that were added together. */
const unanswered = new WeakMap<OpenChange, string>();
const idsOf = (lines: Pick<ProductLine, 'product'>[]) => lines.map(({ product }) => product.id).join();

/**
 * What the lines come to with so many more of each product. Adding the same products again before their outcome is known
 * is another try, which comes to no more. Nothing, and a toast, if the basket cannot be loaded.
 */
export async function addToQuantities<Addition extends Pick<ProductLine, 'product' | 'quantity'>>(
  additions: Addition[],
) {
  if (!areCartsKnown() && !(await learnCarts())) return undefined;
  const [sixtyMinCart, oneDayCart] = getShownCarts();
  const { openChanges } = deliveryState().cart;
  const triedIds = openChanges
    .filter((change) => unanswered.get(change) === idsOf(additions))
    .map(({ line }) => line.productId);
  return additions.map((each) => {
    const increment = triedIds.includes(each.product.id) ? 0 : each.quantity;
    return { ...each, ...getProductData(each.product, increment, oneDayCart, sixtyMinCart) };
  });
}

/** Sets many lines in one update, whatever the carts' item limits. Without a result the customer has been told. */
export async function addProductsToCart(lines: ProductLine[]): Promise<CartUpdateResult | undefined> {
  if (!lines.length || (!areCartsKnown() && !(await learnCarts()))) return undefined;
  const changes = lines.flatMap(({ product, quantity, ...origin }) => {
    const line = lineWith(product, quantity, { ...origin, addToBasketJourney: AddToBasketJourney.MyShopMyProducts });
    return approveMove(line, product) ? addChange({ line, mayOverfill: true }) : [];
  });
  const isSameCustomer = rememberCustomer();
  await sendChanges();
  const { confirmedCarts, openChanges, cartsCanBeMerged, checkoutStatus } = deliveryState().cart;
  if (!isSameCustomer() || changes.some(wasRefused)) return undefined;
  if (changes.some((change) => openChanges.includes(change))) {
    for (const change of changes) unanswered.set(change, idsOf(lines));
    showUpdateDelayedToast();
    return undefined;
  }
  const { sixtyMinCart: newSixtyMinCart, oneDayCart: newOneDayCart } = confirmedCarts;
  return { newSixtyMinCart, newOneDayCart, canBeMerged: cartsCanBeMerged, ...checkoutStatus };
}

export function removeLines(lines: LineItem[]) {
  for (const line of lines) addChange({ line: asRemoved(line) });
}

/** Takes a whole delivery out of the basket. */
export function clearCart(option: serviceOptionId) {
  const cart = getShownCarts().find((each) => each.serviceOptionId === option);
  if (!cart) return;
  handleCartRemoval(option, cart);
  removeLines(cart.lineItems ?? []);
}

/** Makes one delivery of the two. */
export async function handleMergeCarts(cartIds: string[]): Promise<boolean> {
  const request = { basket: { cartIds }, storeContexts: getStoreContexts() };
  const outcome = await afterChanges(() => cartApi.mergeCart(request));
  if (!outcome || outcome === 'signed out') return false;
  if (outcome.state === 'done') {
    takeCarts((outcome.result.carts ?? []).map(mapCartResponseToCart));
    refreshPromotions();
    return true;
  }
  await refreshCarts();
  return getNumberOfDeliveries(deliveryState().cart.confirmedCarts) === 1;
}

/** Writes each product's backup choice into its lines, in the given carts as the store holds them now. */
export function addReplacementIdsToLineItems(
  sixtyMinCart: MaybeCart,
  oneDayCart: MaybeCart,
  products?: Product[] | null,
) {
  if (!products) return;
  const isGiven = (cart: DeliveryCart) =>
    [sixtyMinCart, oneDayCart].some((given) => given?.serviceOptionId === cart.serviceOptionId);
  for (const cart of getConfirmedCarts().filter(isGiven)) {
    const lineItems = (cart.lineItems ?? []).map((line) => ({
      ...line,
      replacementPreferenceId: getReplacementPreferenceId(findProductById(products, line), cart.replacementOptions),
    }));
    overwriteCart({ ...cart, lineItems });
  }
}
