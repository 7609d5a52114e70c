import type { DeliveryAddress } from 'kad-contracts/customer';
import { mayHaveBeenCarriedOut, withLoader } from 'kad-engine';
import { isAddressAlreadyApplied } from '../../customer/addresses/address';
import { addressApi } from '../../customer/addresses/api';
import { deliveryActions, deliveryState } from '../../store';

/** Resolves to whether the service took the changes. */
export async function updateSavedAddress(address: DeliveryAddress): Promise<boolean> {
  const { ok } = await withLoader(() => addressApi.updateSavedDeliveryAddress(address));
  if (ok && isAddressAlreadyApplied(address, deliveryState().deliveryAddress.deliveryAddress)) {
    deliveryActions().deliveryAddress.updateDeliveryAddress(address);
  }
  return ok;
}

/** Resolves to whether the address is gone: one that is not found was removed by a try whose answer was lost. */
export async function removeSavedAddress(address: DeliveryAddress): Promise<boolean> {
  const { result, error } = await addressApi.deleteAddress(address);
  return Object.keys(result ?? {}).length > 0 || error?.status === 404;
}

/**
 * Gives the "Save" of one new address, which resolves to the saved record or to nothing. However often it is tried,
 * the account gets the address once: later tries change the one that was added.
 */
export function createAddressSaver() {
  let addedId: string | undefined;
  let unanswered: DeliveryAddress | undefined;

  return async (address: DeliveryAddress): Promise<DeliveryAddress | undefined> => {
    if (unanswered) {
      const { result } = await addressApi.getUserAddresses();
      if (!result) return undefined;
      const sent = fingerprintOf(unanswered);
      addedId = result.items?.find((saved) => fingerprintOf(saved) === sent)?.identifier;
      unanswered = undefined;
    }
    if (addedId) {
      const changed = { ...address, identifier: addedId };
      return (await updateSavedAddress(changed)) ? changed : undefined;
    }
    const response = await addressApi.addNewAddress(address);
    if (mayHaveBeenCarriedOut(response)) unanswered = address;
    addedId = response.result?.address?.identifier;
    return response.result?.address;
  };
}

const fingerprintOf = ({ name, unitNumber, coordinates, notifyWhenAddressServiced }: DeliveryAddress) =>
  [name, unitNumber, coordinates?.latitude, coordinates?.longitude, !!notifyWhenAddressServiced].join('|');
