import type { CheckoutStatus, DeliveryCart } from 'kad-contracts/orders';
import type { PaymentCard, PaymentMethod } from 'kad-contracts/payments';
import { defineSlice } from 'kad-engine/slices';
import { DEFAULT_PRICE_FACTOR } from '../../constants';
import { serviceOptionId } from '../../serviceOptions';
import { emptyCart, handleDeleteCartFromState } from './emptyCart';
import { getBasketSize } from './lineItems';
import { replaceByServerCart, takeServerDiscounts } from './serverCart';

export interface PreviousCart {
  previousSixtyMinCart: DeliveryCart;
  previousOneDayCart: DeliveryCart;
}

export interface CartState {
  /** False until the server's carts have come once: till then an empty cart says nothing. */
  haveCartsLoaded: boolean;
  /** The two carts may become one delivery. */
  cartsCanBeMerged: boolean;
  sixtyMinCart: DeliveryCart;
  oneDayCart: DeliveryCart;
  isCartUpdating: boolean;
  /** Changes on their way to the server. */
  cartUpdateCounter: number;
  /** The carts as the server answered them last, or as they were before a change of address. */
  previousCart: PreviousCart;
  checkoutServiceOption?: serviceOptionId;
  checkoutStatus?: CheckoutStatus;
  selectedPaymentCard?: PaymentCard;
  selectedPaymentMethod?: PaymentMethod | null;
}

/** `replaceCart`: the server's lines win; otherwise the customer's do. */
export interface ServerCart {
  cart?: DeliveryCart | null;
  replaceCart: boolean;
}

type CartChanges = Partial<
  Pick<CartState, 'sixtyMinCart' | 'oneDayCart' | 'cartsCanBeMerged' | 'checkoutServiceOption' | 'previousCart'>
>;

const CART_STORE_INITIAL_STATE: CartState = {
  haveCartsLoaded: false,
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

const isLimitReached = (cart: DeliveryCart) => !!cart.maximumCartSize && getBasketSize(cart) >= cart.maximumCartSize;

export const cartStoreState = defineSlice({
  data: CART_STORE_INITIAL_STATE,
  isPII: true,
  setters: {
    updateHaveCartsLoaded: 'haveCartsLoaded',
    updateCartsCanBeMerged: 'cartsCanBeMerged',
    replaceSixtyMinCart: 'sixtyMinCart',
    replaceOneDayCart: 'oneDayCart',
    updateSelectedPaymentCard: 'selectedPaymentCard',
    updateSelectedPaymentMethod: 'selectedPaymentMethod',
  },
  actions: {
    updatePreviousSixtyMinCart(data, cart: DeliveryCart) {
      data.previousCart.previousSixtyMinCart = cart;
    },
    updatePreviousOneDayCart(data, cart: DeliveryCart) {
      data.previousCart.previousOneDayCart = cart;
    },
    updateCombinedCheckout(data, { allowCheckout, deliveryDelayed, warning }: CheckoutStatus) {
      data.checkoutStatus = { allowCheckout, deliveryDelayed, warning };
    },
    updateSixtyMinCart(data, { cart, replaceCart }: ServerCart) {
      if (!cart) return;
      const { wineInclusiveSlots, groceryIds } = cart;
      data.sixtyMinCart = replaceCart
        ? { ...replaceByServerCart(data.sixtyMinCart, cart), wineInclusiveSlots, groceryIds }
        : takeServerDiscounts(data.sixtyMinCart, cart);
    },
    updateOneDayCart(data, { cart, replaceCart }: ServerCart) {
      if (!cart) return;
      const tvLicenceRequired = cart.tvLicenceRequired ?? false;
      const tvLicenceVerified = cart.tvLicenceVerified ?? false;
      data.oneDayCart = replaceCart
        ? { ...replaceByServerCart(data.oneDayCart, cart), tvLicenceRequired, tvLicenceVerified }
        : takeServerDiscounts(data.oneDayCart, cart);
    },
    updateSixtyMinCartDeliverySlot(data, slot: DeliveryCart['deliverySlot']) {
      data.sixtyMinCart.deliverySlot = slot;
    },
    updateOneDayCartDeliverySlot(data, slot: DeliveryCart['deliverySlot']) {
      data.oneDayCart.deliverySlot = slot;
    },
    clearSixtyMinCart(data) {
      handleDeleteCartFromState(data.sixtyMinCart);
    },
    clearOneDayCart(data) {
      handleDeleteCartFromState(data.oneDayCart);
    },
    updateCheckoutServiceOption(data, option: serviceOptionId | null | undefined) {
      if (option) data.checkoutServiceOption = option;
      else delete data.checkoutServiceOption;
    },
    batchUpdateCart(data, changes: CartChanges) {
      if (changes.sixtyMinCart) data.sixtyMinCart = changes.sixtyMinCart;
      if (changes.oneDayCart) data.oneDayCart = changes.oneDayCart;
      if (changes.cartsCanBeMerged !== undefined) data.cartsCanBeMerged = changes.cartsCanBeMerged;
      if (changes.checkoutServiceOption) data.checkoutServiceOption = changes.checkoutServiceOption;
      if (changes.previousCart) data.previousCart = changes.previousCart;
    },
    incrementCartUpdateCounter(data) {
      countUpdates(data, 1);
    },
    decrementCartUpdateCounter(data) {
      countUpdates(data, -1);
    },
  },
  computed: {
    /** In rands. */
    cartTotal: (data) => (centsToPay(data.sixtyMinCart) + centsToPay(data.oneDayCart)) / DEFAULT_PRICE_FACTOR,
    cartLineItems: (data) => [...(data.sixtyMinCart.lineItems ?? []), ...(data.oneDayCart.lineItems ?? [])],
    sixtyMinCartBasketLimitReached: (data) => isLimitReached(data.sixtyMinCart),
    oneDayCartBasketLimitReached: (data) => isLimitReached(data.oneDayCart),
  },
});

declare module '../../store' {
  interface DeliverySlices {
    cartStoreState: typeof cartStoreState;
  }
}

function centsToPay({ lineItems, lineItemTotals }: DeliveryCart): number {
  const total = (lineItems ?? [])
    .filter((line) => line.isStockAvailable === true)
    .reduce((sum, { quantity, price }) => sum + quantity * price, 0);
  return total - (lineItemTotals?.discountTotal ?? 0);
}

function countUpdates(data: CartState, change: number) {
  data.cartUpdateCounter = Math.max(0, data.cartUpdateCounter + change);
  data.isCartUpdating = data.cartUpdateCounter > 0;
}
