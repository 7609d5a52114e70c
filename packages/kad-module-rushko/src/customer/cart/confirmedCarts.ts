import type { DeliveryCart } from 'kad-contracts/orders';
import { limitWait, rememberCustomer, withRetries } from 'kad-engine';
import { serviceOptionId } from '../../serviceOptions';
import { getStoreIds } from '../../session/storeContexts';
import { deliveryActions, deliveryState } from '../../store';
import { cartApi } from './api';
import { CLPEStatus } from './constants';
import { emptyCart } from './emptyCart';
import { checkForMultipleCartsCreated } from './lineItems';
import { countAdditions, followCarts } from './openChanges';
import { CART_OPTIONS } from './rules/carts';
import {
  getCanBeMergedFromResponse,
  getCheckoutStatusFromResponse,
  mapCartResponseToCart,
  mapFetchCartsResponse,
} from './rules/responses';
import { replaceByServerCart } from './serverCart';
import type { CartState } from './slice';

// Brings the server's carts into the store. What the customer has changed since lies over them and is never touched.

export const getConfirmedCarts = (): DeliveryCart[] => Object.values(deliveryState().cart.confirmedCarts);

/** As the customer sees them. */
export const getShownCarts = () => [deliveryState().cart.sixtyMinCart, deliveryState().cart.oneDayCart];

export const getStoreContexts = () => deliveryState().catalogue.storeContexts ?? [];

/** Calls that read carts are numbered, so that an answer which something newer has overtaken can be told. */
let newestSent = 0;
let newestTaken = 0;

/** What comes with the carts, and is stored in one step with them. */
type Companions = Partial<Pick<CartState, 'cartsCanBeMerged' | 'checkoutStatus' | 'previousCart' | 'pricedFor'>>;

/** Without a number the carts are newer than any answer still on its way: those of an update, a merge or a move. */
export function takeCarts(carts: DeliveryCart[], companions?: Companions, readNumber?: number) {
  const number = readNumber ?? ++newestSent;
  const { haveCartsLoaded, openChanges, confirmedCarts } = deliveryState().cart;
  const newest = (known: DeliveryCart) => {
    const cart = carts.find((each) => each.serviceOptionId === known.serviceOptionId);
    return cart && isNewer(cart, known, number) ? replaceByServerCart(known, cart) : known;
  };
  const newCarts = {
    sixtyMinCart: newest(confirmedCarts.sixtyMinCart),
    oneDayCart: newest(confirmedCarts.oneDayCart),
  };
  const counted = haveCartsLoaded ? openChanges : countAdditions(openChanges, carts);
  deliveryActions().cart.batchUpdateCart({
    confirmedCarts: newCarts,
    // An update's own answer holds the changes already.
    openChanges: readNumber ? followCarts(counted, Object.values(confirmedCarts), Object.values(newCarts)) : counted,
    haveCartsLoaded: true,
    ...(number >= newestTaken && companions),
  });
  newestTaken = Math.max(newestTaken, number);
  // Two deliveries that were there before are no news.
  if (!haveCartsLoaded && checkForMultipleCartsCreated(newCarts.sixtyMinCart, newCarts.oneDayCart)) {
    deliveryActions().multiCart.updateHasCreatedMultipleCartsBefore(true);
  }
}

/** The version rises with the lines. Prices and slots may change without it, and a new cart has a count of its own. */
function isNewer({ id, cartVersion = 0 }: DeliveryCart, known: DeliveryCart, number: number): boolean {
  const difference = id === known.id && cartVersion && known.cartVersion ? cartVersion - known.cartVersion : 0;
  return difference ? difference > 0 : number >= newestTaken;
}

/** Stores the record as it is, in place of the server's cart. */
export function overwriteCart(cart: DeliveryCart) {
  const { replaceSixtyMinCart, replaceOneDayCart } = deliveryActions().cart;
  if (cart.serviceOptionId === serviceOptionId.SixtyMinute) replaceSixtyMinCart(cart);
  if (cart.serviceOptionId === serviceOptionId.OneDay) replaceOneDayCart(cart);
}

/** For carts that begin anew, as newer than any answer still on its way. */
export function replaceCarts(carts: DeliveryCart[]) {
  newestTaken = ++newestSent;
  for (const cart of carts) overwriteCart(cart);
}

