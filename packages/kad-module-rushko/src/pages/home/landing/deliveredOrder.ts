import { useIsFocused } from '@react-navigation/native';
import { safeNavigate, whenScreenIsFree } from 'kad-engine';
import { useEffect, useRef } from 'react';
import { fetchLatestDeliveredOrderInfo } from '../../../customer/orders/api';
import { selectPendingOrders } from '../../../customer/orders/selectors';
import { deliveryState, useDelivery } from '../../../store';

/** Opens the page of a delivery that the customer has not seen yet. True when there is one. */
export async function showDeliveredOrder(): Promise<boolean> {
  const deliveredOrder = (await fetchLatestDeliveredOrderInfo()).result?.item;
  const isUnseen = () => deliveryState().deliveredOrder.recentlyDeliveredOrder?.id !== deliveredOrder?.id;
  if (!deliveredOrder || !isUnseen()) return false;
  whenScreenIsFree(() => isUnseen() && safeNavigate('kad-module-rushko-OrderDeliveredScreen', { deliveredOrder }), {
    opensPage: true,
  });
  return true;
}

/** Asks as soon as Home is in front after an order has ended. A reload drops such an order, so its status is no guide. */
export function useDeliveredOrderCheck() {
  const isFocused = useIsFocused();
  const pendingIds = useDelivery(
    (delivery) => selectPendingOrders(delivery).map(({ id }) => id),
    (one, other) => one.join() === other.join(),
  );
  const watchedIds = useRef(new Set<string>());

  useEffect(() => {
    const watched = watchedIds.current;
    for (const id of pendingIds) watched.add(id);
    if (!isFocused || watched.size === pendingIds.length) return;
    watchedIds.current = new Set(pendingIds);
    if (deliveryState().user.user) showDeliveredOrder();
  }, [pendingIds, isFocused]);
}
