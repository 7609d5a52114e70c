import type { Order } from 'kad-contracts/orders';
import { pluralize } from 'kad-engine/text';
import { getOrderStatusCopy } from '../../../customer/orders/rules/display';
import { getOrderDeliveryEta } from '../../../customer/orders/rules/times';
import { isFailedOrderStatus, isTrackDriverOrderStatus } from '../../../customer/orders/status';
import type { ActiveReturn } from '../../../customer/returns/activeReturn';

/** What the banner shows of an order or a return. Without the driver's position, whose changes need not render it. */
export interface TrackingEntry {
  id: string;
  orderGroupId?: string;
  isReturn: boolean;
  serviceOptionId?: string;
  code?: string;
  title?: string;
  eta?: string;
  detail?: string;
}

export function toTrackingEntry(source: Order | ActiveReturn): TrackingEntry {
  const order: Order = { orderGroupId: '', ...source };
  const { id, orderGroupId, serviceOptionId, status } = order;
  const code = status?.code;
  const isCollected = serviceOptionId === 'one-day-collection' && code === 'return-collected';
  const time = isCollected || isFailedOrderStatus(code) ? '' : getOrderDeliveryEta(order, true);
  return {
    id,
    orderGroupId,
    isReturn: 'returnGroupId' in source,
    serviceOptionId,
    code,
    title: status?.orderStatus,
    eta: time ? `ETA ${time}` : undefined,
    detail: detailOf(order),
  };
}

function detailOf(order: Order) {
  const { parcelCount, status } = order;
  if (!isTrackDriverOrderStatus(status?.code)) return getOrderStatusCopy(order) || undefined;
  return parcelCount ? `Delivering ${parcelCount} ${pluralize('parcel', parcelCount)}` : undefined;
}
