/*
 * Loads an order's steps into the store and returns them from there, while a timer reloads the
 * order group. The two effects meet in the status code: when a reload hands the caller's order a
 * new one, the steps are fetched again.
 */
import type { Order } from 'kad-contracts/orders';
import { isMoreThanMinutesAgo } from 'kad-engine';
import { useEffect, useEffectEvent } from 'react';
import { ONE_MINUTE_MS } from '../../../constants';
import { tellChangeFailed } from '../../../customer/orders/changeFailed';
import { getSingleOrderGroupAndCommitToStore } from '../../../customer/orders/loading/singleGroup';
import { getOrderStatusesAndCommitToStore } from '../../../customer/orders/loading/trackingSteps';
import { useOrderTrackingStatusesById } from '../../../customer/orders/selectors';
import { deliveryState } from '../../../store';

/** The order's steps, kept current. Without any to show, it tells the customer and calls `giveUp`. */
export function useTrackingSteps({ id, orderGroupId, status }: Order, giveUp: () => void) {
  const code = status?.code;
  const afterLoad = useEffectEvent(() => {
    // It looks in the store, not at the answer: steps from an earlier load are enough to stay on
    // the page when a refresh brings none.
    if (deliveryState().orders.orderTrackingStatuses[id]) return;
    tellChangeFailed();
    giveUp();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a status event reloads the order, but not its steps
  useEffect(() => {
    let isCurrent = true;
    // An answer that arrives after unmounting, or for an earlier id or code, must not make the
    // page give up.
    getOrderStatusesAndCommitToStore(id).then(() => isCurrent && afterLoad());
    return () => {
      isCurrent = false;
    };
  }, [id, code]);

  useEffect(() => {
    if (!orderGroupId) return;
    const timer = setInterval(() => {
      // A tick is skipped when the orders were updated within the last minute.
      if (isMoreThanMinutesAgo(deliveryState().orders.lastUpdateDate, 1))
        getSingleOrderGroupAndCommitToStore(orderGroupId);
    }, ONE_MINUTE_MS);
    return () => clearInterval(timer);
  }, [orderGroupId]);

  return useOrderTrackingStatusesById(id);
}
