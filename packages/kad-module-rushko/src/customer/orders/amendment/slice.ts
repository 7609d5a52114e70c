import type { StoreContext } from 'kad-contracts/catalogue';
import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { defineSlice } from 'kad-engine/slices';
import { type OpenChange, showChanges, withChange } from '../../cart/openChanges';
import { replaceByServerCart } from '../../cart/serverCart';

/** The basket of a placed order that is being changed. */
interface OrderCartState {
  orderGroupId: string | null;
  /** The server's working copies of the order's carts, as it answered them last. */
  confirmedCarts: DeliveryCart[];
  /** What the customer has changed since. */
  openChanges: OpenChange[];
  /** In cents, for each delivery: what the change costs more or, below 0, less. */
  rollingDifferences: Record<string, number>;
  storeContexts: StoreContext[];
}

const ORDER_CART_STORE_INITIAL_STATE: OrderCartState = {
  orderGroupId: null,
  confirmedCarts: [],
  openChanges: [],
  rollingDifferences: {},
  storeContexts: [],
};

const shownCarts = ({ confirmedCarts, openChanges }: OrderCartState) =>
  confirmedCarts.map((cart) => showChanges(cart, openChanges));

export const orderCartStoreState = defineSlice({
  data: ORDER_CART_STORE_INITIAL_STATE,
  isPII: true,
  setters: {
    updateOrderGroupId: 'orderGroupId',
    updateStoreContexts: 'storeContexts',
    updateOpenChanges: 'openChanges',
  },
  computed: {
    carts: shownCarts,
    cartLineItems: (data) => shownCarts(data).flatMap(({ lineItems }) => lineItems ?? []),
  },
  actions: {
    replaceCarts(
      data,
      { carts, rollingDifferences }: { carts: DeliveryCart[]; rollingDifferences: Record<string, number> },
    ) {
      data.confirmedCarts = carts;
      data.rollingDifferences = rollingDifferences;
    },
    updateCartLineItem(data, { cartServiceOption, lineItem }: { cartServiceOption: string; lineItem: LineItem }) {
      if (!data.confirmedCarts.some(({ serviceOptionId }) => serviceOptionId === cartServiceOption)) return;
      data.openChanges = withChange(data.openChanges, { line: lineItem });
    },
    /** Takes the server's answer in. One for a former change of the order has another id. */
    updateCart(data, cart: DeliveryCart) {
      data.confirmedCarts = data.confirmedCarts.map((each) =>
        each.id === cart.id ? replaceByServerCart(each, cart) : each,
      );
    },
    updateCartRollingDifference(data, { cartId, rollingDifference }: { cartId: string; rollingDifference: number }) {
      const cart = data.confirmedCarts.find(({ id }) => id === cartId);
      if (cart) data.rollingDifferences[cart.serviceOptionId] = rollingDifference;
    },
    resetCartStoreStateData: () => ORDER_CART_STORE_INITIAL_STATE,
  },
});

declare module '../../../store' {
  interface DeliverySlices {
    orderCartStoreState: typeof orderCartStoreState;
  }
}
