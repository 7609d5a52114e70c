/*
 * Lets a customer tap at random through the basket's own code, against a small cart service, and
 * checks after each step that the screen shows what the service holds plus the changes still open.
 * The seed fixes actions, pauses and faults, so a failing run can be repeated. `startSimulation`
 * has to come first, since the customer and the checks work on the shared `simulation`. A second
 * group plays out single races with an order placed on another phone.
 */
import { getDummyCarts, moveCarts } from '../../pages/addresses/moveCarts';
import { appStoreState } from '../../pages/start-up/slice';
import { serviceOptionId } from '../../serviceOptions';
import type { Product } from '../../shop/catalogue/product';
import { deliveryState } from '../../store';
import { addProductsToCart, addToQuantities, clearCart, handleMergeCarts } from './changeManyLines';
import { changeQuantity } from './changeQuantity';
import { getShownCarts, refreshCarts, refreshPromotions, setupCarts } from './confirmedCarts';
import { showChanges } from './openChanges';
import { getCartIds } from './rules/carts';
import { sendChanges } from './sendChanges';
import { chosenSeeds, contentsOf, MOST_ON_A_BIKE, products, type Simulation, startSimulation } from './simulation';

const STEPS = 30;
const PAUSES_MS = [0, 0, 100, 300, 550, 700, 1500];

let simulation: Simulation;
afterEach(() => simulation.end());

/** Every other run is free of faults: there, nothing that the customer wants may be lost. */
test.each(chosenSeeds('1-40'))(
  'seed %i: the basket is what the service holds, and what has changed since',
  async (seed) => {
    simulation = startSimulation(seed, { appStoreState });
    try {
      await simulate(seed % 2 === 0);
    } catch (error) {
      // The log of steps and calls goes into the message, since the failed comparison alone would
      // not show what led to it.
      throw new Error(`${simulation.log.join('\n')}\n\n${error instanceof Error ? error.message : error}`);
    }
  },
);

describe('what another phone has ordered', () => {
  const [milk] = products as [Product];

  async function startWithMilk() {
    simulation = startSimulation(1, { appStoreState });
    // The milk is added at the service before the phone loads its carts, so the phone knows five
    // as confirmed and has no change open.
    for (let count = 0; count < 5; count++) simulation.service.add(milk);
    setupCarts();
    await simulation.untilAtRest();
  }

  async function expectNextCart(lines: object) {
    await simulation.untilAtRest();
    expect([contentsOf(simulation.service.carts()), shownContents()]).toEqual([
      [lines, {}],
      [lines, {}],
    ]);
  }

  // The order takes the five milks with it, so only the change itself may go over: one more leaves
  // 1 in the next cart, not 6, and one fewer finds nothing to reduce.
  test.each([
    [1, 'answers', { milk: 1 }],
    [1, 'fails at first', { milk: 1 }],
    [-1, 'answers', {}],
  ])('and is changed by %i while the service %s leaves %j in the next cart', async (by, how, left) => {
    await startWithMilk();
    const { service, pass } = simulation;
    service.order(0);
    // The service then answers each call with 500 until the mock is restored, so only a later try
    // can reach the next cart.
    const outage = how === 'answers' ? undefined : jest.spyOn(service, 'answer').mockReturnValue({ status: 500 });
    changeQuantity(milk, by);
    await pass(3000);
    outage?.mockRestore();
    await expectNextCart(left);
  });

  test.each([1, -1])('does not come back with the late answer to a change by %i', async (by) => {
    await startWithMilk();
    const { service, random, pass } = simulation;
    const [arrivesAfter, answeredAfter] = [0, 3000];
    // A call draws its way there first and its way back second, so this one reaches the service at
    // once and is answered 3000 ms later. The order placed after 600 ms falls between the write
    // and its answer, which still tells of the ordered cart.
    jest.spyOn(random, 'pick').mockReturnValueOnce(arrivesAfter).mockReturnValueOnce(answeredAfter);
    changeQuantity(milk, by);
    await pass(600);
    service.order(0);
    refreshCarts();
    await expectNextCart({});
  });
});

const shownContents = () => contentsOf(getShownCarts());
const quantities = (): Record<string, number> => Object.assign({}, ...shownContents());

async function simulate(withFaults: boolean) {
  const { random, run, service, store } = simulation;
  const customer = randomCustomer();
  for (let count = random.pick([0, 3]); count > 0; count--) service.add(random.pick(products));
  run.hasFaults = withFaults;
  setupCarts();
  // Some customers tap before the carts have come.
  await simulation.pass(random.pick([0, 6000]));

  for (let step = 0; step < STEPS; step++) {
    await customer.act();
    await simulation.pass(random.pick(PAUSES_MS));
    expectTruth();
    // With faults a change may be refused and dropped, so only runs without them are held to what
    // the customer wanted.
    if (!withFaults && deliveryState().cart.haveCartsLoaded) expect(quantities()).toEqual(customer.wanted());
  }

  // Without further faults the open changes can all be settled, which the next checks need.
  run.hasFaults = false;
  await simulation.untilAtRest();
  expect(deliveryState().cart.openChanges).toEqual([]);
  expectTruth();
  const toasts = store.getState().ui.toastyNotification.configs.map(({ message }) => message);
  if (!withFaults) expect(toasts).not.toContain('Failed to update your basket.');
}

