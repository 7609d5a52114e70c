import { OrderStatusCodes } from '../constants/orders';
import type { Order } from './records';

const ranks: string[] = Object.values(OrderStatusCodes);

/** An order with an unknown status has passed nothing. */
export function hasOrderPassedStatus(order: Pick<Order, 'status'>, status: string): boolean {
  return ranks.indexOf(order.status?.code ?? '') > ranks.indexOf(status);
}
