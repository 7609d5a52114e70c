import { endSearch } from '../../claims/missingDelivery';
import { MINUTE_MS } from '../../core/durations';
import type { Advancing, Job } from '../../core/service';
import type { Shop } from '../../core/shop';
import type { Customer } from '../../customer/customer';
import {
  findOrder,
  type GroupContext,
  type OrderContext,
  orderGroupsOf,
  type StoredOrder,
  type StoredOrderItem,
} from '../orderGroups';
import { hasStatus, isActive, isOnItsWay, setStatus } from '../statuses';
import { driverFor } from './drivers';
import { POSITION_INTERVAL_MS, POSITIONS, placeDriver, reportEta, reportPosition } from './driving';
import {
  type Backup,
  chosenBackupFor,
  finishPicking,
  pick,
  replace,
  shopsBackupFor,
  tellOfItems,
  unpickedItemsOf,
  waitingItemOf,
} from './picking';

const ITEM_MS = 4000;
const LONGEST_PICKING_MS = 55_000;

/** How long an order that plays by itself stays at a status, or between two items or positions. */
const pauses = new Map<string, (order: StoredOrder) => number>([
  ['placed', () => 15_000],
  ['accepted', () => 25_000],
  ['in-progress', ({ orderItems }) => Math.min(ITEM_MS, LONGEST_PICKING_MS / (orderItems.length + 1))],
  ['items-missing', () => 20_000],
  ['shopping-complete', () => 6000],
  ['driver-assigned', () => 6000],
  ['departed', () => POSITION_INTERVAL_MS],
  ['arrived', () => 8000],
]);

export const playOrder: Job = {
  name: 'play-order',
  run(shop, id) {
    const context = findOrder(shop, id);
    if (!context) return;
    const { order } = context;
    if (hasStatus(order, 'in-progress') && unpickedItemsOf(order).length > 0) pickNextItem(context);
    else if (hasStatus(order, 'departed') && (order.positionsPassed ?? 0) < POSITIONS) driveOn(context);
    else nextStatus(context);
    scheduleNextStep(context);
  },
};

/**
 * To be called after every change of status. Of a group, one delivery at a time moves on by itself, and none while it is
 * unpaid or on hold.
 */
export function scheduleNextStep({ shop, group }: GroupContext) {
  const playing = group.standsStill ? undefined : group.orders.find(isOnItsWay);
  for (const order of group.orders) {
    const pause = order === playing ? pauses.get(order.status.code)?.(order) : undefined;
    if (pause) shop.schedule(playOrder, order.id, pause);
    else shop.unschedule(playOrder, order.id);
  }
}

function nextStatus(context: OrderContext) {
  const { shop, order } = context;
  switch (order.status.code) {
    case 'placed':
      return setStatus(context, 'accepted');
    case 'accepted':
      return setStatus(context, 'in-progress');
    case 'items-missing': {
      const item = waitingItemOf(order);
      return item && resumePicking(context, item, shopsBackupFor(shop, item));
    }
    case 'in-progress':
      setStatus(context, 'shopping-complete');
      return finishPicking(context);
    case 'shopping-complete':
      order.orderDelivery.driver = driverFor(order);
      return setStatus(context, 'driver-assigned');
    case 'driver-assigned':
      order.deliveryTime = new Date(shop.now() + 3 * MINUTE_MS).toISOString();
      placeDriver(context, 0);
      setStatus(context, 'departed');
      return reportPosition(context);
    case 'departed':
      placeDriver(context, POSITIONS);
      return setStatus(context, 'arrived');
    case 'arrived':
      handOver(order, shop.now());
      return setStatus(context, 'delivered');
    case 'delivery-not-received':
      return endSearch(context);
  }
}

export function handOver(order: StoredOrder, time: number) {
  order.orderDelivery.timeDelivered = time;
  order.deliveryTime = new Date(time).toISOString();
  order.actualDeliveryDate = order.deliveryTime;
}

function pickNextItem(context: OrderContext) {
  const [item] = unpickedItemsOf(context.order);
  if (!item) return;
  if (item !== soldOutItemOf(context)) {
    pick(item);
    return tellOfItems(context, [item]);
  }
  const backup = chosenBackupFor(context, item);
  if (backup) tellOfItems(context, replace(context.shop, context.order, item, backup === 'none' ? undefined : backup));
  else askForBackup(context, item);
}

/**
 * One item of each delivery is sold out: by preference one with the customer's own backup, else one that the shop can
 * replace with its like.
 */
function soldOutItemOf(context: OrderContext) {
  const { shop, order } = context;
  if (order.orderItems.some(({ missing, replaced }) => missing + replaced > 0)) return undefined;
  const withBackup = order.orderItems.find((item) => typeof chosenBackupFor(context, item) === 'object');
  // The pharmacist has set script medicine aside.
  const shelved = order.orderItems.filter(({ pharmacyInfo }) => !pharmacyInfo?.scriptItemReference);
  const replaceable = shelved.filter((item) => shopsBackupFor(shop, item));
  const item = withBackup ?? middleOf(replaceable) ?? middleOf(shelved);
  if (!item || withBackup || order.orderItems.length > 1) return item;
  // Nobody drives out with an empty bag, or with one thing that is not what was ordered.
  return chosenBackupFor(context, item) !== 'none' && replaceable.includes(item) ? item : undefined;
}

const middleOf = (items: StoredOrderItem[]) => items[Math.floor(items.length / 2)];

function askForBackup(context: OrderContext, item: StoredOrderItem) {
  item.pendingReplacementInfo = { askedOn: context.shop.now() };
  setStatus(context, 'items-missing');
  tellOfItems(context, [item]);
}

/** Ends the wait for a backup; without one the item is left out. */
export function resumePicking(context: OrderContext, item: StoredOrderItem, backup?: Backup) {
  const changed = replace(context.shop, context.order, item, backup);
  setStatus(context, 'in-progress');
  tellOfItems(context, changed);
}

function driveOn(context: OrderContext) {
  const position = (context.order.positionsPassed ?? 0) + 1;
  placeDriver(context, position);
  reportPosition(context);
  if (position === POSITIONS / 2) reportEta(context, MINUTE_MS);
}

/** For `/local/advance`: the order with this id, or the next delivery of the named or the newest group. */
export function advancingOrder(shop: Shop, customer: Customer, id?: string): Advancing | undefined {
  const group = orderGroupsOf(shop, customer).find(
    (each) => !id || each.id === id || each.orders.some((order) => order.id === id),
  );
  const order = group?.orders.find((each) => each.id === id) ?? group?.orders.find(isActive) ?? group?.orders[0];
  if (!group || !order) return undefined;
  const context = { shop, customer, group, order };
  return {
    status: () => order.status.code,
    step(to) {
      const unpicked = unpickedItemsOf(order);
      const item = unpicked.find((each) => shopsBackupFor(shop, each)) ?? unpicked[0];
      if (to === 'items-missing' && item && hasStatus(order, 'in-progress')) askForBackup(context, item);
      else nextStatus(context);
      scheduleNextStep(context);
    },
  };
}
