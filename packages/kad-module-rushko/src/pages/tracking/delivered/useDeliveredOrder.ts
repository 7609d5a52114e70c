import { useNavigation } from '@react-navigation/native';
import type { Order } from 'kad-contracts/orders';
import { useEffect, useState } from 'react';
import { updateDeliveredOrderViewed } from '../../../customer/orders/api';
import { getOrderById } from '../../../customer/orders/loading/pastOrders';
import { goBackOrHome } from '../../../navigation/resets';
import { deliveryActions } from '../../../store';

/** The delivered order to show. The phone and the service record it, so that it is shown once. */
export function useDeliveredOrder({ deliveredOrder, orderId }: { deliveredOrder?: Order; orderId?: string }) {
  const navigation = useNavigation();
  const [fetched, setFetched] = useState<Order>();
  const order = deliveredOrder ?? fetched;

  useEffect(() => {
    if (deliveredOrder) return;
    let isCurrent = true;
    Promise.resolve(orderId ? getOrderById(orderId) : null).then((found) => {
      if (!isCurrent) return;
      if (found) setFetched(found);
      else goBackOrHome(navigation);
    });
    return () => {
      isCurrent = false;
    };
  }, [deliveredOrder, orderId, navigation]);

  const id = order?.id;
  useEffect(() => {
    if (!id) return;
    deliveryActions().deliveredOrder.updateRecentlyDeliveredOrder({ id });
    updateDeliveredOrderViewed(id);
  }, [id]);

  return order;
}
