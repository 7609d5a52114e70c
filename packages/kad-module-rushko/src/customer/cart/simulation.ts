/*
 * Plays the carts service and the network for tests, on a clock that moves only when told to.
 * `startSimulation` builds a store, signs a customer in and leads each carts call through a random
 * delay, and perhaps a fault, to `cartService`, which keeps two open carts in memory. Tests move
 * time with `pass` and take the service's carts as the truth. Delays, faults and the customer's
 * choices draw on one seeded generator, so an extra draw anywhere changes the rest of a run.
 */
import type { CartResponse, CartUpdatePayload, DeliveryCart, LineItem } from 'kad-contracts/orders';
import { signOut } from 'kad-engine';
import { playServices, signInAs, stopClockAt } from 'kad-engine/testing';
import { serviceOptionId } from '../../serviceOptions';
import type { Product } from '../../shop/catalogue/product';
import type { DeliverySlices } from '../../store';
import { createDeliveryStore } from '../../testing';
import { deliveryAddressStoreState, unreportedAddressState } from '../addresses/slice';
import { emptyCart } from './emptyCart';
import { isSameLine } from './lineItems';
import { multiCartStoreState } from './multiCartSlice';
import { cartStoreState } from './slice';
import { getLineItemTotals } from './totals';

// For simulations of a customer who taps at random: a cart service of a few lines, so that thousands of runs take
// minutes, behind a network on which answers come late and calls go wrong.

export const MOST_ON_A_BIKE = 20;
const LATENCIES_MS = [0, 50, 50, 200, 600, 1400];
/**
 * They differ in what the service has done: `refused` and `broken` calls are never carried out,
 * `lost` and `timed out` ones are, but their answer is not handed back, and `doubled` ones are
 * carried out twice.
 */
const FAULTS = ['refused', 'broken', 'lost', 'timed out', 'doubled'] as const;
const FAULT_RATE = 0.15;
const CART_BELONGS_TO_ORDER = 499;

const { SixtyMinute, OneDay } = serviceOptionId;

export const products = ['milk', 'bread', 'pasta', 'chair'].map((id) => {
  const isLarge = id === 'chair';
  const bike = { serviceOptionId: SixtyMinute, maxItemThreshold: MOST_ON_A_BIKE };
  const van = { serviceOptionId: OneDay, maxItemThreshold: 0 };
  return {
    id,
    name: id,
    price: 10,
    isStockAvailable: true,
    serviceOptionId: isLarge ? OneDay : SixtyMinute,
    primaryServiceOptionId: isLarge ? OneDay : SixtyMinute,
    productServiceOptions: isLarge ? [van] : [bike, van],
  } as Product;
});

/** Each cart as product to quantity. */
export const contentsOf = (carts: DeliveryCart[]) =>
  carts.map(({ lineItems }) => Object.fromEntries((lineItems ?? []).map((line) => [line.productId, line.quantity])));

export type Simulation = ReturnType<typeof startSimulation>;

