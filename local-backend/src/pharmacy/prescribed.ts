import type { Cart } from '../carts/cart';
import type { Shop } from '../core/shop';
import { sumOf } from '../core/sumOf';
import type { Customer } from '../customer/customer';
import { canBeOrdered, scriptsOf } from './scripts';

/** How much of a medicine this cart may hold by the customer's scripts. An order keeps its own while it is changed. */
export function prescribedQuantity(shop: Shop, customer: Customer, { order }: Cart, productId: string): number {
  const group = order && shop.state.orders.groups.find(({ orders }) => orders.some(({ id }) => id === order.id));
  return sumOf(scriptsOf(shop, customer), (script) => {
    const line = script.lines.find((each) => each.productId === productId);
    const isLive = script.state === 'Ready to order' || (!!group && script.orderGroupId === group.id);
    // A script that names no quantity allows one pack.
    return line && isLive && canBeOrdered(script, line) ? Math.max(1, line.quantity) : 0;
  });
}
