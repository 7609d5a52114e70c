import type { Order } from 'kad-contracts/orders';
import { OrderStatusCodes } from './constants';

const ranks: string[] = Object.values(OrderStatusCodes);

/** An order with an unknown status has passed nothing. */
export function hasOrderPassedStatus(order: Pick<Order, 'status'>, status: string): boolean {
  return ranks.indexOf(order.status?.code ?? '') > ranks.indexOf(status);
}