function expectTruth() {
  const { haveCartsLoaded, openChanges } = deliveryState().cart;
  if (!haveCartsLoaded) return;
  // This has to hold even while the service has carried out an update whose answer is still on its
  // way: the open change then sets a quantity that is there already.
  const expected = simulation.service.carts().map((cart) => showChanges(cart, openChanges));
  expect(shownContents()).toEqual(contentsOf(expected));
}

function randomCustomer() {
  const { random, tell, service, pass, underLoader, untilAtRest } = simulation;
  // Undefined while the expected basket is unknown, as after a return to the app. `act` reads it
  // afresh once the carts are loaded and no change is open.
  let wanted: Record<string, number> | undefined;
  const shown = ({ id }: Product) => quantities()[id] ?? 0;
  const want = (product: Product, quantity: number) => {
    if (wanted) wanted[product.id] = quantity;
  };

  async function change(product: Product, by: number) {
    const quantity = shown(product) + by;
    tell(`${product.name}: ${quantity}`);
    // A truthy result ends the tap here, with `wanted` as it was. Otherwise a question may be
    // open, and the new quantity counts only if the customer does not undo the move.
    if (changeQuantity(product, by, { isBasket: random.next() < 0.3 })) return;
    const question = deliveryState().app.cartMovementResolutionPopup;
    if (question) {
      await pass(random.pick(PAUSES_MS));
      const undoes = random.next() < 0.4;
      tell(undoes ? 'undoes the move' : 'confirms the move');
      if (undoes) return question.onSecondaryAction();
      question.onPrimaryAction();
    }
    want(product, quantity);
  }

  const plus = (product: Product) => change(product, 1);
  const minus = (product: Product) => shown(product) && change(product, -1);
  const remove = (product: Product) => shown(product) && change(product, -shown(product));
  // Crosses the bike's limit of 20 in either direction: from 5 it asks for 21, from 21 it goes
  // down to 2.
  const move = (product: Product) =>
    change(product, (shown(product) > MOST_ON_A_BIKE ? 2 : MOST_ON_A_BIKE + 1) - shown(product));

  async function addAll() {
    const additions = products.filter(() => random.next() < 0.6).map((product) => ({ product, quantity: 1 }));
    tell(`adds ${additions.map(({ product }) => product.name)}`);
    await underLoader(addToQuantities(additions).then((lines) => lines && addProductsToCart(lines)));
    wanted = undefined;
  }

  function clear() {
    const index = random.pick([0, 1]);
    tell(`clears cart ${index}`);
    for (const id of Object.keys(shownContents()[index] ?? {})) want({ id } as Product, 0);
    clearCart(index === 0 ? serviceOptionId.SixtyMinute : serviceOptionId.OneDay);
  }

  async function merge() {
    if (!deliveryState().cart.cartsCanBeMerged) return;
    tell('merges');
    await underLoader(handleMergeCarts(getCartIds(deliveryState().cart)));
    await returnToTheApp();
  }

  /** As a change of address does. */
  async function moveToNewStores() {
    tell('changes the address');
    await underLoader(sendChanges());
    if (deliveryState().cart.isCartUpdating) return;
    const dummies = await underLoader(getDummyCarts([]));
    // A successful move leaves `wanted` alone, so the lines must come through the change of stores
    // with their quantities. Otherwise the expected basket is read again.
    if (dummies.length && (await underLoader(moveCarts(dummies, {}, [])))) refreshPromotions();
    else await returnToTheApp();
  }

  function reload() {
    tell('reloads');
    refreshCarts();
  }

  /** What has happened elsewhere is known after the first reload that works. */
  async function returnToTheApp() {
    do tell('returns to the app');
    while (!(await underLoader(refreshCarts())));
    wanted = undefined;
  }

  async function addOnOtherPhone(product: Product) {
    tell(`another phone adds ${product.name}`);
    service.add(product);
    await returnToTheApp();
  }

  /** This phone may hear of it only by the answer to its next change. */
  async function orderOnOtherPhone(product: Product) {
    tell('another phone orders');
    service.order(random.pick([0, 1]));
    if (random.next() < 0.5) changeQuantity(product, 1);
    await untilAtRest();
    await returnToTheApp();
  }

  // Repeats are weights: of the 18 entries in both lists four are `plus`, and ten are taps on a
  // single product.
  const often = [plus, plus, plus, plus, minus, minus, remove, remove, move, move];
  const now = [addAll, clear, merge, reload, reload, moveToNewStores, addOnOtherPhone, orderOnOtherPhone];
  let product = random.pick(products);
  return {
    act() {
      const { haveCartsLoaded, openChanges } = deliveryState().cart;
      if (haveCartsLoaded && !openChanges.length) wanted ??= quantities();
      // The races that matter are between taps on one product.
      if (random.next() < 0.5) product = random.pick(products);
      return random.pick([...often, ...now])(product);
    },
    // Removed products are recorded as 0, so zeros are dropped before the comparison. While
    // `wanted` is undefined the shown basket takes its place, and the check cannot fail.
    wanted: () => Object.fromEntries(Object.entries(wanted ?? quantities()).filter(([, quantity]) => quantity > 0)),
  };
}
