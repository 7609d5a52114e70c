/*
 * Serves the customer's placed orders: groups, single orders, tracking, completed orders, regular
 * products and the history. The routes start from the caller's own groups, or from calledOrder
 * where the path names an order, and leave the shaping to the answer functions. A group counts as
 * under way as long as one of its orders is active, and this decides where the history lists it.
 * Only marking a delivery as viewed changes stored data.
 */
import type { Success } from 'kad-contracts/common';
import type { OrderGroupsResponse, OrderResponse, OrderTrackingResponse } from 'kad-contracts/orders';
import type {
  CompletedOrdersResponse,
  MyRegularsResponse,
  OrderGroupSummary,
  OrderHistoryReply,
} from 'kad-contracts/placedOrders';
import * as v from 'valibot';
import { productWithId } from '../catalogue/products';
import { originOf } from '../core/origin';
import { get, put } from '../core/route';
import { queryBoolean, queryInteger, text } from '../core/schemas';
import type { Shop } from '../core/shop';
import { sumOf } from '../core/sumOf';
import type { Customer } from '../customer/customer';
import { digitalOrderSummaries } from '../digital/orderSummaries';
import { groupAnswer, groupTotalsOf, orderAnswer } from './answers';
import { calledOrder, type GroupContext, orderGroupsOf, type StoredOrderGroup } from './orderGroups';
import { ORDERS } from './paths';
import { hasStatus, isActive, isDelivered, statusOf, trackingOf } from './statuses';
import { unitsOf } from './totals';

const include = v.optional(text);

const groupsOf = (shop: Shop, customer: Customer): GroupContext[] =>
  orderGroupsOf(shop, customer).map((group) => ({ shop, customer, group }));

const ordersOf = (shop: Shop, customer: Customer) =>
  groupsOf(shop, customer).flatMap((context) => context.group.orders.map((order) => ({ ...context, order })));

const isUnderWay = ({ group }: GroupContext) => group.orders.some(isActive);

export const orderRoutes = [
  get(`${ORDERS}/groups`, {
    query: v.object({ activeOnly: v.optional(queryBoolean), id: v.optional(text), include }),
  }).answers<OrderGroupsResponse>(({ shop, customer, headers, query: { activeOnly, id, include } }) => {
    // Kept apart from the filtered list, since `hasPlacedAnOrder` must stay true when the filter
    // leaves nothing.
    const all = groupsOf(shop, customer);
    // An id overrules `activeOnly`, so a finished group can still be fetched by its id. An unknown
    // id gives an empty list, not a 404.
    const wanted = all.filter((each) => (id ? each.group.id === id : !activeOnly || isUnderWay(each)));
    const options = { origin: originOf(headers), withProducts: include === 'products' };
    return {
      success: true,
      hasPlacedAnOrder: all.length > 0,
      orderGroups: wanted.map((each) => groupAnswer(each, options)),
    };
  }),

  get(`${ORDERS}/:id`).answers<OrderResponse>((call) => ({
    item: orderAnswer(calledOrder(call), { origin: originOf(call.headers) }),
  })),

  get(`${ORDERS}/track/:id`).answers<OrderTrackingResponse>((call) => ({
    orderTrackingItem: trackingOf(calledOrder(call).order),
  })),

  get(`${ORDERS}/completed-orders`, {
    query: v.object({ page: v.optional(queryInteger(), '0'), size: v.optional(queryInteger(), '0') }),
  }).answers<CompletedOrdersResponse>(({ shop, customer, headers, query }) => {
    const completed = ordersOf(shop, customer).filter(({ order }) => !isActive(order));
    // A size of 0, the default, puts everything on one page. With 25 orders, page 1 of size 10
    // ends at 20, holds the orders from index 10 to 19 and has more; page 2 ends at 30, holds the
    // last five and has no more.
    const size = query.size || completed.length;
    const end = (query.page + 1) * size;
    return {
      orders: completed.slice(end - size, end).map((each) => orderAnswer(each, { origin: originOf(headers) })),
      hasMore: end < completed.length,
    };
  }),

  get('/orders/api/v3/orders/my-products').answers<MyRegularsResponse>(({ shop, customer }) => {
    // Products from orders that were not delivered do not count. The set keeps each product once,
    // where it first appears.
    const items = ordersOf(shop, customer).flatMap(({ order }) => (isDelivered(order) ? order.orderItems : []));
    return { success: true, productIds: [...new Set(items.map(({ productId }) => productId))] };
  }),

  get(`${ORDERS}/latest-delivered-order-info`, { query: v.object({ include }) }).answers<OrderResponse>(
    ({ shop, customer, headers, query }) => {
      // The latest delivery time comes first. Without an unseen delivery `latest` is undefined,
      // and the answer is a success without an item.
      const [latest] = ordersOf(shop, customer)
        .filter(({ order }) => hasStatus(order, 'delivered') && !order.isViewed)
        .toSorted((one, other) => other.order.deliveryTime.localeCompare(one.order.deliveryTime));
      const options = { origin: originOf(headers), withProducts: query.include === 'products' };
      return { item: latest && orderAnswer(latest, options) };
    },
  ),

  put(`${ORDERS}/:id/delivered-order-viewed`).answers<Success>((call) => {
    const { order } = calledOrder(call);
    // A call during an active order stores false, so the delivery can still be announced once it
    // happens.
    order.isViewed = !isActive(order);
    return { success: true };
  }),

  historyRoute('v2'),
  historyRoute('v3'),
];

