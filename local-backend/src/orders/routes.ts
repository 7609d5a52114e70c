/*
 * Registers the HTTP routes for orders, first delivery slots and carts on a Fastify server. Each
 * handler finds the customer from the request, and the order lookups then search only that
 * customer's groups. The carts themselves are read and changed by the functions in carts, and
 * orderRoutes registers their routes last through cartRoutes.
 */
import type { FastifyInstance } from 'fastify';
import { firstSlot } from '../capacity/slots';
import { minimalProduct } from '../catalogue/productItem';
import { productWithId } from '../catalogue/products';
import { customerOf } from '../gateway/sessions';
import type { Customer } from '../records/customer';
import type { OrderGroup } from '../records/order';
import type { ServiceOption, StoreContext } from '../records/store';
import { refuse } from '../refuse';
import type { State } from '../state/state';
import { type CartChange, cartsAnswer, cartWithId, changeCarts } from './carts';
import { isActive, trackingOf } from './statuses';

export function orderRoutes(server: FastifyInstance, state: State) {
  server.get<{ Querystring: { activeOnly?: string; id?: string; include?: string } }>(
    '/orders/api/v1/orders/groups',
    async (request) => {
      const { activeOnly, id, include } = request.query;
      const all = groupsOf(state, customerOf(state, request));
      // An id outranks activeOnly, so a finished group can still be fetched by its id. Query
      // values are text, hence the comparison with 'true'.
      const wanted = all.filter((group) =>
        id ? group.id === id : activeOnly !== 'true' || group.orders.some(isActive),
      );
      // hasPlacedAnOrder looks at all groups, so it stays true when the filter leaves an empty
      // list.
      return {
        success: true,
        hasPlacedAnOrder: all.length > 0,
        orderGroups: include === 'products' ? wanted.map(withProducts) : wanted,
      };
    },
  );

  server.get<{ Params: { id: string } }>('/orders/api/v1/orders/track/:id', async (request) => ({
    orderTrackingItem: trackingOf(orderWithId(state, customerOf(state, request), request.params.id)),
  }));

  // Fastify matches fixed segments before parameters, so a request for "groups" goes to the route
  // above and is not taken for an id.
  server.get<{ Params: { id: string } }>('/orders/api/v1/orders/:id', async (request) => ({
    item: orderWithId(state, customerOf(state, request), request.params.id),
  }));

  server.post<{ Body: { storeId: string; servedServiceOptions: ServiceOption[] }[] }>(
    '/orders/api/v3/first-delivery-slots',
    async (request) => {
      customerOf(state, request);
      // One store that serves an option is enough: if one offers sixty minutes and another one
      // day, both slots are given.
      const served = request.body.flatMap(({ servedServiceOptions }) => servedServiceOptions);
      const sixtyMinutes = served.includes('sixty-min-delivery') ? firstSlot('sixty-min-delivery') : undefined;
      return {
        firstAvailableSlotSixtyMin: sixtyMinutes,
        firstAvailableSlotOneDay: served.includes('one-day-delivery') ? firstSlot('one-day-delivery') : undefined,
        allowASAPDelivery: sixtyMinutes?.allowASAPDelivery ?? false,
      };
    },
  );

  cartRoutes(server, state);
}

/** The versions differ in their paths only. */
function cartRoutes(server: FastifyInstance, state: State) {
  // Both versions share one handler, so a change to the answer reaches them together.
  for (const version of ['v2', 'v4']) {
    server.post(`/orders/api/${version}/carts/user`, async (request) => cartsAnswer(state, customerOf(state, request)));
  }

  for (const path of ['v3/carts/update', 'v3/carts/naive-update', 'v4/carts/update']) {
    server.post<{ Body: { carts: CartChange[]; storeContexts?: StoreContext[] } }>(
      `/orders/api/${path}`,
      async (request) => {
        const customer = customerOf(state, request);
        // The change has to finish before the answer is built, so that the app gets the carts as
        // they are afterwards.
        changeCarts(state, customer, request.body.carts, request.body.storeContexts);
        return cartsAnswer(state, customer);
      },
    );
  }

  for (const version of ['v1', 'v4']) {
    server.post<{ Params: { id: string } }>(`/orders/api/${version}/carts/:id/update-promotions`, async (request) => {
      const cart = cartWithId(state, customerOf(state, request), request.params.id);
      return cart ?? refuse(404, 'Cart not found');
    });
  }
}

/**
 * Every order lookup here starts from this filter on the customer's identifier.
 */
const groupsOf = ({ records }: State, { identifier }: Customer) =>
  records.orderGroups.filter(({ userId }) => userId === identifier);

/**
 * Another customer's order gives the same 404 as an id that does not exist.
 */
const orderWithId = (state: State, customer: Customer, id: string) =>
  groupsOf(state, customer)
    .flatMap(({ orders }) => orders)
    .find((order) => order.id === id) ?? refuse(404, 'Order not found');

/**
 * Copies the group, its orders and their items, so the product details go into the answer and not
 * into the stored records.
 */
const withProducts = (group: OrderGroup) => ({
  ...group,
  orders: group.orders.map((order) => ({
    ...order,
    orderItems: order.orderItems.map((item) => {
      const product = productWithId(item.productId);
      // An item whose product is no longer found keeps its place; its productMinInfo is undefined
      // and so drops out of the JSON.
      return { ...item, productMinInfo: product && minimalProduct(product) };
    }),
  })),
});
