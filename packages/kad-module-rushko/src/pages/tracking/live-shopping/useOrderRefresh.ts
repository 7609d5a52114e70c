import type { Order } from 'kad-contracts/orders';
import { webSocketStatus } from 'kad-engine';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ONE_MINUTE_MS } from '../../../constants';
import { getSingleOrderGroupAndCommitToStore } from '../../../customer/orders/loading/singleGroup';

/** Picking events keep the order current. This loads what they can't bring. */
export function useOrderRefresh(order: Order | undefined, orderGroupId?: string) {
  const refresh = useEffectEvent(() => {
    if (orderGroupId) getSingleOrderGroupAndCommitToStore(orderGroupId, 'kad-module-rushko-LiveShoppingScreen');
  });

  useEffect(() => {
    const timer = setInterval(() => webSocketStatus.isConnected || refresh(), ONE_MINUTE_MS);
    return () => clearInterval(timer);
  }, []);

  // An event appends a backup without its product's name and picture.
  const count = order && (order.orderItems?.length ?? 0);
  const knownCount = useRef(count);
  useEffect(() => {
    if (count === undefined || count !== knownCount.current) refresh();
    knownCount.current = count;
  }, [count]);
}
