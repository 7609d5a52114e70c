import type { CustomerProfile, CustomerProfileResponse, DeviceRegistration } from 'kad-contracts/customer';
import {
  AppKeys,
  bearer,
  getAppKeyWhenReady,
  getCiamAccessToken,
  isRequestCanceled,
  makeApiCall,
  makeAuthApiCall,
} from 'kad-engine';
import { envConfig } from '../api/environment';
import { getRequest, postRequest, putRequest } from '../api/requests';
import { MODULE_ID } from '../constants';

const url = (customerId: string, rest = '') =>
  `${envConfig.AUTH_BASE_URL}/customers/${encodeURIComponent(customerId)}${rest}`;

/** The customer service: the customer's record and how the shop may reach them. */
export const customerApi = {
  /** The timestamp keeps caches from answering. */
  getUser: (customerId: string) => getRequest<CustomerProfile>(url(customerId, `?t=${Date.now()}`)),

  updateUser: (customerId: string, changes: { whatsappMobile: string }) => putRequest(url(customerId), changes),

  /** Tells whether the signed-in identity has a delivery account, and which. */
  getUserProfile: (uid: string, accessToken: string) =>
    makeAuthApiCall<CustomerProfileResponse>({
      url: url(uid, `/customer-profile/v2/${encodeURIComponent(accessToken)}`),
      method: 'GET',
      moduleId: MODULE_ID,
      headers: {
        Authorization: bearer(getAppKeyWhenReady(AppKeys.PROFILE_TOKEN)),
        'Content-Type': 'application/json',
      },
    }),

  updateUserNotificationInfo: (device: DeviceRegistration) =>
    postRequest(`${envConfig.AUTH_BASE_URL}/session/super-app/device-notifications`, device),

  updateUserWhatsAppNotificationOptIn: (customerId: string, optIn: boolean) =>
    putRequest(url(customerId, `/communication/whatsapp?optIn=${optIn}`), {}),

  updateUserPushNotificationOptIn: (customerId: string, permission: boolean) =>
    putRequest(
      url(customerId, `/communication/phone-notification-permission?phoneNotificationPermission=${permission}`),
      {},
    ),

  setDoNotPopUpCVV: (customerId: string) => postRequest(url(customerId, '/dont-pop-up-cvv'), {}),
};

interface ConsentPayloads {
  uuid: string;
  consentPayloadRushko: unknown;
  consentPayloadKudoSavings: unknown;
}

/** The customer's marketing consents at the identity gateway. */
export const AuthAPI = {
  /** One call for each programme, with its own key. Resolves to the loyalty programme's response. */
  async submitUserConsent({ uuid, consentPayloadRushko, consentPayloadKudoSavings }: ConsentPayloads) {
    const first = await submitConsent(uuid, consentPayloadRushko, 'setConsentRushko', AppKeys.X_API_KEY_RUSHKO);
    if (isRequestCanceled(first.error)) return first;
    return submitConsent(uuid, consentPayloadKudoSavings, 'setConsentKudoSavings', AppKeys.API_KEY_KUDO_SAVINGS);
  },
};

const submitConsent = (uuid: string, data: unknown, moduleId: string, key: AppKeys) =>
  makeApiCall({
    url: `${envConfig.BASE_URL}/brands/brindle/countries/ZA/consent?uid=${encodeURIComponent(uuid)}`,
    method: 'POST',
    moduleId,
    headers: { 'x-api-key': getAppKeyWhenReady(key), Authorization: bearer(getCiamAccessToken()) },
    data,
  });
