import { StackActions } from '@react-navigation/native';
import type { DeliveryAddress } from 'kad-contracts/customer';
import { navigationRef, safeNavigate, useSendOnce, withLoader } from 'kad-engine';
import { useState } from 'react';
import { isAddressAlreadyApplied } from '../../../customer/addresses/address';
import { goBackOrHome } from '../../../navigation/resets';
import { deliveryState } from '../../../store';
import { moveOrder } from '../../orders/address/moveOrder';
import { setDeliveryAddress } from '../changeAddress';
import { showAddressFailure, showAddressNotSaved } from '../dialogs';
import { finishOnboarding } from '../finishOnboarding';
import { createAddressSaver, removeSavedAddress, updateSavedAddress } from '../saveAddress';
import type { AddressFormParams } from '../screens';

/** What the form's three buttons do. After a failure the customer stays, with the fields as they were. */
export function useAddressActions(params: AddressFormParams) {
  const { address: given, isOnboarding, orderGroupId, shouldSetAsCurrentAddress = true } = params;
  const [saveNewAddress] = useState(createAddressSaver);

  const deliverTo = async (address: DeliveryAddress, failureTitle: string) => {
    if (orderGroupId) {
      moveOrder(orderGroupId, address);
      return leaveForm(params);
    }
    const { success, message } = await setDeliveryAddress(address, isOnboarding);
    if (success) leaveForm(params);
    else showAddressFailure(failureTitle, message);
  };

  const addAndDeliverTo = async (address: DeliveryAddress) => {
    const saved = await saveNewAddress(address);
    if (saved) await deliverTo(saved, 'Could not update delivery address');
    else showAddressNotSaved();
  };

  const { send: save } = useSendOnce(async (_attempt, address: DeliveryAddress) => {
    if (shouldSetAsCurrentAddress) await withLoader(() => addAndDeliverTo(address));
    else if (await updateSavedAddress(address)) goBackOrHome(navigationRef);
    else showAddressNotSaved();
  });

  const { send: skip } = useSendOnce((_attempt, { addressInstruction, ...address }: DeliveryAddress) =>
    withLoader(() => deliverTo(address, 'Something went wrong')),
  );

  const { send: remove, isSending: isRemoving } = useSendOnce(async () => {
    if (!(await removeSavedAddress(given))) return showAddressNotSaved();
    safeNavigate('kad-module-rushko-SavedLocations', {
      showDeletePopup: isAddressAlreadyApplied(given, deliveryState().deliveryAddress.deliveryAddress),
      deletedAddressName: given.name,
    });
  });

  return { save, skip, remove, isRemoving };
}

function leaveForm({ isOnboarding, isEnrichingAddress, orderGroupId }: AddressFormParams) {
  const names = navigationRef.getRootState()?.routes.map(({ name }) => name) ?? [];
  const returnSummary = names.indexOf('kad-module-rushko-ReturnAndCreditSummary');
  const isForReturn = returnSummary >= 0 && names[returnSummary + 1] === 'kad-module-rushko-SavedLocations';

  if (isForReturn) navigationRef.dispatch(StackActions.pop(names.length - 1 - returnSummary));
  else if (isOnboarding) finishOnboarding();
  else if (isEnrichingAddress) safeNavigate('kad-module-rushko-OrderSummary');
  else if (orderGroupId) safeNavigate('kad-module-rushko-SavedLocations', { orderGroupId });
  else safeNavigate('kad-module-rushko-Home');
}
