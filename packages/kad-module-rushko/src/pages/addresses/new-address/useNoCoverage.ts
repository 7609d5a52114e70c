import type { DeliveryAddress } from 'kad-contracts/customer';
import { safeNavigate, useSendOnce, withLoader } from 'kad-engine';
import { useState } from 'react';
import { getAuthTokensState } from '../../../session/signedIn';
import { setDeliveryAddress } from '../changeAddress';
import { showAddressFailure, showAddressNotSaved } from '../dialogs';
import { finishOnboarding } from '../finishOnboarding';
import { nextAddressDraft, saveNewAddress } from '../saveAddress';
import type { NoCoverageParams } from '../screens';

export function useNoCoverage({ address, draft: givenDraft, isOnboarding }: NoCoverageParams) {
  const [ownDraft] = useState(nextAddressDraft);
  const draft = givenDraft ?? ownDraft;

  const { send: requestUpdate, isSent: isUpdateRequested } = useSendOnce(async () => {
    if (!getAuthTokensState()?.accessToken) return false;
    const outcome = await saveNewAddress(draft, asUpdateRequest(address));
    if (outcome === 'signed out') return false;
    if (outcome.state !== 'done') showAddressNotSaved(outcome);
    return outcome.state === 'done';
  });

  const { send: continueShopping } = useSendOnce(() =>
    withLoader(async () => {
      const outcome = await saveNewAddress(draft, address);
      if (outcome === 'signed out') return;
      if (outcome.state !== 'done') return showAddressNotSaved(outcome);
      const { success, message } = await setDeliveryAddress(outcome.result, isOnboarding);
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
