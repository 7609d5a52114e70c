import type { StoreContext } from 'kad-contracts/catalogue';
import type { DeliveryCart, LineItem } from 'kad-contracts/orders';
import { defineSlice } from 'kad-engine/slices';
import { isSameLine } from '../../cart/lineItems';

type ByOption<Value> = Record<string, Value>;

/** The basket of a placed order that is being changed: the server's carts, and the customer's changes over them. */
interface OrderCartState {
  orderGroupId: string | null;
  serverState: {
    basket: ByOption<Omit<DeliveryCart, 'lineItems'> & { lineItemIds: string[] }>;
    lineItemMap: Record<string, LineItem>;
    basketPromotions: ByOption<Record<string, Pick<LineItem, 'missedDiscounts' | 'triggeredDiscounts'>>>;
    rollingDifferences: ByOption<number>;
  };
  /** Changes that the server has not confirmed. */
  localState: ByOption<LineItem[]>;
  storeContexts: StoreContext[];
}

const ORDER_CART_STORE_INITIAL_STATE: OrderCartState = {
  orderGroupId: null,
  serverState: { basket: {}, lineItemMap: {}, basketPromotions: {}, rollingDifferences: {} },
  localState: {},
  storeContexts: [],
};

export const quantityIn = ({ lineItems }: DeliveryCart, line: LineItem) =>
  lineItems?.find((each) => isSameLine(each, line))?.quantity ?? 0;

function keepCart({ serverState }: OrderCartState, { lineItems, ...cart }: DeliveryCart) {
  const lines = lineItems ?? [];
  serverState.basket[cart.serviceOptionId] = { ...cart, lineItemIds: lines.map(({ id }) => id) };
  for (const line of lines) serverState.lineItemMap[line.id] = line;
}

function mergeCarts({ serverState, localState }: OrderCartState): DeliveryCart[] {
  return Object.entries(serverState.basket).map(([option, { lineItemIds, ...cart }]) => {
    const changes = localState[option] ?? [];
    const serverLines = lineItemIds.flatMap((id) => serverState.lineItemMap[id] ?? []);
    const lines = serverLines.map((line) => ({
      ...line,
      quantity: (changes.find((change) => isSameLine(change, line)) ?? line).quantity,
      ...serverState.basketPromotions[option]?.[line.id],
    }));
    // Not by id: the server may give a new line another one.
    const added = changes.filter((change) => !serverLines.some((line) => isSameLine(line, change)));
    return { ...cart, lineItems: [...lines, ...added] };
  });
}

export const orderCartStoreState = defineSlice({
  data: ORDER_CART_STORE_INITIAL_STATE,
  isPII: true,
  setters: { updateOrderGroupId: 'orderGroupId', updateStoreContexts: 'storeContexts' },
  computed: {
    carts: mergeCarts,
    cartLineItems: (data) => mergeCarts(data).flatMap(({ lineItems }) => lineItems ?? []),
  },
  actions: {
    replaceCarts(data, { carts, rollingDifferences }: { carts: DeliveryCart[]; rollingDifferences: ByOption<number> }) {
      data.serverState = { basket: {}, lineItemMap: {}, basketPromotions: {}, rollingDifferences };
      data.localState = Object.fromEntries(carts.map(({ serviceOptionId }) => [serviceOptionId, []]));
      for (const cart of carts) keepCart(data, cart);
    },
    updateCartLineItem(data, { cartServiceOption, lineItem }: { cartServiceOption: string; lineItem: LineItem }) {
      const changes = data.localState[cartServiceOption];
      if (!changes) return;
      const index = changes.findIndex((change) => isSameLine(change, lineItem));
      changes[index < 0 ? changes.length : index] = lineItem;
    },
    /** Keeps the changes that the server's cart does not show yet. */
    updateCart(data, cart: DeliveryCart) {
      keepCart(data, cart);
      const changes = data.localState[cart.serviceOptionId] ?? [];
      data.localState[cart.serviceOptionId] = changes.filter((line) => line.quantity !== quantityIn(cart, line));
    },
    updateCartRollingDifference(data, update: { cartServiceOption: string; rollingDifference: number }) {
      data.serverState.rollingDifferences[update.cartServiceOption] = update.rollingDifference;
    },
    updateCartPromotions({ serverState }, { serviceOptionId, lineItems }: DeliveryCart) {
      if (!lineItems?.length) return;
      serverState.basketPromotions[serviceOptionId] = Object.fromEntries(
        lineItems.map(({ id, missedDiscounts, triggeredDiscounts }) => [id, { missedDiscounts, triggeredDiscounts }]),
      );
    },
    resetCartStoreStateData: () => ORDER_CART_STORE_INITIAL_STATE,
  },
});

declare module '../../../store' {
  interface DeliverySlices {
    orderCartStoreState: typeof orderCartStoreState;
  }
}
