import type { OrderGroupSummary } from 'kad-contracts/placedOrders';
import { safeNavigate } from 'kad-engine';
import { routeOf, Screens } from '../../constants';
import { serviceOptionId } from '../../slots/constants';

/** A group that holds a digital order opens as that one. */
export function navigateToOrderDetail({ id, orders, reference, createdOn }: OrderGroupSummary) {
  const digital = orders?.find((order) => order.serviceOptionId === serviceOptionId.Digital);
  if (digital) {
    safeNavigate(routeOf(Screens.DigitalOrderDetail), {
      digitalOrderId: digital.id,
      orderReference: reference,
      orderDate: createdOn,
    });
  } else safeNavigate(routeOf(Screens.OrderDetail), { orderGroupId: id, allowAddressChange: true });
}
