/*
 * Answers when each way of delivery has its first slot, what it costs and which slots follow, and
 * lets a local call change these terms. Requests are brought to store contexts, and byOption turns
 * those into one value per delivery option. Steering writes to the capacity state and then tells
 * the customers concerned by an event.
 */
import type {
  AllFirstAvailableSlots,
  DeliverySlotList,
  FirstAvailableSlots,
  MainFirstSlotsResponse,
} from 'kad-contracts/capacity';
import type { StoreContext } from 'kad-contracts/catalogue';
import type { ServiceOption } from 'kad-contracts/common';
import * as v from 'valibot';
import { homeStoresOf, isLiquorStore, storesWithIds } from '../catalogue/stores';
import { get, post } from '../core/route';
import { integer, queryList, serviceOption, storeContexts, text } from '../core/schemas';
import { defineService } from '../core/service';
import type { Shop } from '../core/shop';
import { sendEvent } from '../orders/events';
import { firstSlot, slotList } from './slots';
import { type CapacityChange, termsInRands } from './terms';

const body = v.object({ storeContexts });
const query = v.object({ storeIds: queryList });

const routes = [
  post('/capacity/api/v1/first-slots/all', { body }).answers<AllFirstAvailableSlots>(({ shop, body }) => ({
    slots: slotsByStore(shop, body.storeContexts),
    main: slotsOf(shop, body.storeContexts),
  })),

  post('/capacity/api/v1/first-slots/main', { body }).answers<MainFirstSlotsResponse>(({ shop, body }) => ({
    slots: { main: slotsOf(shop, body.storeContexts) },
  })),

  get('/capacity/api/v1/first-slots', { query }).answers<AllFirstAvailableSlots>(({ shop, query }) => ({
    slots: slotsByStore(shop, storesWithIds(query.storeIds)),
  })),

  post('/orders/api/v3/first-delivery-slots', {
    body: v.array(v.object({ storeId: text, servedServiceOptions: v.array(serviceOption) })),
  }).answers<FirstAvailableSlots>(({ shop, body }) => {
    // Renamed to the shape of a store context, so that slotsOf and byOption can read it. The
    // options are those the request names, not looked up from the stores.
    const contexts = body.map(({ storeId, servedServiceOptions }) => ({
      storeId,
      serviceOptionIds: servedServiceOptions,
    }));
    const slots = slotsOf(shop, contexts);
    return {
      firstAvailableSlotSixtyMin: slots['sixty-min-delivery'],
      firstAvailableSlotOneDay: slots['one-day-delivery'],
      allowASAPDelivery: slots['sixty-min-delivery']?.allowASAPDelivery ?? false,
      deliveryFeesAndMinimumOrderValues: byOption(contexts, (option, storeIds) => termsInRands(shop, option, storeIds)),
    };
  }),

  get('/orders/api/v1/delivery-slots/filtered', { query }).answers<DeliverySlotList>(({ shop, query }) => {
    // The first store's first option alone decides which list is returned, although all the ids go
    // on to slotList. Without a known store the list is empty.
    const option = storesWithIds(query.storeIds)[0]?.serviceOptionIds?.[0];
    return option ? slotList(shop, option, query.storeIds) : { slots: [] };
  }),
];

const steering = post('/local/capacity', {
  body: v.object({
    serviceOptionId: serviceOption,
    full: v.optional(v.boolean()),
    delayMinutes: v.optional(integer(0, 24 * 60)),
    minimum: v.optional(v.pipe(v.number(), v.minValue(0))),
    canBeMerged: v.optional(v.boolean()),
  }),
}).answers<CapacityChange>(({ shop, body: { serviceOptionId, ...change } }) => {
  const { changes } = shop.state.capacity;
  // Merged, not replaced: after a delay of 45 minutes, a call with only full set keeps the delay.
  // To end a change, its field has to be sent again with another value.
  changes[serviceOptionId] = { ...changes[serviceOptionId], ...change };
  for (const customer of shop.state.customer.customers) {
    for (const { storeId, serviceOptionIds } of homeStoresOf(customer)) {
      // Only customers with a home store offering this option hear of the change, once for each
      // such store. The change is stored before, so a request made in response finds the new
      // terms.
      if (serviceOptionIds?.includes(serviceOptionId)) {
        sendEvent(shop, customer, { code: 'slot-capacity-updated', storeId });
      }
    }
  }
  return changes[serviceOptionId];
});

export const capacityService = defineService({
  name: 'capacity',
  seed: () => ({ changes: {} }),
  routes: [...routes, steering],
});

/** One value for each way of delivery that these stores offer. */
function byOption<Value>(contexts: StoreContext[], valueFor: (option: ServiceOption, storeIds: string[]) => Value) {
  // Two stores offering the same option give it twice here, but the object keeps one key. The
  // value is the same both times, as valueFor gets the same arguments.
  const options = contexts
    .flatMap(({ serviceOptionIds = [] }) => serviceOptionIds)
    .filter((option) => option !== 'digital');
  // Holds all stores of the request, including those that do not offer the option at hand.
  const storeIds = contexts.map(({ storeId }) => storeId);
  return Object.fromEntries(options.map((option) => [option, valueFor(option, storeIds)]));
}

/** The slots of ordinary products: a liquor store's later one counts only where that store is asked about alone. */
const slotsOf = (shop: Shop, contexts: StoreContext[]) =>
  byOption(contexts, (option, storeIds) =>
    firstSlot(shop, option, storeIds.length === 1 ? storeIds : storeIds.filter((id) => !isLiquorStore(id))),
  );

const slotsByStore = (shop: Shop, contexts: StoreContext[]) =>
  Object.fromEntries(
    contexts.map((context) => {
      // Passing one store at a time makes slotsOf keep a liquor store's own slot, which it leaves
      // out when several stores are asked about together.
      const slots = slotsOf(shop, [context]);
      return [context.storeId, { product: slots, alcohol: slots }];
    }),
  );
