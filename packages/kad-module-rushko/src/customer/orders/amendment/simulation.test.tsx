import { appStoreState } from '../../../pages/start-up/slice';
import type { Product } from '../../../shop/catalogue/product';
import { deliveryActions, deliveryState } from '../../../store';
import { findExistingLineItem } from '../../cart/lineItems';
import { showChanges } from '../../cart/openChanges';
import { chosenSeeds, contentsOf, products, type Simulation, startSimulation } from '../../cart/simulation';
import { ordersStoreState } from '../slice';
import { changeOrderQuantity } from './changeOrderQuantity';
import { refreshCarts } from './loadCarts';
import { selectOrderCarts, selectOrderLineItems } from './selectors';
import { orderCartStoreState } from './slice';
import { sendChanges } from './sync';

const PAUSES_MS = [0, 0, 100, 300, 550, 700, 1500];

let simulation: Simulation;
afterEach(() => simulation.end());

test.each(chosenSeeds('1-20'))(
  'seed %i: a changed order is what the service holds, and what has changed since',
  async (seed) => {
    simulation = startSimulation(seed, { appStoreState, orderCartStoreState, ordersStoreState });
    const { random, run, service, log, tell, pass, underLoader } = simulation;
    for (const product of products) service.add(product);
    const { orderCart } = deliveryActions();
    orderCart.updateOrderGroupId('group');
    orderCart.replaceCarts({ carts: service.carts(), rollingDifferences: {} });

    function expectTruth() {
      const { openChanges } = deliveryState().orderCart;
      const expected = service.carts().map((cart) => showChanges(cart, openChanges));
      expect(contentsOf(selectOrderCarts(deliveryState()))).toEqual(contentsOf(expected));
    }
    const change = (by: number) => (product: Product) => {
      const held = findExistingLineItem(selectOrderLineItems(deliveryState()), product.id)?.quantity ?? 0;
      tell(`${product.name}: ${Math.max(0, held + by)}`);
      if (held || by > 0) changeOrderQuantity(product, by);
    };
    const actions = [change(1), change(1), change(1), change(-1), change(-1), change(-9), sendChanges, refreshCarts];

    run.hasFaults = seed % 2 === 0;
    try {
      for (let step = 0; step < 30; step++) {
        const action = random.pick(actions);
        const work = action(random.pick(products));
        if (action === refreshCarts) await underLoader(Promise.resolve(work));
        await pass(random.pick(PAUSES_MS));
        expectTruth();
      }
      run.hasFaults = false;
      await simulation.untilAtRest();
      expect(deliveryState().orderCart.openChanges).toEqual([]);
      expectTruth();
    } catch (error) {
      throw new Error(`${log.join('\n')}\n\n${error instanceof Error ? error.message : error}`);
    }
  },
);
