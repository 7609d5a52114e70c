/*
 * Joins the pharmacy's routes, its timed job, its seeds and its part of the account into one
 * service, and has followOrder called with the order group when an order's status changes.
 */
import { defineService } from '../core/service';
import { asDetails } from './scriptAnswers';
import { followOrder } from './scriptOrders';
import { scriptRoutes } from './scriptRoutes';
import { seedScripts } from './scriptSeeds';
import { advancingScript, playScript, scriptsOf } from './scripts';

export const pharmacyService = defineService({
  name: 'pharmacy',
  routes: scriptRoutes,
  jobs: [playScript],
  advance: { script: advancingScript },
  onOrderStatus: followOrder,
  seed: (shop) => ({ scripts: seedScripts(shop) }),
  account: (shop, customer) => ({
    scripts: scriptsOf(shop, customer).map((script) => ({
      id: script.id,
      ...asDetails({ shop, customer, script, origin: '' }),
    })),
  }),
});
