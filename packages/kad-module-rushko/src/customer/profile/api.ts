import type { CustomerProfile, DeviceRegistration } from 'kad-contracts/customer';
import { fireAndForget } from 'kad-engine';
import { envConfig } from '../../api/environment';
import { getRequest, post, postRequest, putRequest } from '../../api/requests';

const url = (customerId: string, rest = '') =>
  `${envConfig.AUTH_BASE_URL}/customers/${encodeURIComponent(customerId)}${rest}`;

export const profilePictureUrl = (customerId: string) => url(customerId, '/profile-picture');

/** The customer service: the customer's record and how the shop may reach them. */
export const customerApi = {
  /** The timestamp keeps caches from answering. */
  getUser: (customerId: string) => getRequest<CustomerProfile>(url(customerId, `?t=${Date.now()}`)),

  updateUser: (customerId: string, changes: { whatsappMobile: string }) => putRequest(url(customerId), changes),

  updateUserNotificationInfo: (device: DeviceRegistration) =>
    fireAndForget(post(`${envConfig.AUTH_BASE_URL}/session/super-app/device-notifications`, device)),

  updateUserWhatsAppNotificationOptIn: (customerId: string, optIn: boolean) =>
    putRequest(url(customerId, `/communication/whatsapp?optIn=${optIn}`), {}),

  updateUserPushNotificationOptIn: (customerId: string, permission: boolean) =>
    putRequest(
      url(customerId, `/communication/phone-notification-permission?phoneNotificationPermission=${permission}`),
      {},
    ),

  setDoNotPopUpCVV: (customerId: string) => postRequest(url(customerId, '/dont-pop-up-cvv'), {}),
};
