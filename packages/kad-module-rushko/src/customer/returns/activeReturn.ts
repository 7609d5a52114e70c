import type { Order } from 'kad-contracts/orders';
import type { ReturnTrackingStatus } from 'kad-contracts/returns';
import { hasReturnEnded } from './status';

/** A return under way, in the shape in which Home's banner shows orders. */
export interface ActiveReturn extends Pick<Order, 'id' | 'serviceOptionId' | 'deliveryTime' | 'status'> {
  returnGroupId?: string;
}

export function getActiveReturnTrackingStatus(tracking: ReturnTrackingStatus): ActiveReturn | undefined {
  const { returnId, returnGroupId, serviceOptionId, ETA, currentStatus } = tracking;
  if (!returnId || !currentStatus || hasReturnEnded(currentStatus.statusCode)) return undefined;
  const { statusCode, statusTitle, primaryCopy } = currentStatus;
  return {
    id: returnId,
    returnGroupId,
    serviceOptionId,
    deliveryTime: ETA ? new Date(ETA).toISOString() : undefined,
    status: { code: statusCode, orderStatus: statusTitle, orderStatusSubtext: primaryCopy },
  };
}
