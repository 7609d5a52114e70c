import type { Order } from 'kad-contracts/orders';
import { getSingleOrderGroupAndCommitToStore } from './singleGroup';

// For the order's own page, which must show a change that was made a moment ago: both always ask the service.

export const refreshOrderGroup = async (orderGroupId: string | undefined) =>
  orderGroupId ? getSingleOrderGroupAndCommitToStore(orderGroupId, 'kad-module-rushko-OrderDetail', true) : null;

/** Undefined when its group could not be loaded. */
export const refreshOrder = async ({ id, orderGroupId }: Order) =>
  (await refreshOrderGroup(orderGroupId))?.orders?.find((order) => order.id === id);
