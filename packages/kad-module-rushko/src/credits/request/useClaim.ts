import { useIsFocused } from '@react-navigation/native';
import { safeNavigate } from 'kad-engine';
import { useEffect } from 'react';
import { HOME_ROUTE, routeOf, Screens } from '../../constants';
import { useDelivery } from '../../store';
import { type ClaimedOrderGroup, CreditRequestEntryPoint } from '../slice';

/** The group that is being claimed for. A step that comes to the front without one has nothing to show, and goes Home. */
export function useClaim() {
  const claim = useDelivery(({ creditRequest }) => creditRequest.orderGroupData);
  const isLost = useIsFocused() && !claim;
  useEffect(() => {
    if (isLost) safeNavigate(HOME_ROUTE);
  }, [isLost]);
  return claim;
}

/** The request stays in the store, so the way back finds it. */
export function cancelClaim({ entryPoint, orderGroup }: ClaimedOrderGroup) {
  if (entryPoint === CreditRequestEntryPoint.OrderDetails) {
    safeNavigate(routeOf(Screens.OrderDetail), { orderGroupId: orderGroup.id, allowAddressChange: true });
  } else if (entryPoint === CreditRequestEntryPoint.Dnr) safeNavigate(routeOf(Screens.DeliveryNotReceivedChooseOrder));
  else safeNavigate(routeOf(Screens.RequestClaimChooseOrder));
}
