import {
  ask,
  getLiveAccessToken,
  rememberCustomer,
  showToast,
  ToastyType,
  type WriteFailure,
  withLoader,
  writeFailureText,
} from 'kad-engine';
import { currentSession } from '../session';
import { profileActions } from '../store';
import { ProfileApi, type ProfileUpdateDetails } from './api';
import { moveOrderUpdates } from './moveOrderUpdates';
import { storeUpdatedDetails } from './storedProfile';

export const cleanName = (name: string) => name.replace(/\d/g, '').trim();

/** Sends the details and tells how it ended. Its "Retry" needs no screen, so it outlives the PIN screen. */
export async function updateUserProfile(entered: ProfileUpdateDetails, onUpdated?: () => void): Promise<void> {
  const details = { ...entered, firstName: cleanName(entered.firstName), lastName: cleanName(entered.lastName) };
  const isSameCustomer = rememberCustomer();
  const outcome = await withLoader(async () => {
    const accessToken = (await getLiveAccessToken()) ?? '';
    return isSameCustomer() ? ProfileApi.UpdateCustomerDetails({ accessToken, details }) : 'signed out';
  });
  if (outcome === 'signed out') return;
  if (outcome.state !== 'done') return showCouldNotUpdate(() => updateUserProfile(details, onUpdated), outcome);
  const { mobileNumber = '' } = currentSession().profile;
  storeUpdatedDetails(details);
  if (mobileNumber !== details.mobileNumber) {
    profileActions().orderUpdates.addFormerNumber(mobileNumber);
    moveOrderUpdates();
  }
  showToast({ message: 'Profile updated', type: ToastyType.Success });
  onUpdated?.();
}

export function showCouldNotUpdate(retry: () => void, failure: WriteFailure) {
  ask({
    title: 'Error',
    message: writeFailureText(failure, 'Sorry, we can’t update your profile right now. Please try again later.'),
    primary: ['Retry', retry],
    secondary: ['Cancel'],
  });
}
