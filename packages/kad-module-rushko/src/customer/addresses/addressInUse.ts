import type { DeliveryAddress } from 'kad-contracts/customer';
import { whenSigningOut } from 'kad-engine';
import { addressApi } from './api';

// While the customer service holds a former address as the one in use, it takes the app's own change for one that was
// made elsewhere, and sends the customer back.

let unreported: DeliveryAddress | undefined;

/** Tries twice; after that the report is left to `reportPendingAddress`. */
export async function reportAddressInUse(address: DeliveryAddress) {
  unreported = address;
  await reportPendingAddress();
  await reportPendingAddress();
}

export async function reportPendingAddress(): Promise<void> {
  const address = unreported;
  if (!address) return;
  const outcome = await addressApi.setUserDeliveryAddress(address);
  const isSettled =
    outcome === 'signed out' ||
    outcome.state === 'done' ||
    (outcome.state === 'refused' && outcome.error.status === 404);
  if (isSettled && unreported === address) forgetPendingAddress();
}

export function forgetPendingAddress() {
  unreported = undefined;
}

whenSigningOut(forgetPendingAddress);
