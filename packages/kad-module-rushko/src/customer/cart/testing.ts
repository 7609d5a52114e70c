/*
 * openShop starts the app's real store against services that run in the test's own process, signs
 * a customer in and returns the handles that a test needs. Calls to the carts first pass the
 * test's network, which may delay or drop them, then join the other calls in one chain. The clock
 * stands still until pass() steps it, letting the services and the app settle between steps. A
 * test has to end with close(). The helpers at the end prepare and read baskets for tests of
 * writes.
 */
import type { DeliveryAddress } from 'kad-contracts/customer';
import type { CartsResponse, DeliveryCart } from 'kad-contracts/orders';
import type { PaymentCard } from 'kad-contracts/payments';
import { signOut } from 'kad-engine';
import { connectToBackend, stopClockAt } from 'kad-engine/testing';
import { backendInProcess } from 'local-backend/src/inProcess';
import { mapsService } from 'local-backend/src/maps/service';
import { orderingServices } from 'local-backend/src/orderingServices';
import { appStoreState } from '../../pages/start-up/slice';
import { loadProductPage } from '../../shop/catalogue/filters/loadProductPage';
import type { Product } from '../../shop/catalogue/product';
import { StoreContextService } from '../../shop/stores/StoreContextService';
import { deliveryActions } from '../../store';
import { createDeliveryStore } from '../../testing';
import { deliveryAddressStoreState, unreportedAddressState } from '../addresses/slice';
import { orderCartStoreState } from '../orders/amendment/slice';
import { ordersStoreState } from '../orders/slice';
import { getShownCarts } from './confirmedCarts';
import { multiCartStoreState } from './multiCartSlice';
import { mapCartResponseToCart } from './rules/responses';
import { cartStoreState } from './slice';

type Backend = Parameters<typeof connectToBackend>[0];
type Call = Parameters<Backend['answer']>[0];
type Answer = ReturnType<Backend['answer']>;

/** Stands between the app and the cart service. `carryOut` lets the call through. */
export type CartNetwork = (call: Call, carryOut: () => Answer) => Answer;

const TICK_MS = 50;
export const MOBILE = '+27820000001';

/** The first customer at home, with the real store, calls and local services, under a clock that the test moves. */
export async function openShop(network: CartNetwork = (_call, carryOut) => carryOut()) {
  stopClockAt('2026-03-02T10:00:00+02:00');
  const store = createDeliveryStore({
    appStoreState,
    cartStoreState,
    multiCartStoreState,
    deliveryAddressStoreState,
    unreportedAddressState,
    orderCartStoreState,
    ordersStoreState,
  });
  const services = backendInProcess(...orderingServices, mapsService);

  // One call at a time, so that the order in which the services work depends on the clock alone.
  let lastCall: Promise<unknown> = Promise.resolve();
  // Each call waits for the answer to the one before, so a call's place is settled when it gets
  // here, after any delay of the network.
  const carryOut = (call: Call) => {
    const answer = lastCall.then(() => services.answer(call));
    lastCall = answer;
    return answer;
  };
  const backend = connectToBackend({
    keys: services.keys,
    answer: (call) => (call.url.includes('/carts/') ? network(call, () => carryOut(call)) : carryOut(call)),
  });

  type Account = {
    addresses: DeliveryAddress[];
    cards: PaymentCard[];
    carts: DeliveryCart[];
    customer: Parameters<ReturnType<typeof deliveryActions>['user']['updateUser']>[0];
  };
  // The plus sign has to be encoded, as a bare one in a query commonly reads as a space.
  const account = () => backend.steer<Account>('GET', `/local/account?mobile=${encodeURIComponent(MOBILE)}`);
  await backend.signIn(MOBILE);
  const { customer } = await account();
  deliveryActions().user.updateUser(customer);
  deliveryActions().deliveryAddress.updateDeliveryAddress(customer?.lastUsedAddress ?? null);
  await StoreContextService.refreshStoreContexts();

  const names = await backend.steer<{ id: string; name: string }[]>('GET', '/local/products');
  const nameOf = (id: string) => names.find((each) => each.id === id)?.name ?? id;

  const toasts: string[] = [];
  const seenToasts = new Set<string>();
  // A toast may stay in the store through many changes, so its id makes it count once. Two toasts
  // with the same text count as two, and one whose message isn't a string is left out.
  store.subscribe(() => {
    for (const { id, message } of store.getState().ui.toastyNotification.configs) {
      if (!seenToasts.has(id) && typeof message === 'string') toasts.push(message);
      seenToasts.add(id);
    }
  });

  /** Each cart as product name to quantity, the 60-minute cart first. */
  const contentsOf = (carts: DeliveryCart[]) =>
    carts.map(({ lineItems }) =>
      Object.fromEntries((lineItems ?? []).map(({ productId, quantity }) => [nameOf(productId), quantity])),
    );

  // Awaiting one answer lets the app react, and that may send another call. So the loop goes on
  // until lastCall is still the promise it just awaited. setImmediate has to stay real under the
  // stopped clock, or this would never end.
  async function untilServicesRest() {
    for (let awaited: unknown; awaited !== lastCall; ) {
      awaited = lastCall;
      await awaited;
      await new Promise(setImmediate);
    }
  }

  return {
    ...backend,
    store,
    /** The texts of the toasts so far. */
    toasts,
    account,
    contentsOf,
    serverCarts: async () => (await account()).carts,
    onServer: async () => contentsOf((await account()).carts),
    onScreen: () => contentsOf(getShownCarts()),

    async product(name: string): Promise<Product> {
      const productIds = names.filter((each) => each.name === name).map(({ id }) => id);
      const product = (await loadProductPage({ productIds })).result?.products[0];
      if (!product) throw new Error(`No product is called "${name}"`);
      return product;
    },

    // Steps are whole ticks, so 120 ms moves the clock by 150, and 0 ms only lets the services
    // settle. Settling after each tick lets an answer start its timers before the clock moves on.
    async pass(milliseconds: number) {
      await untilServicesRest();
      for (let passed = 0; passed < milliseconds; passed += TICK_MS) {
        jest.advanceTimersByTime(TICK_MS);
        await untilServicesRest();
      }
    },

    async close() {
      // Signing out drops the updates that still wait in the queue, which outlives a single test.
      // The services close last, so that calls already sent can get their answers.
      signOut();
      await untilServicesRest();
      await services.close();
    },
  };
}

export type TestShop = Awaited<ReturnType<typeof openShop>>;

/** For tables of writes: a basket with two of one product in one cart, and the change to three. */
export async function basketToChange(backend: Pick<ReturnType<typeof connectToBackend>, 'steer'>) {
  const lines = [{ name: 'Blue Heron Hake Fillets 600 g', quantity: 2 }];
  const response = await backend.steer<CartsResponse>('POST', '/local/basket', { mobile: MOBILE, lines });
  const carts = (response.carts ?? []).map(mapCartResponseToCart);
  // Each line gets its cart's service option. The copies leave the lines in carts at two.
  const changes = carts.flatMap(({ serviceOptionId, lineItems }) =>
    (lineItems ?? []).map((line) => ({ line: { ...line, serviceOptionId, quantity: 3 } })),
  );
  return { carts, changes };
}

/**
 * One list for each cart, such as [[3], []] when the second cart is empty.
 */
export const quantitiesIn = ({ carts }: { carts: DeliveryCart[] }) =>
  carts.map(({ lineItems }) => (lineItems ?? []).map(({ quantity }) => quantity));
