import type { OrderGroup } from 'kad-contracts/orders';
import { whenSigningOut } from 'kad-engine';
import { OrderService } from '../../../customer/orders/OrderService';

/** Carts that were sent in an order call which gave no verdict. They outlast the visit, as the order may. */
const unansweredCartIds = new Set<string>();
whenSigningOut(() => unansweredCartIds.clear());

export function noteUnansweredOrder(cartIds: string[]) {
  for (const id of cartIds) unansweredCartIds.add(id);
}

/** The order that such a call made of these carts after all. "unknown" while the service cannot be asked. */
export async function findEarlierOrder(cartIds: string[]): Promise<OrderGroup | 'none' | 'unknown'> {
  if (!cartIds.some((id) => unansweredCartIds.has(id))) return 'none';
  const { result: groups } = await OrderService.doGetOrderGroupsAndCommitToStore('kad-module-rushko-OrderSummary');
  if (!groups) return 'unknown';
  return groups.find(({ orders }) => orders?.some(({ cartId }) => cartId && cartIds.includes(cartId))) ?? 'none';
}
