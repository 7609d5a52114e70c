/*
 * Answers which delivery slot comes first, per store and over all stores of a request. Every call
 * passes the customer check in the hook first. Both views are built by slotsFor, which asks
 * firstSlot by delivery option alone, so stores with the same options get the same slots.
 */
import type { FastifyInstance } from 'fastify';
import { stores } from '../catalogue/stores';
import { customerOf } from '../gateway/sessions';
import type { ServiceOption, StoreContext } from '../records/store';
import type { State } from '../state/state';
import { firstSlot } from './slots';

interface SlotRequest {
  storeContexts?: StoreContext[];
}

const deliveries = (options: ServiceOption[]) => options.filter((option) => option !== 'digital');

/**
 * An option that several stores share ends up as one key. Digital has no delivery and so no entry.
 */
const slotsFor = (options: ServiceOption[]) =>
  Object.fromEntries(deliveries(options).map((option) => [option, firstSlot(option)]));

const slotsByStore = (contexts: StoreContext[]) =>
  Object.fromEntries(
    contexts.map(({ storeId, serviceOptionIds = [] }) => {
      const slots = slotsFor(serviceOptionIds);
      return [storeId, { product: slots, alcohol: slots }];
    }),
  );

const mainSlots = (contexts: StoreContext[]) =>
  slotsFor(contexts.flatMap(({ serviceOptionIds = [] }) => serviceOptionIds));

export function capacityRoutes(server: FastifyInstance, state: State) {
  server.addHook('preHandler', async (request) => {
    customerOf(state, request);
  });

  server.post<{ Body: SlotRequest }>('/capacity/api/v1/first-slots/all', async ({ body }) => {
    const contexts = body.storeContexts ?? [];
    return { slots: slotsByStore(contexts), main: mainSlots(contexts) };
  });

  server.post<{ Body: SlotRequest }>('/capacity/api/v1/first-slots/main', async ({ body }) => ({
    slots: { main: mainSlots(body.storeContexts ?? []) },
  }));

  server.get<{ Querystring: { storeIds?: string } }>('/capacity/api/v1/first-slots', async ({ query }) => {
    // Without storeIds the list is empty and so is the reply; ids that match no store drop out.
    const asked = query.storeIds?.split(',') ?? [];
    return { slots: slotsByStore(stores.filter(({ storeId }) => asked.includes(storeId))) };
  });
}