/** The seed decides everything that follows. */
export function startSimulation(seed: number, slices: Partial<DeliverySlices>) {
  stopClockAt('2026-03-02T10:00:00+02:00');
  const store = createDeliveryStore({
    cartStoreState,
    multiCartStoreState,
    deliveryAddressStoreState,
    unreportedAddressState,
    ...slices,
  });
  signInAs(`customer ${seed}`, 100 * 3_600_000);
  const random = seededRandom(seed);
  const service = cartService();
  const log: string[] = [];
  const run = { hasFaults: false };
  // Keeps minutes, seconds and hundredths: 08:01:02.345 is logged as 01:02.34.
  const tell = (what: string) => void log.push(`${new Date().toISOString().slice(14, 22)} ${what}`);
  const delay = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

  const { callsTo } = playServices({
    async '/carts/'({ url, data }) {
      // Both delays are drawn before any fault. A test that fixes the next two picks relies on
      // this order.
      const [there, back] = [random.pick(LATENCIES_MS), random.pick(LATENCIES_MS)];
      const fault = run.hasFaults && random.next() < FAULT_RATE ? random.pick(FAULTS) : undefined;
      // Leaves what follows `/carts/`, without the query: `/carts/merge?x=1` becomes `merge`.
      const path = url.replace(/^.*\/carts\/|\?.*$/g, '');
      tell(`  ${path}: arrives after ${there} ms, ${fault ?? 'answered'} after ${there + back} ms`);
      const carryOut = () => service.answer(path, data);

      await delay(there);
      if (fault === 'doubled') carryOut();
      // The service's carts change at this moment, before the way back, so an order or another
      // call can fall between a write and its answer.
      const answer = fault === 'refused' ? { status: 498 } : fault === 'broken' ? { status: 500 } : carryOut();
      await delay(back);
      if (fault === 'lost') return 'lost';
      return fault === 'timed out' ? 'late' : answer;
    },
  });

  const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);
  return {
    store,
    random,
    service,
    log,
    tell,
    run,
    pass,

    /** A loader covers the app, so the customer waits. */
    async underLoader<Result>(work: Promise<Result>): Promise<Result> {
      let isOver = false;
      const end = () => {
        isOver = true;
      };
      // The work finishes only if time moves, so it cannot simply be awaited. A rejection ends the
      // loop too, and reaches the caller through the returned promise.
      work.then(end, end);
      while (!isOver) await pass(500);
      return work;
    },

    /** Until no call has gone out for longer than the slowest answer, or the next try, takes. */
    async untilAtRest() {
      // Starting from -1 forces at least one round. Its 6000 ms cover the slowest answer, 1400 +
      // 1400 ms, as well as the next try after 5000 ms.
      for (let round = 0, calls = -1; calls !== callsTo('/carts/').length; round++) {
        if (round > 50) throw new Error('The calls never end');
        calls = callsTo('/carts/').length;
        await pass(6000);
      }
    },

    end: signOut,
  };
}

/** The seeds to run: `CART_SEEDS=1-500` runs other ones than usual, `CART_SEEDS=17` a single one. */
export function chosenSeeds(usual: string): number[] {
  // `1-40` gives 1 and 40, while `17` has no second part, so the last seed equals the first.
  const [first = 1, last = first] = (process.env.CART_SEEDS ?? usual).split('-').map(Number);
  return Array.from({ length: last - first + 1 }, (_, index) => first + index);
}

type Cart = Pick<DeliveryCart, 'id' | 'serviceOptionId'> & { cartVersion: number; lineItems: LineItem[] };

interface Request extends Partial<CartUpdatePayload> {
  targetCart?: string;
  basket?: { cartIds: string[] };
  fromCartIds?: string[];
  toCartIds?: string[];
}

