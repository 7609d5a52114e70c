/*
 * Holds the texts for order statuses, answers questions about where an order stands, and moves it
 * from one status to the next. A change goes through setStatus, which records it, tells the
 * customer's apps and then informs the other services. The recorded actions are what trackingOf
 * later uses to rebuild the steps that an order had reached.
 */
import type { OrderStatus, OrderTracking } from 'kad-contracts/orders';
import { sendEvent } from './events';
import type { OrderContext, StoredOrder, StoredOrderGroup } from './orderGroups';

/** The steps that a customer follows, each with the statuses that belong to it: title and text. */
const steps: Record<string, [string, string]>[] = [
  {
    placed: ['Order placed', 'We have your order'],
    accepted: ['Order accepted', 'The store will start shopping soon'],
    amend: ['Order paused', 'We are waiting for your changes'],
    'payment-pending': ['Payment pending', 'We are waiting for your payment'],
    'Payment Failed': ['Payment Failed', 'Please try your payment again'],
  },
  {
    'in-progress': ['Shopping', 'We are picking your products'],
    'items-missing': ['Shopping', 'A product is out of stock'],
  },
  {
    'shopping-complete': ['Getting ready', 'Your products are packed'],
    'driver-assigned': ['Getting ready', 'Your driver is collecting your order'],
  },
  {
    departed: ['On the way', 'Your driver has left the store'],
    arrived: ['Arrived', 'Your driver is at your address'],
  },
  { delivered: ['Delivered', 'Enjoy your shopping'] },
];

/**
 * Statuses outside the usual steps. trackingOf finds none of them in a step, and therefore puts
 * them after the last step reached.
 */
const endings: Record<string, [string, string]> = {
  cancelled: ['Cancelled', 'This delivery was cancelled'],
  failed: ['Failed', 'We could not deliver your order'],
  'delivery-not-received': ['Not received', 'We are looking for your delivery'],
  'delivery-missing': ['Delivery missing', 'We have credited your wallet'],
};

/**
 * Codes without an entry give an empty reason in trackingOf.
 */
const failureReasons = new Map([
  ['cancelled', 'Cancelled at your request'],
  ['failed', 'Nobody was at the address'],
]);

/**
 * One lookup from status code to title and text, over the steps and the endings together. A code
 * that appeared twice would take its later text.
 */
const texts = new Map([...steps, endings].flatMap(Object.entries<[string, string]>));

export const hasStatus = ({ status }: StoredOrder, ...codes: string[]) => codes.includes(status.code);

export const isCalledOff = (order: StoredOrder) => hasStatus(order, 'cancelled', 'failed');

export const isDelivered = (order: StoredOrder) => hasStatus(order, 'delivered', 'delivery-confirmed');

/**
 * 'delivery-not-received' counts as active, since only the called-off, delivered and missing
 * statuses are excluded.
 */
export const isActive = (order: StoredOrder) =>
  !isCalledOff(order) && !isDelivered(order) && !hasStatus(order, 'delivery-missing');

/** On its way to the customer. A delivery that is being searched for is still active, but has been there. */
export const isOnItsWay = (order: StoredOrder) => isActive(order) && !hasStatus(order, 'delivery-not-received');

/** Paid, and picking has not begun. */
export const isWaiting = (order: StoredOrder) => hasStatus(order, 'placed', 'accepted');

export const standingOrdersOf = ({ orders }: StoredOrderGroup) => orders.filter((order) => !isCalledOff(order));

/** The products change for the whole group, or not at all. */
export function isChangeable(group: StoredOrderGroup) {
  const standing = standingOrdersOf(group);
  // every is true for an empty list, so the length check keeps a group whose orders were all
  // called off from counting as changeable. Called-off orders are ignored here, whereas canMove
  // looks at all orders and is stopped by one of them.
  return standing.length > 0 && standing.every(isWaiting);
}

/** To another address. */
export const canMove = ({ orders }: StoredOrderGroup) => orders.every(isWaiting);

export function setStatus(context: OrderContext, code: string) {
  const { shop, order } = context;
  // Setting the same status again does nothing, which keeps duplicate actions and events out.
  if (order.status.code === code) return;
  // The status changes before announce, because the event's code is read from the order; the
  // services' hooks come last and see the new status as well.
  order.status = { code };
  order.actions.push({ code, timeStamp: shop.now() });
  announce(context);
  for (const { onOrderStatus } of shop.services) onOrderStatus?.(context);
}

/** Has the customer's apps load the order's group again. */
export function announce({ shop, customer, order }: OrderContext) {
  sendEvent(shop, customer, { code: `ORDER.STATUS.${order.status.code}`, orderGroupId: order.orderGroupId });
}

export function statusOf({ status: { code } }: StoredOrder): OrderStatus {
  // A code without texts, such as 'delivery-confirmed', is shown as its own title with an empty
  // subtext.
  const [orderStatus, orderStatusSubtext] = texts.get(code) ?? [code, ''];
  const failureReasonCode = code === 'Payment Failed' ? 'payment-failed' : undefined;
  return { code, orderStatus, orderStatusSubtext, failureReasonCode };
}

/** An order that was called off shows the steps that it had reached, and then its end. */
export function trackingOf(order: StoredOrder): OrderTracking {
  const { code } = order.status;
  // The furthest step among the recorded actions. Endings belong to no step and give -1, and the
  // leading 0 keeps the first step even when there are no actions.
  const reached = Math.max(0, ...order.actions.map((action) => steps.findIndex((step) => action.code in step)));
  // Each step is shown by its first status, except the one that holds the current code:
  // 'items-missing' replaces 'in-progress' in second place.
  const usual = steps.map((step) => (code in step ? code : (Object.keys(step)[0] ?? '')));
  // An order that was placed, picked and then cancelled has reached step 1, so it shows placed,
  // in-progress, cancelled. The later steps are dropped.
  const codes = usual.includes(code) ? usual : [...usual.slice(0, reached + 1), code];
  const current = codes.indexOf(code);
  // Steps before the current one are complete. On a delivered order the current step is complete
  // too, so it is both current and complete.
  return {
    orderStatuses: codes.map((step, index) => ({
      code: step,
      orderStatus: texts.get(step)?.[0],
      customerFacingStatusMessage: texts.get(step)?.[1],
      isComplete: index < current || isDelivered(order),
      isCurrent: index === current,
    })),
    currentState: { code, customerFacingStatusMessage: texts.get(code)?.[1] },
    failureReason: failureReasons.get(code) ?? '',
    ETA: order.deliveryTime,
    serviceOptionId: order.serviceOptionId,
  };
}
