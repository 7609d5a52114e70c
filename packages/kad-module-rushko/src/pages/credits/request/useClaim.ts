import { useIsFocused } from '@react-navigation/native';
import { safeNavigate } from 'kad-engine';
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

/** The request stays in the store, so the way back finds it. */
export function cancelClaim({ entryPoint, orderGroup }: ClaimedOrderGroup) {
  if (entryPoint === CreditRequestEntryPoint.OrderDetails) {
    safeNavigate('kad-module-rushko-OrderDetail', { orderGroupId: orderGroup.id, allowAddressChange: true });
  } else if (entryPoint === CreditRequestEntryPoint.Dnr)
    safeNavigate('kad-module-rushko-DeliveryNotReceivedChooseOrder');
  else safeNavigate('kad-module-rushko-RequestClaimChooseOrder');
}
