import type { OrderGroup } from 'kad-contracts/orders';
import { serviceOptionId } from '../../../serviceOptions';
import { getOrderDeliverySlotLabel } from '../../../shop/slots/slotText';

const SEVERAL_CANCELLED = 'Your deliveries have been cancelled.';

export function cancelPaymentMessage(option: string | undefined, orderCount: number): string {
  if (orderCount > 1) return SEVERAL_CANCELLED;
  return option === serviceOptionId.SixtyMinute
    ? 'Your 60 MIN grocery delivery has been cancelled.'
    : 'Your Hyper delivery has been cancelled.';
}

/** What stands between asterisks is bold. */
export function getCancelPaymentMessageV2({ orders }: Pick<OrderGroup, 'orders'>): string {
  const [order, ...others] = orders ?? [];
  if (others.length > 0) return SEVERAL_CANCELLED;
  const label =
    order && getOrderDeliverySlotLabel({ label: order.slot?.displayName, serviceOption: order.serviceOptionId });
  return label ? `Your *${label} delivery* has been cancelled.` : 'Your delivery has been cancelled.';
}
