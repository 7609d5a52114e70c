/*
 * Random shopping sessions run here against a shop in the test's own process. One Run object ties
 * a session together: the customer and the network draw from the same random generator and write
 * to the same log, and a flag on it switches the faults on and off. Time moves only when the test
 * passes it, so a seed replays the same taps and answers. After its steps a session waits until
 * the calls stop, then compares the screen, the services and the customer's wishes.
 */
import { renderHook } from '@testing-library/react-native';
import { inStore } from 'kad-engine/testing';
import { serviceOptionId } from '../../../serviceOptions';
import type { Product } from '../../../shop/catalogue/product';
import { deliveryState } from '../../../store';
import { getCartIds } from '../rules/carts';
import { type CartNetwork, openShop, type TestShop } from '../testing';
import { useCart } from '../useCart';
import { CartService } from './CartService';
import { getLocalCarts, hasPendingChanges } from './localCarts';
import { retryFailedReload } from './refresh';

// A customer taps at random while answers come late and, for every other seed, are lost or fail. The seed decides
// everything. CART_SEEDS=1-500 runs other seeds than the usual ones, CART_SEEDS=17 a single one.

const [firstSeed = 1, lastSeed = firstSeed] = (process.env.CART_SEEDS ?? '1-24').split('-').map(Number);
/**
 * The default "1-24" gives 24 seeds, while "17" splits into one number, so lastSeed takes
 * firstSeed's value and the list is [17].
 */
const seeds = Array.from({ length: lastSeed - firstSeed + 1 }, (_, index) => firstSeed + index);

const STEPS = 30;
const PAUSES_MS = [0, 0, 100, 300, 550, 700, 1500];
/**
 * A call draws from this list twice, once for each direction, so the slowest answer takes 2800 ms.
 * The 4000 ms rounds of untilAtRest must stay longer than that.
 */
const LATENCIES_MS = [0, 50, 50, 200, 600, 1400];
const FAULTS = ['refused', 'lost', 'timed out'] as const;
const FAULT_RATE = 0.12;
const MOST_ON_A_BIKE = 20;
const PRODUCT_NAMES = [
  'Mooi Meadow Full Cream Fresh Milk 2 L',
  'Highveld Mill White Bread 700 g',
  'Casa Lenzi Penne Rigate 500 g',
  'Homely Camping Chair',
];

let shop: TestShop;
afterEach(() => shop.close());

test.each(seeds)('seed %i: at rest the basket on screen is the one that the service holds', async (seed) => {
  const run = { random: seededRandom(seed), log: [] as string[], hasFaults: false };
  shop = await openShop(unreliableNetwork(run));
  try {
    // Even seeds get faults, odd ones a network that is merely slow.
    await simulate(run, seed % 2 === 0);
  } catch (error) {
    throw new Error(`CART_SEEDS=${seed}\n${run.log.join('\n')}\n\n${error instanceof Error ? error.message : error}`);
  }
});

interface Run {
  random: ReturnType<typeof seededRandom>;
  log: string[];
  hasFaults: boolean;
}