function cartService() {
  // Counts carts and lines together, so no id comes twice and a new cart can be told from the one
  // it replaces.
  let made = 0;
  const newCart = (option: serviceOptionId, lineItems: LineItem[] = []): Cart => ({
    id: `cart ${++made}`,
    serviceOptionId: option,
    cartVersion: 1,
    lineItems,
  });
  // The bike's cart is at index 0 and the van's at index 1. Adding, merging and ordering keep to
  // these places.
  const open = [newCart(SixtyMinute), newCart(OneDay)];
  let dummies: Cart[] = [];

  const itemOf = (cart: Cart): DeliveryCart => {
    // The lines are copied, so the phone never holds the service's own objects.
    const lineItems = cart.lineItems.map((line) => ({ ...line }));
    return { ...emptyCart(cart.serviceOptionId), ...cart, lineItems, lineItemTotals: getLineItemTotals(lineItems) };
  };
  const entryOf = (cart: Cart): CartResponse => ({
    item: itemOf(cart),
    replacementOptions: [],
    canBeMerged: open.every(({ lineItems }) => lineItems.length > 0),
  });
  const answerWith = (carts: Cart[]) => ({ data: { carts: carts.map(entryOf), allowCheckout: true } });

  // Puts a new array in place and leaves the old one untouched. The loop of a merge and the
  // dummies, which share a cart's array, depend on that.
  function write(cart: Cart, lineItems: LineItem[]) {
    cart.lineItems = lineItems.filter(({ quantity }) => quantity > 0);
    cart.cartVersion += 1;
  }

  /** A line that goes into one cart leaves the other. */
  function setLine(cart: Cart, given: LineItem) {
    const line = { ...given, serviceOptionId: cart.serviceOptionId };
    const isSame = (each: LineItem) => isSameLine(each, line);
    const isHeld = cart.lineItems.some(isSame);
    write(cart, isHeld ? cart.lineItems.map((each) => (isSame(each) ? line : each)) : [...cart.lineItems, line]);
    for (const other of open) {
      // A line with quantity 0 leaves the other cart alone: it says only that this cart no longer
      // holds the product.
      if (line.quantity > 0 && other !== cart && other.lineItems.some(isSame)) {
        write(
          other,
          other.lineItems.filter((each) => !isSame(each)),
        );
      }
    }
  }

  function update(request: Request) {
    // A change that names a cart id must find that very cart. Without an id the delivery decides.
    const changes = (request.carts ?? []).map(({ id, serviceOptionId: option, lineItems }) => ({
      cart: open.find((cart) => (id ? cart.id === id : cart.serviceOptionId === option)),
      lineItems,
    }));
    // Checked before the first write, so an update that names an ordered cart changes nothing, not
    // even in the other cart.
    if (changes.some(({ cart }) => !cart)) return { status: CART_BELONGS_TO_ORDER };
    for (const { cart, lineItems } of changes) for (const line of lineItems ?? []) if (cart) setLine(cart, line);
    return answerWith(open);
  }

  return {
    open,
    carts: () => open.map(itemOf),
    /** What another phone does to the basket. */
    add(product: Product) {
      const [bike, van] = open as [Cart, Cart];
      const cart = open.find(({ lineItems }) => lineItems.some(({ productId }) => productId === product.id));
      // A product goes to the cart that holds it already, even if its own delivery is the other
      // one.
      const target = cart ?? (product.serviceOptionId === OneDay ? van : bike);
      const held = target.lineItems.find(({ productId }) => productId === product.id);
      const line = { id: `${product.id} ${++made}`, productId: product.id, price: 1000, priceFactor: 100 };
      setLine(target, { ...(held ?? { ...line, isStockAvailable: true }), quantity: (held?.quantity ?? 0) + 1 });
    },
    /** An order takes the cart, and an empty one comes in its place. */
    order(index: number) {
      const option = open[index]?.serviceOptionId;
      // The new cart has a new id, so a later update that names the former one is answered with
      // 499.
      if (option) open[index] = newCart(option);
    },

    answer(path: string, data: unknown): { status?: number; data?: unknown } {
      const request = data as Request;
      if (path === 'user') return answerWith(open);
      if (path.endsWith('update')) return update(request);
      if (path.endsWith('/update-promotions')) {
        const cart = open.find(({ id }) => path === `${encodeURIComponent(id)}/update-promotions`);
        return cart ? { data: { ...entryOf(cart), failureCode: null } } : { status: 404 };
      }
      if (path === 'merge') {
        const [bike, van] = open as [Cart, Cart];
        if (!bike.lineItems.length || !van.lineItems.length) return { status: 409 };
        // `setLine` puts each line into the van's cart and takes it out of the bike's. A product
        // held in both would end with the bike's quantity, not with the sum.
        for (const line of bike.lineItems) setLine(van, line);
        return answerWith(open);
      }
      if (path === 'update-address') {
        dummies = open.map((cart) => newCart(cart.serviceOptionId, cart.lineItems));
        return answerWith(dummies);
      }
      if (path === 'transfer-dummies') {
        // Matched by position, as the dummies were made from the open carts in the same order.
        // Without dummies both carts become empty.
        for (const [index, cart] of open.entries()) write(cart, dummies[index]?.lineItems ?? []);
        return answerWith(open);
      }
      return { status: 501 };
    },
  };
}

/** A linear congruential generator. */
function seededRandom(seed: number) {
  let state = Math.imul(seed, 2_654_435_761);
  const next = () => {
    // The shift by 0 wraps the sum to an unsigned 32-bit number, so the quotient lies from 0 up to
    // but not including 1, and `pick` stays within its list.
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    return state / 2 ** 32;
  };
  return { next, pick: <Item>(items: readonly Item[]) => items[Math.floor(next() * items.length)] as Item };
}
