import { AppKeys } from '../constants';
import { getAppKeyWhenReady } from './appKeys';
import { getCiamAccessToken } from './clientToken';
import { CONTACT_PREFERENCES } from './endpoints';
import { bearer } from './headers';
import { makeApiCall } from './makeApiCall';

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

async function callPreferences(moduleId: string, key: AppKeys, uid: string, data?: unknown) {
  return makeApiCall({
    method: data === undefined ? 'GET' : 'POST',
    url: `${CONTACT_PREFERENCES}?uid=${encodeURIComponent(uid)}`,
    moduleId,
    headers: { Authorization: bearer(await getCiamAccessToken()), 'x-api-key': await getAppKeyWhenReady(key) },
    data,
  });
}
