import type { AllFirstAvailableSlots, MainFirstSlotsResponse } from 'kad-contracts/capacity';
import type { StoreContext } from 'kad-contracts/catalogue';
import * as v from 'valibot';
import { storesWithIds } from '../catalogue/stores';
import { get, post } from '../core/route';
import { queryList, storeContexts } from '../core/schemas';
import { defineService } from '../core/service';
import type { Shop } from '../core/shop';
import { firstSlot } from './slots';

const body = v.object({ storeContexts });

export const capacityService = defineService({
  name: 'capacity',
  routes: [
    post('/capacity/api/v1/first-slots/all', { body }).answers<AllFirstAvailableSlots>(({ shop, body }) => ({
      slots: slotsByStore(shop, body.storeContexts),
      main: slotsOf(shop, body.storeContexts),
    })),

    post('/capacity/api/v1/first-slots/main', { body }).answers<MainFirstSlotsResponse>(({ shop, body }) => ({
      slots: { main: slotsOf(shop, body.storeContexts) },
    })),

    get('/capacity/api/v1/first-slots', { query: v.object({ storeIds: queryList }) }).answers<AllFirstAvailableSlots>(
      ({ shop, query }) => ({ slots: slotsByStore(shop, storesWithIds(query.storeIds)) }),
    ),
  ],
});

function slotsOf(shop: Shop, contexts: StoreContext[]) {
  const options = contexts.flatMap(({ serviceOptionIds = [] }) => serviceOptionIds);
  return Object.fromEntries(
    options.filter((option) => option !== 'digital').map((option) => [option, firstSlot(shop, option)]),
  );
}

const slotsByStore = (shop: Shop, contexts: StoreContext[]) =>
  Object.fromEntries(
    contexts.map((context) => {
      const slots = slotsOf(shop, [context]);
      return [context.storeId, { product: slots, alcohol: slots }];
    }),
  );
