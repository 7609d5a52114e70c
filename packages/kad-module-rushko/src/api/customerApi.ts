/*
 * Builds the addresses of the customer service and sends the calls about a customer's record,
 * device and notification choices. The shared request helpers do the sending, except for the
 * profile lookup, which needs its own Authorization header and calls the engine directly.
 */
import { type APIResponse, AppKeys, getAppKeyWhenReady, makeAuthApiCall } from 'kad-engine';
import { MODULE_ID } from '../constants';
import type { CustomerProfile } from '../store/user';
import { envConfig } from './environment';
import { getRequest, postRequest, putRequest } from './requests';

export interface CustomerProfileResponse {
  userProfile: CustomerProfile & { account?: unknown; addresses?: unknown };
  paymentPopUpAtCheckoutCounter: number;
}

interface DeviceRegistration {
  DeviceToken?: string;
  DeviceId?: string;
  UserId?: string;
  Uid?: string;
  AppId?: string;
  accessToken?: string;
}

/**
 * Only the id is escaped: "a/b" becomes "a%2Fb". The rest is added as it stands, so a caller has
 * to escape its own parts.
 */
const url = (customerId: string, rest = '') =>
  `${envConfig.AUTH_BASE_URL}/customers/${encodeURIComponent(customerId)}${rest}`;

/** The customer service: the customer's record and how the shop may reach them. */
export const customerApi = {
  /** The time keeps caches from answering. */
  getUser: (customerId: string) => getRequest<CustomerProfile>(url(customerId, `?t=${Date.now()}`)),

  updateUser: (customerId: string, changes: { whatsappMobile: string }) => putRequest(url(customerId), changes),

  /** Tells whether the signed-in identity has a delivery account, and which. */
  async getUserProfile(uid: string, accessToken: string): Promise<APIResponse<CustomerProfileResponse>> {
    // The bearer is the app's key, awaited because keys arrive after the start. The customer's
    // token is part of the path, hence the escaping.
    return makeAuthApiCall<CustomerProfileResponse>({
      url: url(uid, `/customer-profile/v2/${encodeURIComponent(accessToken)}`),
      method: 'GET',
      moduleId: MODULE_ID,
      headers: {
        Authorization: `Bearer ${await getAppKeyWhenReady(AppKeys.PROFILE_TOKEN)}`,
        'Content-Type': 'application/json',
      },
    });
  },

  updateUserNotificationInfo: (device: DeviceRegistration) =>
    postRequest(`${envConfig.AUTH_BASE_URL}/session/super-app/device-notifications`, device),

  // The choice travels in the query, and the body stays empty.
  updateUserWhatsAppNotificationOptIn: (customerId: string, optIn: boolean) =>
    putRequest(url(customerId, `/communication/whatsapp?optIn=${optIn}`), {}),

  updateUserPushNotificationOptIn: (customerId: string, permission: boolean) =>
    putRequest(
      url(customerId, `/communication/phone-notification-permission?phoneNotificationPermission=${permission}`),
      {},
    ),

  setDoNotPopUpCVV: (customerId: string) => postRequest(url(customerId, '/dont-pop-up-cvv'), {}),
};
