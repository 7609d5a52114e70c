import { useIsFocused } from '@react-navigation/native';
import type { DeliveryAddress } from 'kad-contracts/customer';
import { type ScreenProps, safeNavigate, useLoad, usePageLoader, useSendOnce, withLoader } from 'kad-engine';
import { useEffect } from 'react';
import { moveSelectedAddressToFront } from '../../../customer/addresses/address';
import { addressApi } from '../../../customer/addresses/api';
import { useOrderGroupById } from '../../../customer/orders/selectors';
import { deliveryActions, useDelivery } from '../../../store';
import { moveOrder } from '../../orders/address/moveOrder';
import { setDeliveryAddress } from '../changeAddress';
import { showAddressNotChanged } from '../dialogs';

export function useSavedLocations({ route, navigation }: ScreenProps<'kad-module-rushko-SavedLocations'>) {
  const { allowAddressChange, orderGroupId, onAddressChange, previousPageName } = route.params ?? {};
  const orderAddress = useOrderGroupById(orderGroupId)?.address;
  const addressInUse = useDelivery(({ deliveryAddress }) => deliveryAddress.deliveryAddress);
  const selectedId = (orderGroupId ? orderAddress : addressInUse)?.identifier;

  // Loads again at every return to the screen.
  const isFocused = useIsFocused();
  const { data, isLoading, isRefreshing, failure, reload } = useLoad(
    ['savedAddresses'],
    ({ signal }) => addressApi.getUserAddresses({ signal }),
    { enabled: isFocused },
  );
  usePageLoader(isLoading);

  // It was deleted on another phone, or here without an answer.
  const idInUse = addressInUse?.identifier;
  const isInUseMissing =
    isFocused && !isRefreshing && !!idInUse && data?.items?.every(({ identifier }) => identifier !== idInUse);
  useEffect(() => {
    if (isInUseMissing) deliveryActions().deliveryAddress.markAsDeleted();
  }, [isInUseMissing]);

  const addresses = moveSelectedAddressToFront(selectedId, data?.items ?? []).filter(
    ({ name, notifyWhenAddressServiced }) => name && !notifyWhenAddressServiced,
  );

  const { send: choose } = useSendOnce(async (_attempt, address: DeliveryAddress) => {
    if (orderGroupId) return moveOrder(orderGroupId, address);
    if (address.identifier === selectedId) return;
    const outcome = await withLoader(() => setDeliveryAddress(address));
    if (!outcome.success) showAddressNotChanged(outcome.message);
    else if (outcome.continue && previousPageName === 'OrderSummary') navigation.goBack();
    else if (outcome.continue) safeNavigate('kad-module-rushko-Home');
  });

  const edit = (address: DeliveryAddress) =>
    safeNavigate('kad-module-rushko-EnrichYourAddressScreen', {
      address,
      orderGroupId,
      userAddresses: addresses,
      shouldSetAsCurrentAddress: false,
    });

  return {
    addresses,
    selectedId,
    couldNotLoad: !data && !!failure,
    isReloading: isRefreshing,
    reload,
    select: allowAddressChange ? (onAddressChange ?? choose) : edit,
  };
}
