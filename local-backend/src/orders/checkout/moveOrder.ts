/*
 * Reprices the orders of an existing group from its carts at the address they were moved to, then
 * settles the difference between old and new totals and binds the carts again. Prices come first,
 * money second, and the new address and the announcements last, so a failed charge ends the call
 * before the address changes. Refusals go through turnDown, which never returns.
 */
import type { Cart } from '../../carts/cart';
import { serveFrom } from '../../carts/lines';
import { storeContextsAt } from '../../catalogue/stores';
import type { Shop } from '../../core/shop';
import type { Customer } from '../../customer/customer';
import type { Payer } from '../../payments/methods';
import { findGroup, type GroupContext } from '../orderGroups';
import { bindCart, itemsOfCart, setItems } from '../orderItems';
import { chargeGroup, refundSavings, totalDifference } from '../settlement';
import { announce, canMove } from '../statuses';
import { costsOf } from '../totals';
import { ownAddress, requireMinimum, turnDown } from './placeOrder';

/**
 * Orders the carts of a paid group again, after they were transferred to another address. Slots, tips and notes stay,
 * and only the difference is settled.
 */
export function moveOrder(shop: Shop, customer: Customer, carts: Cart[], payer?: Payer): GroupContext {
  const context = findGroup(shop, carts[0]?.order?.id ?? '') ?? turnDown('Order not found');
  const { group } = context;
  if (!canMove(group)) turnDown('The address of this order can no longer be changed');
  const address = ownAddress(customer, carts[0]?.movedToAddressId);

  const differences = group.orders.map((order) => {
    const cart = carts.find(({ id }) => id === order.cartId) ?? turnDown('All deliveries of an order move together');
    // Read before setItems replaces the items; afterwards old and new would be the same sum and
    // the difference 0.
    const before = costsOf(order).totalOwing;
    serveFrom(cart, storeContextsAt(address.coordinates));
    setItems(order, itemsOfCart(shop, customer, cart, order.id));
    requireMinimum(shop, order);
    return { order, difference: costsOf(order).totalOwing - before };
  });

  const amount = totalDifference(differences);
  // A cheaper total charges 0: with an amount of -1500 nothing is asked of the payer, and
  // refundSavings deals with the saving once the charge has succeeded.
  const result = chargeGroup(context, { amount: Math.max(0, amount), for: 'change' }, payer);
  if (!result.ok) turnDown(result.failureMessage);
  refundSavings(context, differences);

  group.address = { ...address };
  for (const order of group.orders) {
    bindCart({ ...context, order });
    announce({ ...context, order });
  }
  return context;
}
