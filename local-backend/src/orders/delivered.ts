/*
 * Builds order groups that already lie in the past. placedGroup makes a paid group from product
 * lines, deliveredGroup dates it an hour before the delivery, gives each order a slot and lets
 * deliverAt take it through the remaining statuses. Up to then nothing is stored:
 * addDeliveredGroup files the group by date, while the steering route puts it at the head of the
 * list and answers with it.
 */
import type { OrderGroup } from 'kad-contracts/orders';
import * as v from 'valibot';
import { cartsWith, type NamedLine, namedLines } from '../carts/namedLines';
import { HOUR_MS, MINUTE_MS } from '../core/durations';
import { originOf } from '../core/origin';
import { post } from '../core/route';
import { integer, mobile } from '../core/schemas';
import type { Shop } from '../core/shop';
import { type Customer, customerWithMobile, requireAddressInUse } from '../customer/customer';
import { defaultCardOf } from '../payments/cards';
import { cardPayer } from '../payments/methods';
import { groupAnswer } from './answers';
import { draftOrders, newGroup, nextReference } from './checkout/newOrder';
import type { GroupContext, OrderContext, StoredOrderGroup } from './orderGroups';
import { bindCart } from './orderItems';
import { driverFor } from './progress/drivers';
import { packOrder } from './progress/picking';
import { handOver } from './progress/progress';
import { setSlot } from './slots';
import { amountDue } from './totals';

// Orders that were placed before now, for seeds and steering. They send no event and charge no card.

interface PastOrder {
  lines: NamedLine[];
  placedAt: number;
  reference: string;
  tip?: number;
}

/** Paid and placed, without slots, and kept nowhere yet. */
export function placedGroup(shop: Shop, customer: Customer, { lines, placedAt, reference, tip }: PastOrder) {
  const address = requireAddressInUse(customer);
  const card = defaultCardOf(shop, customer);
  // Each cart becomes a delivery with the full tip: a tip of 10 on lines that fill two carts is 10
  // on both.
  const deliveries = cartsWith(shop, customer, address, lines).map((cart) => ({ cart, tip }));
  const group = newGroup(shop, customer, draftOrders(shop, customer, deliveries), { address, reference });
  const createdOn = new Date(placedAt).toISOString();
  const payer = card && cardPayer(card);
  // amountDue runs before anything is assigned, so it sees the group without these fields. A
  // customer without a default card gets no payer, but the group still counts as paid.
  Object.assign(group, { createdOn, payer, isPaid: true, paidByCard: amountDue(group), standsStill: true });
  for (const order of group.orders) {
    const context = { shop, customer, group, order };
    order.orderDate = createdOn;
    reach(context, 'placed', placedAt);
    bindCart(context);
  }
  return group;
}

/**
 * Appends to the log and overwrites the status, so calls must follow the order of time: the order
 * history takes the last action as the moment an order ended.
 */
export function reach({ order }: OrderContext, code: string, timeStamp: number) {
  order.status = { code };
  order.actions.push({ code, timeStamp });
}

/** Returns by how much picking made the delivery dearer. */
export function deliverAt(context: OrderContext, time: number) {
  const { order } = context;
  order.orderDelivery.driver = driverFor(order);
  // Keeps the order out of latest-delivered-order-info, which looks for deliveries not yet viewed.
  order.isViewed = true;
  // For a delivery at 12:00, picking starts at 11:25 and the driver leaves at 11:48.
  reach(context, 'in-progress', time - 35 * MINUTE_MS);
  reach(context, 'departed', time - 12 * MINUTE_MS);
  reach(context, 'delivered', time);
  handOver(order, time);
  return packOrder(order);
}

interface PastDelivery {
  lines: NamedLine[];
  /**
   * Counts back to the delivery, not to the placing of the order, which lies an hour earlier.
   */
  minutesAgo: number;
}

function deliveredGroup(shop: Shop, customer: Customer, { lines, minutesAgo }: PastDelivery) {
  const time = shop.now() - minutesAgo * MINUTE_MS;
  const reference = nextReference(shop.state.orders.groups);
  const group = placedGroup(shop, customer, { lines, placedAt: time - HOUR_MS, reference });
  // The slot is the whole UTC hour around the delivery: 14:25 gives 14:00 to 15:00.
  const start = Math.floor(time / HOUR_MS) * HOUR_MS;
  for (const order of group.orders) {
    setSlot(order, { start: new Date(start).toISOString(), end: new Date(start + HOUR_MS).toISOString() });
    deliverAt({ shop, customer, group, order }, time);
  }
  return group;
}

/** For the seeds of later services. The group takes its place among the others by its date. */
export function keepByDate(shop: Shop, group: StoredOrderGroup) {
  const { groups } = shop.state.orders;
  // Finds the customer's first group with an earlier date, which is the right place only while the
  // list runs from new to old. ISO dates in one format compare correctly as text. A group of the
  // same date stays in front of the new one, and without an older group the new one goes to the
  // end.
  const older = groups.findIndex(({ userId, createdOn }) => userId === group.userId && createdOn < group.createdOn);
  groups.splice(older < 0 ? groups.length : older, 0, group);
}

export function addDeliveredGroup(shop: Shop, customer: Customer, delivery: PastDelivery): GroupContext {
  const group = deliveredGroup(shop, customer, delivery);
  keepByDate(shop, group);
  return { shop, customer, group };
}

const TEN_YEARS_IN_MINUTES = 10 * 365 * 24 * 60;

export const deliveredSteering = post('/local/delivered', {
  body: v.object({
    mobile,
    lines: v.pipe(namedLines, v.nonEmpty()),
    minutesAgo: v.optional(integer(0, TEN_YEARS_IN_MINUTES), 10),
  }),
}).answers<OrderGroup>(({ shop, headers, body }) => {
  const customer = customerWithMobile(shop, body.mobile);
  const group = deliveredGroup(shop, customer, body);
  shop.state.orders.groups.unshift(group);
  return groupAnswer({ shop, customer, group }, { origin: originOf(headers) });
});
