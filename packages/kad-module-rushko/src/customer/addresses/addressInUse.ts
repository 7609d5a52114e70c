import type { DeliveryAddress } from 'kad-contracts/customer';
import { ONE_DAY_MS } from '../../constants';
import { deliveryActions, deliveryState } from '../../store';
import { addressApi } from './api';

// While the customer service holds a former address as the one in use, it takes the app's own change for one that was
// made elsewhere, and sends the customer back.

const getChoice = () => deliveryState().unreportedAddress.choice;

/** Tries twice; after that the report is left to `reportPendingAddress`, and to the next launch. */
export async function reportAddressInUse({ identifier }: DeliveryAddress) {
  if (!identifier) return forgetPendingAddress();
  deliveryActions().unreportedAddress.updateChoice({ identifier, chosenAt: Date.now() });
  await reportPendingAddress();
  await reportPendingAddress();
}

export async function reportPendingAddress(): Promise<void> {
  const choice = getChoice();
  if (!choice) return;
  const outcome = await addressApi.setUserDeliveryAddress({ identifier: choice.identifier });
  const isSettled =
    outcome === 'signed out' ||
    outcome.state === 'done' ||
    (outcome.state === 'refused' && outcome.error.status === 404);
  if (isSettled && getChoice() === choice) forgetPendingAddress();
}

export const forgetPendingAddress = () => deliveryActions().unreportedAddress.updateChoice(null);

/** What the customer chose before the app was closed. After a day it may have been changed on another channel. */
export function findPendingAddress(addresses: DeliveryAddress[]) {
  const choice = getChoice();
  if (!choice || Date.now() - choice.chosenAt > ONE_DAY_MS) return undefined;
  return addresses.find(({ identifier }) => identifier === choice.identifier);
}
