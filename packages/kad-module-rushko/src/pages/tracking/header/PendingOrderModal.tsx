import { lazyView } from 'kad-engine';
import { useOrderById } from '../../../customer/orders/selectors';
import { isFinishedOrderStatus } from '../../../customer/orders/status';

const OrderTrackingModal = lazyView(async () => (await import('../sheets/OrderTrackingModal')).OrderTrackingModal);

/** The tracking sheet of an order, for as long as that order is under way. */
export function PendingOrderModal({ orderId, onClose }: { orderId: string; onClose: () => void }) {
  const order = useOrderById(orderId);
  if (!order || isFinishedOrderStatus(order.status?.code)) return null;
  return <OrderTrackingModal visible order={order} onCloseButtonPress={onClose} />;
}
