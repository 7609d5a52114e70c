/*
 * Opens the detail page that suits an order group, by looking for a digital order among its
 * deliveries.
 */
import type { OrderGroupSummary } from 'kad-contracts/placedOrders';
import { safeNavigate } from 'kad-engine';
import { serviceOptionId } from '../../../serviceOptions';

/** A group that holds a digital order opens as that one. */
export function navigateToOrderDetail({ id, orders, reference, createdOn }: OrderGroupSummary) {
  // Takes the first digital order. A group without `orders` finds none and opens the general page
  // by its group id.
  const digital = orders?.find((order) => order.serviceOptionId === serviceOptionId.Digital);
  if (digital) {
    safeNavigate('kad-module-rushko-DigitalOrderDetail', {
      digitalOrderId: digital.id,
      orderReference: reference,
      orderDate: createdOn,
    });
  } else safeNavigate('kad-module-rushko-OrderDetail', { orderGroupId: id, allowAddressChange: true });
}
