/*
 * Works out two texts for the order page from the data of a group, without changing it.
 */
import type { Order, OrderGroup } from 'kad-contracts/orders';
import { isShoppingComplete } from '../../../customer/orders/status';
import { serviceOptionId } from '../../../serviceOptions';
import { getMonetaryValue } from '../../../text/money';

/** "2 Deliveries, 1 Digital". */
export function getDeliveriesLabel(orders: Pick<Order, 'serviceOptionId'>[]) {
  const digital = orders.filter((order) => order.serviceOptionId === serviceOptionId.Digital).length;
  const deliveries = orders.length - digital;
  // A count of 0 is falsy and is filtered out: three orders of which one is digital give "2
  // Deliveries, 1 Digital", and no orders give an empty string.
  return [
    deliveries && `${deliveries} ${deliveries === 1 ? 'Delivery' : 'Deliveries'}`,
    digital && `${digital} Digital`,
  ]
    .filter(Boolean)
    .join(', ');
}

/** By how much picking made the order dearer, when the card did not pay it. */
export function getUnpaidIncrease({ orders, totals, latestPaymentMethod }: OrderGroup) {
  // One picked order is enough, even if others in the group are not done.
  const isPicked = orders?.some(({ status }) => isShoppingComplete(status?.code));
  // A processed increase counts as 0 and so fails the test for more than 0 below.
  const increase = totals?.increaseProcessed ? 0 : (totals?.totalIncreaseAmount ?? 0);
  return isPicked && increase > 0 && latestPaymentMethod ? getMonetaryValue(increase, totals?.priceFactor) : undefined;
}
