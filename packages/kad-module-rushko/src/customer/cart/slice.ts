import type { CheckoutStatus, DeliveryCart } from 'kad-contracts/orders';
import type { PaymentCard, PaymentMethod } from 'kad-contracts/payments';
import { defineSlice } from 'kad-engine/slices';
import { DEFAULT_PRICE_FACTOR } from '../../constants';
import { serviceOptionId } from '../../serviceOptions';
import { emptyCart } from './emptyCart';
import { getBasketSize } from './lineItems';
import { type OpenChange, showChanges } from './openChanges';

/** One for each way of delivery. */
export type Carts = Record<'sixtyMinCart' | 'oneDayCart', DeliveryCart>;

interface PreviousCart {
  previousSixtyMinCart: DeliveryCart;
  previousOneDayCart: DeliveryCart;
}

export interface CartState {
  /** False until the server's carts have come once: till then an empty cart says nothing. */
  haveCartsLoaded: boolean;
  /** The carts as the server answered them last. */
  confirmedCarts: Carts;
  /** The stores, joined by commas, at whose prices and deals these were worked out last. */
  pricedFor?: string;
  /** What the customer has changed since. The carts that everyone reads, `sixtyMinCart` and `oneDayCart`, are both. */
  openChanges: OpenChange[];
  /** The two carts may become one delivery. */
  cartsCanBeMerged: boolean;
  /** What the lines cost at the customer's last change, or before a new address: the Basket marks other prices. */
  previousCart: PreviousCart;
  checkoutServiceOption?: serviceOptionId;
  checkoutStatus?: CheckoutStatus;
  selectedPaymentCard?: PaymentCard;
  selectedPaymentMethod?: PaymentMethod | null;
}

const CART_STORE_INITIAL_STATE: CartState = {
  haveCartsLoaded: false,
  confirmedCarts: {
    sixtyMinCart: emptyCart(serviceOptionId.SixtyMinute),
    oneDayCart: emptyCart(serviceOptionId.OneDay),
  },
  openChanges: [],
  cartsCanBeMerged: false,
  previousCart: {
    previousSixtyMinCart: emptyCart(serviceOptionId.SixtyMinute),
    previousOneDayCart: emptyCart(serviceOptionId.OneDay),
  },
};

const isLimitReached = (cart: DeliveryCart) => !!cart.maximumCartSize && getBasketSize(cart) >= cart.maximumCartSize;

const shown = ({ confirmedCarts, openChanges }: CartState): Carts => ({
  sixtyMinCart: showChanges(confirmedCarts.sixtyMinCart, openChanges),
  oneDayCart: showChanges(confirmedCarts.oneDayCart, openChanges),
});

export const cartStoreState = defineSlice({
  data: CART_STORE_INITIAL_STATE,
  isPII: true,
  setters: {
    updateCartsCanBeMerged: 'cartsCanBeMerged',
    updateSelectedPaymentCard: 'selectedPaymentCard',
    updateSelectedPaymentMethod: 'selectedPaymentMethod',
  },
  actions: {
    /** Many fields in one step: every step has all cards look at the basket. */
    batchUpdateCart(data, changes: Partial<CartState>) {
      Object.assign(data, changes);
    },
    /** Nothing of the former cart stays, not even its slot and note. */
    replaceSixtyMinCart({ confirmedCarts }, cart: DeliveryCart) {
      confirmedCarts.sixtyMinCart = cart;
    },
    replaceOneDayCart({ confirmedCarts }, cart: DeliveryCart) {
      confirmedCarts.oneDayCart = cart;
    },
    updateSixtyMinCartDeliverySlot({ confirmedCarts }, slot: DeliveryCart['deliverySlot']) {
      confirmedCarts.sixtyMinCart.deliverySlot = slot;
    },
    updateOneDayCartDeliverySlot({ confirmedCarts }, slot: DeliveryCart['deliverySlot']) {
      confirmedCarts.oneDayCart.deliverySlot = slot;
    },
    updateCheckoutServiceOption(data, option: serviceOptionId | null | undefined) {
      if (option) data.checkoutServiceOption = option;
      else delete data.checkoutServiceOption;
    },
  },
  computed: {
    sixtyMinCart: (data) => shown(data).sixtyMinCart,
    oneDayCart: (data) => shown(data).oneDayCart,
    /** A change is on its way. */
    isCartUpdating: ({ openChanges }) => openChanges.length > 0,
    /** In rands. */
    cartTotal: (data) =>
      Object.values(shown(data)).reduce((sum, cart) => sum + centsToPay(cart), 0) / DEFAULT_PRICE_FACTOR,
    cartLineItems: (data) => Object.values(shown(data)).flatMap(({ lineItems }) => lineItems ?? []),
    sixtyMinCartBasketLimitReached: (data) => isLimitReached(shown(data).sixtyMinCart),
    oneDayCartBasketLimitReached: (data) => isLimitReached(shown(data).oneDayCart),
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
