import { getAppKeyWhenReady } from '../calls/config/loadAppConfig';
import { CONTACT_PREFERENCES } from '../calls/endpoints';
import { bearer } from '../calls/headers';
import { makeApiCall } from '../calls/makeApiCall';
import { getCiamAccessToken } from '../calls/tokens/clientToken';
import { AppKeys } from '../constants';

/** How the two programmes may contact the customer. */
export const CommunicationAPI = {
  getCommunicationPreferencesKudoSavings: (uid: string) =>
    callPreferences('getCommunicationPreferencesKudoSavings', AppKeys.API_KEY_KUDO_SAVINGS, uid),
  getCommunicationPreferencesRushko: (uid: string) =>
    callPreferences('getCommunicationPreferencesRushko', AppKeys.X_API_KEY_RUSHKO, uid),
  setCommunicationPreferencesKudoSavings: (uid: string, data: unknown) =>
    callPreferences('setCommunicationPreferencesKudoSavings', AppKeys.API_KEY_KUDO_SAVINGS, uid, data),
  setCommunicationPreferencesRushko: (uid: string, data: unknown) =>
    callPreferences('setCommunicationPreferencesRushko', AppKeys.X_API_KEY_RUSHKO, uid, data),
};

function callPreferences(moduleId: string, key: AppKeys, uid: string, data?: unknown) {
  return makeApiCall({
    method: data === undefined ? 'GET' : 'POST',
    url: `${CONTACT_PREFERENCES}?uid=${encodeURIComponent(uid)}`,
    moduleId,
    headers: { Authorization: bearer(getCiamAccessToken()), 'x-api-key': getAppKeyWhenReady(key) },
    data,
  });
}