async function simulate(run: Run, withFaults: boolean) {
  const products = await Promise.all(PRODUCT_NAMES.map(shop.product));
  const { result } = await renderHook(useCart, { wrapper: inStore(shop.store) });
  // The customer keeps the functions of this early render for the whole session, so they have to
  // read the current carts and not those of the render.
  const customer = randomCustomer(run, result.current, products);
  result.current.setupCarts();
  // Some customers tap before the carts have come.
  await shop.pass(run.random.pick([0, 6000]));

  run.hasFaults = withFaults;
  for (let step = 0; step < STEPS; step++) {
    await customer.act();
    await shop.pass(run.random.pick(PAUSES_MS));
    if (!withFaults) expect(quantities(shop.onScreen())).toEqual(customer.wanted());
  }
  await untilAtRest();

  // After a reported failure the basket may differ from the wishes. A silent difference is what
  // the checks below rule out.
  const wasTold = shop.toasts.includes('Failed to update your basket.') || customer.sawMergeFail();
  if (!withFaults) expect(shop.toasts).not.toContain('Failed to update your basket.');
  if (!wasTold) {
    expect(quantities(await shop.onServer())).toEqual(customer.wanted());
    expect(quantities(shop.onScreen())).toEqual(customer.wanted());
  }

  // Back in the foreground with a working network, also a failure leaves no difference.
  run.hasFaults = false;
  if (withFaults) retryFailedReload();
  await untilAtRest();
  const [sixtyMin = {}, oneDay = {}] = await shop.onServer();
  expect(shop.onScreen()).toEqual([sixtyMin, oneDay]);
  // quantities() would hide a product that lies in both carts, so that is checked by itself.
  expect(Object.keys(sixtyMin).filter((name) => name in oneDay)).toEqual([]);
  const totalsOf = (carts = getLocalCarts()) => carts.map(({ lineItemTotals }) => lineItemTotals);
  if (!withFaults) expect(totalsOf()).toEqual(totalsOf(await shop.serverCarts()));
  expect(deliveryState().cart.cartUpdateCounter).toBe(0);
  expect(hasPendingChanges()).toBe(false);
}

const quantities = (carts: Record<string, number>[]): Record<string, number> => Object.assign({}, ...carts);

/** Until no call has gone out for longer than the slowest answer takes. */
async function untilAtRest() {
  // Starting at -1 makes the first round run even when no call was ever made. The loop ends after
  // a round of 4000 ms that adds no call to the carts.
  for (let round = 0, calls = -1; calls !== shop.callsTo('/carts/').length; round++) {
    if (round > 50) throw new Error('The calls never end');
    calls = shop.callsTo('/carts/').length;
    await shop.pass(4000);
  }
}

