/*
 * Sorts order statuses into classes and answers questions about orders and groups from them. Two
 * separate ideas are at work: a ranking, taken from the order of the status list, and named sets,
 * which ignore that ranking. A new status therefore needs a place in the list and in each set it
 * belongs to; in no set, it counts as unfinished. The group helpers accept missing groups and
 * treat them as empty.
 */
import type { Order, OrderGroup } from 'kad-contracts/orders';
import { FailureReasonCode, OrderStatusCodes } from './constants';

export type StatusCode = string | null | undefined;
type WithStatus = Pick<Order, 'status'>;

/**
 * The position in the enum is the rank, so moving a member there changes what counts as passed.
 */
const ranks: string[] = Object.values(OrderStatusCodes);

/** An order with an unknown status has passed nothing. */
export function hasOrderPassedStatus(order: WithStatus, status: string): boolean {
  // An unknown code has index -1, which is above nothing. An unknown status to compare with is -1
  // as well, so any known code has passed it.
  return ranks.indexOf(order.status?.code ?? '') > ranks.indexOf(status);
}

/** A class of statuses. Classes overlap: "delivery-missing" is both failed and not received. */
export const oneOf =
  (...codes: OrderStatusCodes[]) =>
  (code: StatusCode) =>
    codes.some((member) => member === code);

export const isPreShopOrderStatus = oneOf(
  'Payment Failed',
  'created',
  'payment-pending',
  'dropped',
  'accepted',
  'placed',
);
/**
 * "pick-complete" is also in isShoppingComplete, so the order of checks matters to a caller that
 * uses both.
 */
export const isLiveShoppingOrderStatus = oneOf('in-progress', 'items-missing', 'pick-complete');
export const isGettingReadyOrderStatus = oneOf(
  'pack-dropped',
  'pack-accepted',
  'pack-in-progress',
  'shopping-complete',
  'awaiting-trip',
  'ready-to-collect',
  'driver-assigned',
  'dispatch-in-progress',
  'dispatch-complete',
  'collected',
);
export const isShoppingComplete = oneOf(
  'shopping-complete',
  'pick-complete',
  'ready-to-collect',
  'awaiting-trip',
  'driver-assigned',
  'departed',
  'arrived',
  'delivered',
);
export const isTrackDriverOrderStatus = oneOf('arrived', 'driver-departed', 'departed');
export const canShowDriverEta = oneOf('driver-departed', 'departed');
export const isOrderNotActiveForDriverOrPicking = oneOf('in-progress', 'departed');
export const isCompletedOrderStatus = oneOf('return-complete', 'delivered', 'return-delivered', 'delivery-confirmed');
export const isDeliveredOrderStatus = oneOf('delivered', 'delivery-confirmed');
export const isFailedOrderStatus = oneOf('failed', 'cancelled', 'delivery-missing');
/**
 * "delivery-confirmed" is a completed status as well, and "delivery-missing" a failed one;
 * "delivery-not-received" is neither, so such an order stays pending.
 */
export const isDeliveryNotReceivedOrderStatus = oneOf(
  'delivery-not-received',
  'delivery-missing',
  'delivery-confirmed',
);
export const isOrderOnReturningStatus = oneOf(
  'return-delivered',
  'return-in-progress',
  'return-delivery-pending',
  'return-accepted',
  'return-receiving-accepted',
  'return-receiving-in-progress',
  'return-processing-accepted',
  'return-processing-in-progress',
  'return-complete',
);

/**
 * Returns still under way are not finished: just "return-complete" and "return-delivered" are in
 * the completed set.
 */
export const isFinishedOrderStatus = (code: StatusCode) => isCompletedOrderStatus(code) || isFailedOrderStatus(code);

export const isOrderInProgress = ({ status }: WithStatus) =>
  isLiveShoppingOrderStatus(status?.code) || status?.code === 'shopping-complete';

/**
 * An order that is merely "created" counts here too, whatever its failure reason.
 */
export const hasFailedPayment = ({ status }: WithStatus) =>
  status?.code === 'Payment Failed' ||
  status?.code === 'created' ||
  status?.failureReasonCode === FailureReasonCode.PAYMENT_FAILED;

type Groups = OrderGroup[] | null | undefined;

/**
 * Flattens the groups without copying the orders; the slice relies on this to change them in
 * place.
 */
export const ordersOf = (groups: Groups) => (groups ?? []).flatMap((group) => group.orders ?? []);

/** The orders under way, newest first. */
export function getPendingOrders(groups: Groups): Order[] {
  // An order without a date counts as placed in 1970 and so sorts last.
  const placedAt = ({ orderDate }: Order) => new Date(orderDate ?? 0).getTime();
  return ordersOf(groups)
    .filter(({ status }) => !isFinishedOrderStatus(status?.code))
    .sort((one, other) => placedAt(other) - placedAt(one));
}

export const isCancelled = ({ status }: WithStatus) => status?.code === 'cancelled';

/**
 * A group with an empty list counts as cancelled, since every() is true there; a group without a
 * list does not.
 */
export const isGroupCancelled = ({ orders }: OrderGroup) => !!orders?.every(isCancelled);

export const findAmendedOrder = (groups: Groups) => ordersOf(groups).find(({ status }) => status?.code === 'amend');

export const isAmendingOrderInProgress = (groups: Groups) => !!findAmendedOrder(groups);

/**
 * One order that can be paid again is enough to bring in its whole group.
 */
export const awaitsAnotherPayment = ({ orders }: OrderGroup) =>
  !!orders?.some(({ permissions }) => permissions?.canRetryPayment);

export const getRetryPaymentOrderGroups = (groups: Groups) => (groups ?? []).filter(awaitsAnotherPayment);
