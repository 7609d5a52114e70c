import { AppKeys, getAppKeyWhenReady, getCiamAccessToken, makeApiCall } from 'kad-engine';
import { envConfig } from './environment';

interface ConsentPayloads {
  uuid: string;
  consentPayloadRushko: unknown;
  consentPayloadKudoSavings: unknown;
}

/** The customer's marketing consents at the identity gateway. */
export const AuthAPI = {
  /** Each programme has a key of its own. The answer is the loyalty programme's, whatever the first one was. */
  async submitUserConsent({ uuid, consentPayloadRushko, consentPayloadKudoSavings }: ConsentPayloads) {
    await submit(uuid, consentPayloadRushko, 'setConsentRushko', AppKeys.X_API_KEY_RUSHKO);
    return submit(uuid, consentPayloadKudoSavings, 'setConsentKudoSavings', AppKeys.API_KEY_KUDO_SAVINGS);
  },
};

async function submit(uuid: string, data: unknown, moduleId: string, key: AppKeys) {
  return makeApiCall({
    url: `${envConfig.BASE_URL}/brands/brindle/countries/ZA/consent?uid=${encodeURIComponent(uuid)}`,
    method: 'POST',
    moduleId,
    headers: { 'x-api-key': await getAppKeyWhenReady(key), Authorization: `Bearer ${await getCiamAccessToken()}` },
    data,
  });
}