function randomCustomer({ random, log }: Run, cart: ReturnType<typeof useCart>, products: Product[]) {
  const wanted = new Map<string, number>();
  let sawMergeFail = false;
  const shown = ({ id }: Product) => cart.getExistingLineItem(id)?.quantity ?? 0;

  async function setQuantity(product: Product, quantity: number) {
    const isBasket = random.next() < 0.3;
    const isIncrease = quantity > shown(product);
    // An increase is tested by what it adds, a decrease by the whole new quantity: going from 1 to
    // 21 asks about 20, going from 21 to 2 asks about 2. A refused tap leaves the wishes as they
    // were.
    if (isIncrease && cart.isMaxBasketSizeExceeded(quantity - shown(product), getLocalCarts()[0])) return;
    if (!isIncrease && cart.isMaxBasketSizeExceeded(quantity, getLocalCarts()[0])) return;
    const lineItemServiceOptionId = cart.getLineItemServiceOption(product, quantity);
    log.push(`${clock()} ${product.name}: ${quantity} in ${lineItemServiceOptionId}`);
    cart.upsertLineItem({ product, quantity, isIncrease, isBasket, lineItemServiceOptionId });

    // The change may raise a question about moving the line to another cart. Undoing returns
    // before the wish is noted, so the former quantity stays wanted.
    const question = deliveryState().app.cartMovementResolutionPopup;
    if (question) {
      await shop.pass(random.pick(PAUSES_MS));
      const undoes = random.next() < 0.4;
      log.push(`${clock()} ${undoes ? 'undoes' : 'confirms'} the move`);
      if (undoes) return question.onSecondaryAction();
      question.onPrimaryAction();
    }
    wanted.set(product.name, quantity);
  }

  const plus = (product: Product) => setQuantity(product, shown(product) + 1);
  const minus = (product: Product) => shown(product) && setQuantity(product, shown(product) - 1);
  const remove = (product: Product) => shown(product) && setQuantity(product, 0);
  // Jumps across the limit in either direction: from 20 or fewer to 21, from more than 20 down to
  // 2.
  const move = (product: Product) => setQuantity(product, shown(product) > MOST_ON_A_BIKE ? 2 : MOST_ON_A_BIKE + 1);

  function addAll() {
    const items = products
      .filter(() => random.next() < 0.6)
      .map((product) => ({ product, quantity: shown(product) + 1 }));
    log.push(`${clock()} adds ${items.map(({ product, quantity }) => `${product.name}: ${quantity}`).join(', ')}`);
    for (const { product, quantity } of items) wanted.set(product.name, quantity);
    // Nobody awaits this, so later taps can overtake the added products.
    cart
      .addProductsToCart(items)
      .then((added) => added && cart.updateCartsAndGetPromotions(added.newSixtyMinCart, added.newOneDayCart));
  }

  function clear() {
    const index = random.pick([0, 1]);
    const option = index === 0 ? serviceOptionId.SixtyMinute : serviceOptionId.OneDay;
    log.push(`${clock()} clears ${option}`);
    for (const name of Object.keys(shop.onScreen()[index] ?? {})) wanted.delete(name);
    cart.clearCart(option);
  }

  /** The Basket combines deliveries under the loader, so the customer waits for the outcome. */
  async function merge() {
    if (!deliveryState().cart.cartsCanBeMerged) return;
    log.push(`${clock()} merges`);
    // The promise can't be awaited here: answers need the clock, and it moves only in untilAtRest
    // below.
    cart.handleMergeCarts(getCartIds(deliveryState().cart)).then((isMerged) => {
      sawMergeFail ||= !isMerged;
    });
    await untilAtRest();
  }

  function refresh() {
    const [name, load] = random.pick([
      ['reloads', () => cart.getAndUpdateAllCarts()],
      ['reloads the one-day cart', () => cart.getAndUpdateCart(serviceOptionId.OneDay)],
      ['follows an address', CartService.refreshCarts],
    ] as const);
    log.push(`${clock()} ${name}`);
    load();
  }

  // Repeats are weights: plus is drawn 4 times in 15, clear once.
  const actions = [
    plus,
    plus,
    plus,
    plus,
    minus,
    minus,
    remove,
    remove,
    move,
    move,
    addAll,
    clear,
    merge,
    refresh,
    refresh,
  ];
  let product = random.pick(products);
  return {
    act() {
      // The races that matter are between taps on one product.
      if (random.next() < 0.5) product = random.pick(products);
      return random.pick(actions)(product);
    },
    wanted: () => Object.fromEntries([...wanted].filter(([, quantity]) => quantity > 0)),
    sawMergeFail: () => sawMergeFail,
  };
}

function unreliableNetwork(run: Run): CartNetwork {
  const delay = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));
  return async ({ url }, carryOut) => {
    const [there, back] = [run.random.pick(LATENCIES_MS), run.random.pick(LATENCIES_MS)];
    const fault = run.hasFaults && run.random.next() < FAULT_RATE ? run.random.pick(FAULTS) : undefined;
    const name = url.replace(/^.*\/|\?.*$/g, '');
    run.log.push(`${clock()}   ${name}: arrives after ${there} ms, ${fault ?? 'answered'} after ${there + back} ms`);

    await delay(there);
    // A refused call never reaches the services. A lost or late one is carried out first, so the
    // services may hold a change that the app gets no regular answer for.
    const answer = fault === 'refused' ? { status: 500 } : await carryOut();
    await delay(back);
    if (fault === 'lost') return 'lost';
    return fault === 'timed out' ? 'late' : answer;
  };
}

/**
 * Minutes, seconds and hundredths, such as 00:01.25.
 */
const clock = () => new Date().toISOString().slice(14, 22);

/** A linear congruential generator. */
function seededRandom(seed: number) {
  // Each draw moves the state on, so one more or one fewer draw anywhere changes the rest of a
  // seed's session.
  let state = Math.imul(seed, 2_654_435_761);
  const next = () => {
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
    return state / 2 ** 32;
  };
  // next() stays below 1, so the index stays inside the list: 0.5 with four items picks index 2.
  // An empty list would give undefined.
  return { next, pick: <Item,>(items: readonly Item[]) => items[Math.floor(next() * items.length)] as Item };
}
