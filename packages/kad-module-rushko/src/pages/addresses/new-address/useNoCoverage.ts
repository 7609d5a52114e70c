import type { DeliveryAddress } from 'kad-contracts/customer';
import { safeNavigate, useSendOnce, withLoader } from 'kad-engine';
import { useState } from 'react';
import { getAuthTokensState } from '../../../session/signedIn';
import { setDeliveryAddress } from '../changeAddress';
import { showAddressFailure, showAddressNotSaved } from '../dialogs';
import { finishOnboarding } from '../finishOnboarding';
import { createAddressSaver } from '../saveAddress';
import type { NoCoverageParams } from '../screens';

export function useNoCoverage({ address, isOnboarding }: NoCoverageParams) {
  const [saveRequest] = useState(createAddressSaver);
  const [saveAddress] = useState(createAddressSaver);

  const { send: requestUpdate, isSent: isUpdateRequested } = useSendOnce(async () => {
    if (!getAuthTokensState()?.accessToken) return false;
    const saved = await saveRequest(asUpdateRequest(address));
    if (!saved) showAddressNotSaved();
    return !!saved;
  });

  const { send: continueShopping } = useSendOnce(() =>
    withLoader(async () => {
      const saved = await saveAddress(address);
      if (!saved) return showAddressNotSaved();
      const { success, message } = await setDeliveryAddress(saved, isOnboarding);
      if (!success) showAddressFailure('Could not update address', message);
      else if (isOnboarding) finishOnboarding();
      else safeNavigate('kad-module-rushko-Home');
    }),
  );

  return { requestUpdate, isUpdateRequested, continueShopping };
}

function asUpdateRequest(address: DeliveryAddress): DeliveryAddress {
  const unitNumber = address.unitNumber ?? '';
  return {
    ...address,
    name: address.name ?? '',
    complexName: address.complexName ?? '',
    street: address.street ?? '',
    fullAddress: address.fullAddress ?? '',
    unitNumber,
    deliveryNotes: unitNumber,
    streetNumber: address.streetNumber || unitNumber,
    notifyWhenAddressServiced: true,
  };
}
