/*
 * Joins the parts of returns into one service: its routes, the job that plays a return, the way to
 * advance one by hand, its first state and its share of the account.
 */
import { defineService } from '../core/service';
import { returnAnswer } from './answers';
import { submitRoute } from './booking';
import { collectionSlotRoutes } from './collectionSlots';
import { advancingReturn, playReturn } from './progress';
import { returnableOrderRoutes } from './returnableOrders';
import { returnsOf, type StoredReturnGroup } from './returnGroups';
import { returnRoutes } from './returnRoutes';
import { seedReturnGroups } from './seed';

/**
 * Adds returns to the type of the shop's state. What seed gives back below must have this shape.
 */
declare module '../core/shop' {
  interface State {
    returns: {
      /** Newest first. */
      groups: StoredReturnGroup[];
    };
  }
}

export const returnsService = defineService({
  name: 'returns',
  routes: [...returnableOrderRoutes, ...collectionSlotRoutes, submitRoute, ...returnRoutes],
  jobs: [playReturn],
  advance: { return: advancingReturn },
  seed: (shop) => ({ groups: seedReturnGroups(shop) }),
  account: (shop, customer) => ({
    returns: returnsOf(shop, customer).map((context) => {
      const { id, statusCode } = context.record;
      // The id and status code are spread last, so they win over fields of the same name.
      return { ...returnAnswer(context), id, statusCode };
    }),
  }),
});
