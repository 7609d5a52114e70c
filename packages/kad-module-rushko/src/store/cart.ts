/*
 * Keeps the customer's two carts, sixty-minute and one-day, with the checkout and payment choices
 * made for them. Server answers come in through updateSixtyMinCart and updateOneDayCart, where
 * replaceCart decides whose lines win; other actions set a whole cart, one field or several keys
 * at once. The total, the joint list of lines and the basket limits are computed from the carts
 * and are never set directly. Pending updates are counted, so each increment needs its decrement.
 */
import { type Action, action, type Computed, computed } from 'easy-peasy';
import { emptyCart, handleDeleteCartFromState } from '../cart/emptyCart';
import { getBasketSize } from '../cart/lineItems';
import type { CheckoutStatus, DeliveryCart, LineItem } from '../cart/records';
import { replaceByServerCart, takeServerDiscounts } from '../cart/serverCart';
import { DEFAULT_PRICE_FACTOR } from '../constants';
import { serviceOptionId } from '../constants/delivery';
import type { PaymentMethodType } from '../constants/payments';
import { type ServiceRecord, settersOf } from './setters';

export interface PreviousCart {
  previousSixtyMinCart: DeliveryCart;
  previousOneDayCart: DeliveryCart;
}

export type SelectedPaymentMethod = ServiceRecord & { type: PaymentMethodType };

export interface CartState {
  /** The two carts may become one delivery. */
  cartsCanBeMerged: boolean;
  sixtyMinCart: DeliveryCart;
  oneDayCart: DeliveryCart;
  /**
   * Follows cartUpdateCounter through countUpdates; no other action here writes it.
   */
  isCartUpdating: boolean;
  /** Changes on their way to the server. */
  cartUpdateCounter: number;
  /** The carts as the server answered them last, or as they were before a change of address. */
  previousCart: PreviousCart;
  /**
   * With nothing chosen the key is absent rather than null, because updateCheckoutServiceOption
   * deletes it.
   */
  checkoutServiceOption?: serviceOptionId;
  checkoutStatus?: CheckoutStatus;
  selectedPaymentCard?: ServiceRecord;
  selectedPaymentMethod?: SelectedPaymentMethod | null;
}

/** `replaceCart`: the server's lines win; otherwise the customer's do. */
export interface ServerCart {
  /**
   * Null or missing leaves the stored cart untouched.
   */
  cart?: DeliveryCart | null;
  replaceCart: boolean;
}

/**
 * The keys that batchUpdateCart knows. One added here also needs its own line there, or it is
 * silently ignored.
 */
type CartChanges = Partial<
  Pick<CartState, 'sixtyMinCart' | 'oneDayCart' | 'cartsCanBeMerged' | 'checkoutServiceOption' | 'previousCart'>
>;

export interface CartStoreState {
  isPersisted: boolean;
  isPII: boolean;
  data: CartState;
  /** In rands. */
  cartTotal: Computed<CartStoreState, number>;
  /**
   * The sixty-minute lines come first, then the one-day lines; a cart without lineItems adds
   * nothing.
   */
  cartLineItems: Computed<CartStoreState, LineItem[]>;
  sixtyMinCartBasketLimitReached: Computed<CartStoreState, boolean>;
  oneDayCartBasketLimitReached: Computed<CartStoreState, boolean>;
  updatePreviousSixtyMinCart: Action<CartStoreState, DeliveryCart>;
  updatePreviousOneDayCart: Action<CartStoreState, DeliveryCart>;
  updateCartsCanBeMerged: Action<CartStoreState, boolean>;
  updateCombinedCheckout: Action<CartStoreState, CheckoutStatus>;
  replaceSixtyMinCart: Action<CartStoreState, DeliveryCart>;
  updateSixtyMinCart: Action<CartStoreState, ServerCart>;
  replaceOneDayCart: Action<CartStoreState, DeliveryCart>;
  updateOneDayCart: Action<CartStoreState, ServerCart>;
  updateSixtyMinCartDeliverySlot: Action<CartStoreState, DeliveryCart['deliverySlot']>;
  updateOneDayCartDeliverySlot: Action<CartStoreState, DeliveryCart['deliverySlot']>;
  clearSixtyMinCart: Action<CartStoreState>;
  clearOneDayCart: Action<CartStoreState>;
  updateCheckoutServiceOption: Action<CartStoreState, serviceOptionId | null | undefined>;
  batchUpdateCart: Action<CartStoreState, CartChanges>;
  updateSelectedPaymentCard: Action<CartStoreState, ServiceRecord | undefined>;
  updateSelectedPaymentMethod: Action<CartStoreState, SelectedPaymentMethod | null | undefined>;
  incrementCartUpdateCounter: Action<CartStoreState>;
  decrementCartUpdateCounter: Action<CartStoreState>;
}