/** Forgets a cart that has become an order, with what was still to be changed in it. The server is not told. */
export function deleteCart(option: serviceOptionId): void {
  const { openChanges } = deliveryState().cart;
  deliveryActions().cart.batchUpdateCart({
    openChanges: openChanges.filter(({ line }) => line.serviceOptionId !== option),
  });
  replaceCarts([emptyCart(option)]);
}

interface Answer extends Companions {
  carts: DeliveryCart[];
}

/** Takes in what is new in the answer. False when the call failed. */
async function read(call: () => Promise<Answer | undefined>): Promise<boolean> {
  const number = ++newestSent;
  const isSameCustomer = rememberCustomer();
  const { carts, ...companions } = (await call()) ?? {};
  if (!carts || !isSameCustomer()) return false;
  takeCarts(carts, companions, number);
  return true;
}

/** The carts as they are; their prices may lack a discount until `refreshPromotions` has run. */
export const loadCarts = () => read(fetchBothCarts);

export const refreshPromotions = () => read(() => withPromotions(getConfirmedCarts()));

/** What the checkout judges the carts by: neither the discounts, nor the times of a slot, which move with the clock. */
const JUDGED = [
  ...['id', 'cartVersion', 'allowCheckout', 'deliveryDelayed', 'slot', 'minimumOrderValue'],
  ...['warning', 'type', 'title', 'message'],
  ...['lineItems', 'price', 'status', 'isStockAvailable', 'isUnavailableForDelivery', 'availableForDelivery'],
];

/** Whether the app holds the same already. */
function isKnown({ carts, cartsCanBeMerged, checkoutStatus }: Answer): boolean {
  const { cart } = deliveryState();
  const known = getConfirmedCarts();
  const answered = known.map((each) => {
    const newer = carts.find(({ serviceOptionId }) => serviceOptionId === each.serviceOptionId);
    return newer && replaceByServerCart(each, newer);
  });
  const judged = (...facts: unknown[]) => JSON.stringify(facts, JUDGED);
  return (
    !cart.openChanges.length &&
    judged(answered, cartsCanBeMerged, checkoutStatus) === judged(known, cart.cartsCanBeMerged, cart.checkoutStatus)
  );
}

/**
 * Brings the basket up to date. No price shows without its discount on the way. When the carts turn out to be those
 * that the app holds, `onNoNews` is told before the discounts have come.
 */
export function refreshCarts(signal?: AbortSignal, onNoNews?: () => void) {
  const refresh = read(async () => {
    const answer = await fetchBothCarts(signal);
    if (answer && isKnown(answer)) onNoNews?.();
    return answer && { ...answer, ...(await withPromotions(answer.carts, signal)) };
  });
  // Whoever waits later knows by this one whether it is worth while.
  waitForNews(refresh);
  return refresh;
}

/** For under the loader. Carts or discounts that are slow to come show when they are there. A refresh is two calls. */
export const waitForCarts = limitWait(10_000, 20_000);

/** For what the Order Summary checks again: not worth waiting for when it is known to take longer than five seconds. */
export const waitForNews = limitWait();

/** The first load, for the start-up and a first address. */
export const setupCarts = withRetries(async () => {
  const ok = await loadCarts();
  if (ok) refreshPromotions();
  return { ok };
});

async function fetchBothCarts(signal?: AbortSignal): Promise<Answer | undefined> {
  const query = { storeContexts: getStoreContexts(), serviceOptionIds: CART_OPTIONS };
  const { result } = await cartApi.fetchCarts(query, signal);
  if (!result) return undefined;
  const { sixtyMinCart, oneDayCart } = mapFetchCartsResponse(result);
  return {
    // A cart that the server lacks has been ordered on another phone.
    carts: [sixtyMinCart ?? emptyCart(serviceOptionId.SixtyMinute), oneDayCart ?? emptyCart(serviceOptionId.OneDay)],
    cartsCanBeMerged: getCanBeMergedFromResponse(result),
    checkoutStatus: getCheckoutStatusFromResponse(result),
  };
}

/** A cart whose promotions cannot be worked out stays as it is. */
async function withPromotions(carts: DeliveryCart[], signal?: AbortSignal): Promise<Answer> {
  const pricedFor = getStoreIds(getStoreContexts()).join();
  const price = async (cart: DeliveryCart) => {
    if (!cart.id) return cart;
    const { result } = await cartApi.getCartWithPromotions(cart.id, getStoreContexts(), undefined, signal);
    return result?.item && result.failureCode !== CLPEStatus.FAILED ? mapCartResponseToCart(result) : cart;
  };
  return { carts: await Promise.all(carts.map(price)), pricedFor };
}
