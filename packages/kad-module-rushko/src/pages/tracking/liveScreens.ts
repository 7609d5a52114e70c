import type { Order } from 'kad-contracts/orders';
import { getCurrentRouteName, isScreenFree, navigationRef, safeNavigate, whenScreenIsFree } from 'kad-engine';
import type { LiveScreen } from '../../customer/orders/slice';
import {
  isCompletedOrderStatus,
  isOrderInProgress,
  isShoppingComplete,
  ordersOf,
  type StatusCode,
} from '../../customer/orders/status';
import { deliveryActions, deliveryState } from '../../store';

// Live shopping and the driver's map open by themselves, once for each order and status.

interface Opening {
  screen: LiveScreen;
  isCandidate(order: Order): boolean;
  /** At these statuses the screen would leave again at once. */
  isOver(status: StatusCode): boolean;
  previousPageName?: string;
}

/** True when it opened the screen. */
export const goToLiveShoppingScreenIfAnyOrderIsInProgress = (orderId?: string) =>
  openOnce({
    screen: 'LiveShoppingScreen',
    isCandidate: (order) => order.id === orderId || isOrderInProgress(order),
    isOver: isShoppingComplete,
  });

/** True when it opened the screen. */
export const goToTrackingScreenWhenDriverDeparts = (orderId?: string) =>
  openOnce({
    screen: 'TrackDriverScreen',
    isCandidate: ({ id, status }) => (orderId ? id === orderId : status?.code === 'departed'),
    isOver: isCompletedOrderStatus,
    previousPageName: 'Home',
  });

const stopWaiting = new Map<LiveScreen, () => void>();

function openOnce(opening: Opening): boolean {
  const { screen, isCandidate, isOver, previousPageName } = opening;
  const { orderGroups, seenOrders } = deliveryState().orders;
  const order = ordersOf(orderGroups).find(isCandidate);
  if (!order) return false;
  const { id: orderId, orderGroupId } = order;
  const status = order.status?.code;
  if (seenOrders.some((seen) => seen.screen === screen && seen.orderId === orderId && seen.status === status))
    return false;

  const markSeen = () => deliveryActions().orders.markOrderSeen({ screen, orderId, status });
  const route = `kad-module-rushko-${screen}`;
  // What the customer is watching counts as seen, or the next event would reopen the screen after they close it. It may
  // lie under a page that was opened from it: going back to it would close that page.
  const isWatched = navigationRef
    .getRootState()
    ?.routes.some(({ name, params }) => name === route && params && 'orderId' in params && params.orderId === orderId);
  if (isOver(status) || isWatched) markSeen();
  if (isOver(status) || isWatched || getCurrentRouteName() === route) return false;

  if (!isScreenFree({ opensPage: true })) {
    stopWaiting.get(screen)?.();
    stopWaiting.set(
      screen,
      whenScreenIsFree(() => openOnce(opening), { opensPage: true }),
    );
    return false;
  }
  markSeen();
  safeNavigate(`kad-module-rushko-${screen}`, { orderId, orderGroupId, trackingStatus: status, previousPageName });
  return true;
}