/** Only the third version knows digital purchases. */
function historyRoute(version: 'v2' | 'v3') {
  return get(`/orders/api/${version}/orders/history`, {
    query: v.object({ productSearch: v.optional(v.string(), '') }),
  }).answers<OrderHistoryReply>(({ shop, customer, query: { productSearch } }) => {
    const found = groupsOf(shop, customer).filter(({ group }) => holdsProduct(group, productSearch));
    // A group with one delivered and one active order is not past yet: it stays whole among the
    // active ones.
    const past = found.filter((each) => !isUnderWay(each)).map(summaryOf);
    // Digital purchases join before the sort below, so that they mix with the groups by date. They
    // go only to the inactive list.
    if (version === 'v3') past.push(...digitalOrderSummaries(shop, customer, productSearch));
    return {
      success: true,
      activeOrderGroupSummaries: found.filter(isUnderWay).map(summaryOf),
      inactiveOrderGroupSummaries: past.sort((one, other) => endOf(other).localeCompare(endOf(one))),
    };
  });
}

/** A card of the history shows this time. */
const endOf = ({ orders = [], createdOn = '' }: OrderGroupSummary) =>
  orders
    .flatMap(({ finalStatusTime }) => finalStatusTime ?? [])
    .sort()
    .at(-1) ?? createdOn;

/** All the words, in any order, in the name of one product. */
export function holdsProduct({ orders }: StoredOrderGroup, search: string) {
  // Words match as parts of a name, whatever the case: `egg` finds `Large Eggs`. A product no
  // longer found counts as a blank name, which no word matches.
  const words = search.toLowerCase().split(/\s+/);
  return orders
    .flatMap(({ orderItems }) => orderItems)
    .map(({ productId }) => productWithId(productId)?.name.toLowerCase() ?? '')
    .some((name) => words.every((word) => name.includes(word)));
}

function summaryOf(context: GroupContext): OrderGroupSummary {
  const { id, reference, createdOn, orders } = context.group;
  const totals = groupTotalsOf(context);
  // One order speaks for the group: the first active one, else the first delivered one, else the
  // first. With one delivered order and one that ended otherwise, the group shows the delivered
  // status.
  const telling = orders.find(isActive) ?? orders.find(isDelivered) ?? orders[0];
  return {
    id,
    reference,
    createdOn,
    orderGroupCustomerStatus: telling && statusOf(telling).orderStatus,
    // A search result shows `cartTotal` where the list shows one of the other two.
    totals: { ...totals, cartTotal: isUnderWay(context) ? totals.totalOwing : totals.productCosts },
    orders: orders.map((order) => {
      // Replaced units count as missing here: of 5 ordered with 1 missing and 2 replaced, the app
      // is told that 3 are missing.
      const products = order.orderItems.map(({ productId, quantity, missing, replaced }) => ({
        imageId: productWithId(productId)?.imageId ?? '',
        counts: { quantity, missing: missing + replaced },
      }));
      // Relies on actions being appended in order of time. An active order gets no final time, and
      // a group without any is sorted by its creation date.
      const lastChange = order.actions.at(-1)?.timeStamp;
      return {
        id: order.id,
        serviceOptionId: order.serviceOptionId,
        status: statusOf(order),
        deliveryTime: order.deliveryTime,
        finalStatusTime: lastChange && !isActive(order) ? new Date(lastChange).toISOString() : undefined,
        quantity: sumOf(order.orderItems, (item) => unitsOf(order, item)),
        productIds: order.orderItems.map(({ productId }) => productId),
        productImageIds: products.map(({ imageId }) => imageId),
        products,
      };
    }),
  };
}
