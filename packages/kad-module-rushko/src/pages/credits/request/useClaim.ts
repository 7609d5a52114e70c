import { useIsFocused } from '@react-navigation/native';
import { navigationRef, safeNavigate } from 'kad-engine';
import { useEffect } from 'react';
import { useDelivery } from '../../../store';
import { type ClaimedOrderGroup, CreditRequestEntryPoint } from '../slice';

/** The order group that is being claimed for. Without one, a step has nothing to show and leads Home. */
export function useClaim() {
  const claim = useDelivery(({ creditRequest }) => creditRequest.orderGroupData);
  const isLost = useIsFocused() && !claim;
  useEffect(() => {
    if (isLost) safeNavigate('kad-module-rushko-Home');
  }, [isLost]);
  return claim;
}

export function cancelClaim({ entryPoint, orderGroup }: ClaimedOrderGroup) {
  // Close all steps of the request, or "back" would lead into what was cancelled.
  safeNavigate('kad-module-rushko-RequestClaimChooseProducts');
  navigationRef.goBack();
  if (entryPoint === CreditRequestEntryPoint.OrderDetails) {
    safeNavigate('kad-module-rushko-OrderDetail', { orderGroupId: orderGroup.id, allowAddressChange: true });
  } else if (entryPoint === CreditRequestEntryPoint.Dnr)
    safeNavigate('kad-module-rushko-DeliveryNotReceivedChooseOrder');
  else safeNavigate('kad-module-rushko-RequestClaimChooseOrder');
}
