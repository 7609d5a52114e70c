import { AuthAPI, arePromoCodesEnabled, getStore, KudoSavingsPlusAPI, loadPaidTier } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { currentSession } from '../session';
import type { ProfileUpdateDetails } from './api';

export const DETAILS = ['firstName', 'lastName', 'mobileNumber', 'email'] as const;

let updateCount = 0;

/** The paid tier's profile also holds the names, the number and the e-mail address. */
export const getPaidTierProfile = () =>
  KudoSavingsPlusAPI.getUserProfile(MODULE_ID, currentSession().accessToken, arePromoCodesEnabled());

/** The customer service's record, which names the picture. */
export function getCustomerRecord() {
  const { uid, accessToken } = currentSession();
  return AuthAPI.getUserProfileV2(uid, accessToken, MODULE_ID);
}

export function storeUpdatedDetails(details: ProfileUpdateDetails) {
  updateCount += 1;
  getStore()?.getActions().auth.updateUserProfile(details);
}

export async function refreshStoredProfile() {
  const updatesBefore = updateCount;
  const loaded = (await loadPaidTier()).result;
  // An answer from before an update would bring the old details back, and the next update would send them.
  if (!loaded || updateCount !== updatesBefore) return;
  const { profile } = currentSession();
  // Only what differs is written: every change of the stored profile makes the engine ask for a client token.
  const changed = DETAILS.filter((name) => loaded[name] != null && loaded[name] !== profile[name]);
  if (changed.length === 0) return;
  getStore()
    ?.getActions()
    .auth.updateUserProfile(Object.fromEntries(changed.map((name) => [name, loaded[name]])));
}
