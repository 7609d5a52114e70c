import type { DeliveryAddress } from 'kad-contracts/customer';
import { type WriteOutcome, whenSigningOut, withLoader } from 'kad-engine';
import { isAddressAlreadyApplied, isSamePlace } from '../../customer/addresses/address';
import { addressApi } from '../../customer/addresses/api';
import { deliveryActions, deliveryState } from '../../store';

export async function updateSavedAddress(address: DeliveryAddress): Promise<WriteOutcome> {
  const outcome = await withLoader(() => addressApi.updateSavedDeliveryAddress(address));
  const isSaved = outcome !== 'signed out' && outcome.state === 'done';
  if (isSaved && isAddressAlreadyApplied(address, deliveryState().deliveryAddress.deliveryAddress)) {
    deliveryActions().deliveryAddress.updateDeliveryAddress(address);
  }
  return outcome;
}

let drafts = 0;

/** For each new address, from the search to the form: the customer may go back and forth between them. */
export function nextAddressDraft() {
  drafts += 1;
  return drafts;
}

const savedIds = new Map<string, string>();
whenSigningOut(() => savedIds.clear());

/** A slow list does not hold the save up for long. */
const SAVED_ADDRESSES_TIMEOUT_MS = 3000;

/** A former way to the same address may have ended after it was saved, such as when its stores could not be found. */
async function findSavedId(address: DeliveryAddress) {
  const { result } = await addressApi.getUserAddresses({ timeout: SAVED_ADDRESSES_TIMEOUT_MS });
  return result?.items?.find((saved) => isSamePlace(saved, address))?.identifier;
}

/**
 * The "Save" of a new address. However often it is tried, the account gets the address once: later tries change the
 * one that was added.
 */
export async function saveNewAddress(draft: number, address: DeliveryAddress): Promise<WriteOutcome<DeliveryAddress>> {
  const key = `${draft} ${!!address.notifyWhenAddressServiced}`;
  const identifier = savedIds.get(key) ?? (await findSavedId(address));
  if (identifier) {
    const changed = { ...address, identifier };
    const outcome = await updateSavedAddress(changed);
    return outcome !== 'signed out' && outcome.state === 'done' ? { ...outcome, result: changed } : outcome;
  }

  const outcome = await addressApi.addNewAddress(address, draft);
  if (outcome === 'signed out' || outcome.state !== 'done') return outcome;
  const saved = outcome.result.address;
  if (saved?.identifier) savedIds.set(key, saved.identifier);
  // An earlier try, whose answer was lost, may have sent other details.
  const isAsTyped = outcome.args === address;
  return isAsTyped ? { ...outcome, result: saved ?? address } : saveNewAddress(draft, address);
}
