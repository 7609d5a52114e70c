import type { CustomerProfile, DeviceRegistration } from 'kad-contracts/customer';
import { defineWrite, fireAndForget, lookIn } from 'kad-engine';
import { envConfig } from '../../api/environment';
import { getRequest, post, put } from '../../api/requests';

const url = (customerId: string, rest = '') =>
  `${envConfig.AUTH_BASE_URL}/customers/${encodeURIComponent(customerId)}${rest}`;

export const profilePictureUrl = (customerId: string) => url(customerId, '/profile-picture');

/** The timestamp keeps caches from answering. */
const getUser = (customerId: string) => getRequest<CustomerProfile>(url(customerId, `?t=${Date.now()}`));

interface OptIn {
  customerId: string;
  optIn: boolean;
}

/** The customer service: the customer's record and how the shop may reach them. */
export const customerApi = {
  getUser,

  updateUser: defineWrite({
    subject: ({ customerId }: { customerId: string; whatsappMobile: string }) => customerId,
    send: ({ customerId, whatsappMobile }) => put(url(customerId), { whatsappMobile }),
    look: ({ customerId, whatsappMobile }) =>
      lookIn(getUser(customerId), ({ whatsAppMobile }) => whatsAppMobile === whatsappMobile),
  }),

  updateUserNotificationInfo: (device: DeviceRegistration) =>
    fireAndForget(post(`${envConfig.AUTH_BASE_URL}/session/super-app/device-notifications`, device)),

  updateUserWhatsAppNotificationOptIn: defineWrite({
    subject: ({ customerId }: OptIn) => customerId,
    send: ({ customerId, optIn }) => put(url(customerId, `/communication/whatsapp?optIn=${optIn}`)),
    look: ({ customerId, optIn }) =>
      lookIn(
        getUser(customerId),
        ({ communicationPreferences }) => communicationPreferences?.whatsAppOptIn?.optIn === optIn,
      ),
  }),

  updateUserPushNotificationOptIn: defineWrite({
    subject: ({ customerId }: OptIn) => customerId,
    send: ({ customerId, optIn }) =>
      put(url(customerId, `/communication/phone-notification-permission?phoneNotificationPermission=${optIn}`)),
    look: ({ customerId, optIn }) =>
      lookIn(
        getUser(customerId),
        ({ communicationPreferences }) => communicationPreferences?.phoneNotificationPermission === optIn,
      ),
  }),

  setDoNotPopUpCVV: defineWrite({
    subject: (customerId: string) => customerId,
    send: (customerId) => post(url(customerId, '/dont-pop-up-cvv')),
    look: (customerId) => lookIn(getUser(customerId), ({ dontPopUpCVV }) => !!dontPopUpCVV),
  }),
};
