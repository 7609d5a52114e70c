import {
  ask,
  getLiveAccessToken,
  isRequestCanceled,
  mayHaveBeenCarriedOut,
  rememberCustomer,
  showToast,
  ToastyType,
  withLoader,
} from 'kad-engine';
import { currentSession } from '../session';
import { ProfileApi, type ProfileUpdateDetails } from './api';
import { moveOrderUpdates } from './moveOrderUpdates';
import { DETAILS, loadPaidTierProfile, storeUpdatedDetails } from './storedProfile';

export const cleanName = (name: string) => name.replace(/\d/g, '').trim();

/** Sends the details and tells how it ended. Its "Retry" needs no screen, so it outlives the PIN screen. */
export async function updateUserProfile(entered: ProfileUpdateDetails, onUpdated?: () => void): Promise<void> {
  const details = { ...entered, firstName: cleanName(entered.firstName), lastName: cleanName(entered.lastName) };
  const isSameCustomer = rememberCustomer();
  const isUpdated = await withLoader(() => send(details));
  if (!isSameCustomer()) return;
  if (!isUpdated) return showCouldNotUpdate(() => updateUserProfile(details, onUpdated));
  const { mobileNumber = '' } = currentSession().profile;
  storeUpdatedDetails(details);
  if (mobileNumber !== details.mobileNumber) moveOrderUpdates(mobileNumber, details.mobileNumber);
  showToast({ message: 'Profile updated', type: ToastyType.Success });
  onUpdated?.();
}

async function send(details: ProfileUpdateDetails): Promise<boolean> {
  const response = await ProfileApi.UpdateCustomerDetails((await getLiveAccessToken()) ?? '', details);
  if (isRequestCanceled(response.error) || !mayHaveBeenCarriedOut(response)) return response.ok;
  const held = await loadPaidTierProfile();
  return DETAILS.every((name) => held?.[name] === details[name]);
}

export function showCouldNotUpdate(retry: () => void) {
  ask({
    title: 'Error',
    message: 'Sorry, we can’t update your profile right now. Please try again later.',
    primary: ['Retry', retry],
    secondary: ['Cancel'],
  });
}
