import type { CustomerProfile, WhatsAppOptIn, WhatsAppOptInResponse } from 'kad-contracts/customer';
import type { ConsentsResponse, ContactPreference, ContactPreferencesResponse } from 'kad-contracts/gateway';
import { type APIResponse, AppKeys, bearer, getCiamAccessToken, handleApiSuccess, makeApiCall } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { CONTACT_PREFERENCES, customerUrl, gatewayHeaders, USER_CONSENT } from '../services';
import type { PreferenceRecords } from './choices';
import { CommunicationPreferences, MARKETING_CONSENT, PROGRAMMES, type Programme } from './constants';

const BY_PROGRAMME = {
  kudoSavings: {
    key: AppKeys.API_KEY_KUDO_SAVINGS,
    consent: CommunicationPreferences.ConsentKudoSavings,
    channels: CommunicationPreferences.ContactPreferenceKudoSavings,
  },
  rushko: {
    key: AppKeys.X_API_KEY_RUSHKO,
    consent: CommunicationPreferences.ConsentRushko,
    channels: CommunicationPreferences.ContactPreferenceRushko,
  },
};

const URLS = { consent: USER_CONSENT, channels: CONTACT_PREFERENCES };

/** Gateway calls that go out together and share one client token. With `data` a call writes. */
function gatewayBatch(uid: string) {
  const clientToken = getCiamAccessToken();
  return <Reply>(record: keyof typeof URLS, programme: Programme, data?: object[]) =>
    makeApiCall<Reply>({
      method: data ? 'POST' : 'GET',
      url: `${URLS[record]}?uid=${encodeURIComponent(uid)}`,
      moduleId: BY_PROGRAMME[programme][record],
      headers: gatewayHeaders(BY_PROGRAMME[programme].key, clientToken),
      data,
    });
}

const getCustomer = (userId: string, accessToken: string) =>
  makeApiCall<CustomerProfile>({
    method: 'GET',
    url: customerUrl(userId, `?t=${Date.now()}`),
    moduleId: CommunicationPreferences.OrderUpdatesPreference,
    headers: { Authorization: bearer(accessToken) },
  });

export const CommunicationApi = {
  getCustomer,

  /** All five records, or the first failure: a part of them must never be saved over the rest. */
  async getCommunicationPreference(
    uid: string,
    userId: string,
    accessToken: string,
  ): Promise<APIResponse<PreferenceRecords>> {
    const read = gatewayBatch(uid);
    const responses = await Promise.all([
      getCustomer(userId, accessToken),
      read<ConsentsResponse>('consent', 'kudoSavings'),
      read<ConsentsResponse>('consent', 'rushko'),
      read<ContactPreferencesResponse>('channels', 'kudoSavings'),
      read<ContactPreferencesResponse>('channels', 'rushko'),
    ]);
    for (const response of responses) if (!response.ok) return response;
    const [customer, loyaltyConsents, deliveryConsents, loyaltyChannels, deliveryChannels] = responses;
    return handleApiSuccess({
      customer: customer.result ?? {},
      consents: {
        kudoSavings: loyaltyConsents.result?.response?.consents ?? [],
        rushko: deliveryConsents.result?.response?.consents ?? [],
      },
      channels: {
        kudoSavings: loyaltyChannels.result?.response?.contactPreferences ?? [],
        rushko: deliveryChannels.result?.response?.contactPreferences ?? [],
      },
    });
  },

  setCommunicationPreferencesConsent(uid: string, programmes: readonly Programme[], granted: boolean) {
    const write = gatewayBatch(uid);
    return Promise.all(
      programmes.map((programme) =>
        write('consent', programme, [
          { consentTemplateId: MARKETING_CONSENT[programme], consentTemplateVersion: '1', granted },
        ]),
      ),
    );
  },

  setContactPreferences(uid: string, contactPreferences: ContactPreference[]) {
    const write = gatewayBatch(uid);
    return Promise.all(PROGRAMMES.map((programme) => write('channels', programme, contactPreferences)));
  },

  updateWhatsAppCommunicationPreference: (userId: string, accessToken: string, data: WhatsAppOptIn) =>
    makeApiCall<WhatsAppOptInResponse>({
      method: 'PUT',
      url: customerUrl(userId, '/communication/whatsapp-v2'),
      moduleId: MODULE_ID,
      headers: { Authorization: bearer(accessToken) },
      data,
    }),
};
