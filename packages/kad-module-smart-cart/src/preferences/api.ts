/*
 * Reads and changes the preferences in the customer's profile, with the identity taken from the
 * store.
 */
import { AuthAPI, bearer, CustomHeaders, defineWrite, getStore, lookIn, writeCall } from 'kad-engine';
import { settings } from 'kad-platform/settings';
import { MODULE_ID } from '../constants';

export type Preference = 'nimbiSmartCart' | 'nimbiAutoLaunch' | 'nimbiHaptics';

/**
 * Called afresh for each request, so it picks up the current token; without a store or a profile
 * the fields are empty strings.
 */
function session() {
  const { auth, tokens } = getStore()?.getState() ?? {};
  return { uid: auth?.uid ?? '', userId: auth?.userProfile?.userId ?? '', accessToken: tokens?.accessToken ?? '' };
}

/**
 * A profile without preferences gives an empty object.
 */
export function getCustomerPreferences() {
  const { uid, accessToken } = session();
  return lookIn(
    AuthAPI.getUserProfileV2(uid, accessToken, MODULE_ID),
    ({ userProfile }) => userProfile?.generalPreferences ?? {},
  );
}

export const updateCustomerPreference = defineWrite({
  subject: ({ preference }: { preference: Preference; enabled: boolean }) => preference,
  send(change) {
    const { userId, accessToken } = session();
    return writeCall({
      moduleId: MODULE_ID,
      method: 'PATCH',
      url: `${settings.services.customer}/customers/${encodeURIComponent(userId)}/preferences`,
      headers: { Authorization: bearer(accessToken) },
      customHeaders: { 'x-api-key': CustomHeaders.XApiKey },
      data: change,
    });
  },
  // Compares the saved value with the one asked for. A preference not saved yet counts as off, so
  // switching it off matches.
  look: ({ preference, enabled }) => lookIn(getCustomerPreferences(), (held) => held && !!held[preference] === enabled),
});