export const CART_STORE_INITIAL_STATE: CartState = {
  cartsCanBeMerged: false,
  sixtyMinCart: emptyCart(serviceOptionId.SixtyMinute),
  oneDayCart: emptyCart(serviceOptionId.OneDay),
  isCartUpdating: false,
  cartUpdateCounter: 0,
  previousCart: {
    previousSixtyMinCart: emptyCart(serviceOptionId.SixtyMinute),
    previousOneDayCart: emptyCart(serviceOptionId.OneDay),
  },
};

const puts = settersOf<CartStoreState>();

/**
 * A maximum that is missing or 0 means no limit. With a maximum of 30, a basket size of 30 already
 * counts as reached.
 */
const isLimitReached = (cart: DeliveryCart) => !!cart.maximumCartSize && getBasketSize(cart) >= cart.maximumCartSize;

/**
 * The computed values select only the parts of data they need, so a change of cartUpdateCounter
 * alone doesn't make them run again.
 */
export const cartStoreState: CartStoreState = {
  isPersisted: false,
  isPII: true,
  data: CART_STORE_INITIAL_STATE,

  cartTotal: computed(
    [({ data }) => data.sixtyMinCart, ({ data }) => data.oneDayCart],
    (...carts) => carts.reduce((total, cart) => total + centsToPay(cart), 0) / DEFAULT_PRICE_FACTOR,
  ),
  cartLineItems: computed(
    [({ data }) => data.sixtyMinCart.lineItems, ({ data }) => data.oneDayCart.lineItems],
    (sixtyMin = [], oneDay = []) => [...sixtyMin, ...oneDay],
  ),
  sixtyMinCartBasketLimitReached: computed([({ data }) => data.sixtyMinCart], (cart) => isLimitReached(cart)),
  oneDayCartBasketLimitReached: computed([({ data }) => data.oneDayCart], (cart) => isLimitReached(cart)),

  updatePreviousSixtyMinCart: action(({ data }, cart) => {
    data.previousCart.previousSixtyMinCart = cart;
  }),
  updatePreviousOneDayCart: action(({ data }, cart) => {
    data.previousCart.previousOneDayCart = cart;
  }),
  updateCartsCanBeMerged: puts('cartsCanBeMerged'),
  updateCombinedCheckout: action(({ data }, { allowCheckout, deliveryDelayed, warning }) => {
    // The former status is replaced, not merged: a warning missing from the new one clears the
    // old. Other fields of the payload stay out of the state.
    data.checkoutStatus = { allowCheckout, deliveryDelayed, warning };
  }),
  replaceSixtyMinCart: puts('sixtyMinCart'),
  updateSixtyMinCart: action(({ data }, { cart, replaceCart }) => {
    // An answer without a cart must not empty the one the customer sees.
    if (!cart) return;
    // Both fields are laid over the replaced cart, so the server's values win even when undefined:
    // groceryIds missing from the answer are gone from the cart as well. Without replaceCart they
    // aren't used.
    const { wineInclusiveSlots, groceryIds } = cart;
    data.sixtyMinCart = replaceCart
      ? { ...replaceByServerCart(data.sixtyMinCart, cart), wineInclusiveSlots, groceryIds }
      : takeServerDiscounts(data.sixtyMinCart, cart);
  }),
  replaceOneDayCart: puts('oneDayCart'),
  updateOneDayCart: action(({ data }, { cart, replaceCart }) => {
    if (!cart) return;
    // A missing licence field counts as false, and with replaceCart that overwrites an earlier
    // true.
    const tvLicenceRequired = cart.tvLicenceRequired ?? false;
    const tvLicenceVerified = cart.tvLicenceVerified ?? false;
    data.oneDayCart = replaceCart
      ? { ...replaceByServerCart(data.oneDayCart, cart), tvLicenceRequired, tvLicenceVerified }
      : takeServerDiscounts(data.oneDayCart, cart);
  }),
  updateSixtyMinCartDeliverySlot: action(({ data }, slot) => {
    data.sixtyMinCart.deliverySlot = slot;
  }),
  updateOneDayCartDeliverySlot: action(({ data }, slot) => {
    data.oneDayCart.deliverySlot = slot;
  }),
  clearSixtyMinCart: action(({ data }) => handleDeleteCartFromState(data.sixtyMinCart)),
  clearOneDayCart: action(({ data }) => handleDeleteCartFromState(data.oneDayCart)),

  updateCheckoutServiceOption: action(({ data }, option) => {
    // Null and undefined both remove the key. After OneDay and then null, the state has no
    // checkoutServiceOption, as at the start.
    if (option) data.checkoutServiceOption = option;
    else delete data.checkoutServiceOption;
  }),
  batchUpdateCart: action(({ data }, changes) => {
    // Missing keys are skipped, so this action can replace a cart or the checkout option but can't
    // clear one by passing undefined.
    if (changes.sixtyMinCart) data.sixtyMinCart = changes.sixtyMinCart;
    if (changes.oneDayCart) data.oneDayCart = changes.oneDayCart;
    // Compared with undefined because false is a real change here; a plain truth check would lose
    // { cartsCanBeMerged: false }.
    if (changes.cartsCanBeMerged !== undefined) data.cartsCanBeMerged = changes.cartsCanBeMerged;
    if (changes.checkoutServiceOption) data.checkoutServiceOption = changes.checkoutServiceOption;
    if (changes.previousCart) data.previousCart = changes.previousCart;
  }),
  updateSelectedPaymentCard: puts('selectedPaymentCard'),
  updateSelectedPaymentMethod: puts('selectedPaymentMethod'),

  incrementCartUpdateCounter: action(({ data }) => countUpdates(data, 1)),
  decrementCartUpdateCounter: action(({ data }) => countUpdates(data, -1)),
};

function centsToPay({ lineItems = [], lineItemTotals }: DeliveryCart): number {
  // A line counts only when isStockAvailable is exactly true; undefined leaves it out. Two in
  // stock at 1500 and one at 900 without stock give 3000, and a discountTotal of 500 then leaves
  // 2500. cartTotal adds both carts and divides once, at the end.
  const total = lineItems
    .filter((line) => line.isStockAvailable === true)
    .reduce((sum, { quantity, price }) => sum + quantity * price, 0);
  // A cart without totals has no discount to take off.
  return total - (lineItemTotals?.discountTotal ?? 0);
}

function countUpdates(data: CartState, change: number) {
  // The counter stops at 0. Without that, a surplus decrement would leave -1, and the next
  // increment would reach only 0 and show no update under way.
  data.cartUpdateCounter = Math.max(0, data.cartUpdateCounter + change);
  // Updates may overlap: after two increments and one decrement the counter is 1, so the cart
  // still counts as updating.
  data.isCartUpdating = data.cartUpdateCounter > 0;
}
