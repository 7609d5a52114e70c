import type { CustomerProfile } from 'kad-contracts/customer';
import { AuthAPI, getStore, rememberCustomer } from 'kad-engine';
import { getDeviceId } from 'kad-platform/device';
import { push } from 'kad-platform/push';
import { customerApi } from '../../customer/profile/api';

/** Registers this phone for push messages about the customer's orders. */
export async function registerPushToken({ identifier }: CustomerProfile) {
  const isSameCustomer = rememberCustomer();
  const { pushToken, ...phone } = pushRegistration();
  const registration = {
    // The profile holds the token only once the push service has responded.
    DeviceToken: pushToken ?? (await push.getToken().catch(() => null)) ?? undefined,
    DeviceId: phone.deviceId || (await getDeviceId()),
    UserId: identifier,
    Uid: phone.uid,
    AppId: phone.appId,
    accessToken: phone.accessToken,
  };
  const register = () => customerApi.updateUserNotificationInfo(registration);
  // Without an answer, nobody knows whose messages this phone gets.
  const isRegistered = (await register()) || (isSameCustomer() && (await register()));
  if (isRegistered) getStore()?.getActions().auth.setIsRegisteredForPush(true);
}

/** Without this, the next user of this phone would get this customer's order updates. */
export function unregisterPushToken() {
  const { pushToken = '', deviceId, uid, appId, accessToken } = pushRegistration();
  if (accessToken) AuthAPI.deleteDeviceToken(pushToken, deviceId, uid, appId, accessToken);
}

function pushRegistration() {
  const state = getStore()?.getState();
  return {
    pushToken: state?.auth.userProfile.pushNotificationToken,
    deviceId: state?.deviceInfo.deviceId ?? '',
    uid: state?.auth.uid ?? '',
    appId: state?.appInfo.appId ?? '',
    accessToken: state?.tokens.accessToken ?? '',
  };
}
