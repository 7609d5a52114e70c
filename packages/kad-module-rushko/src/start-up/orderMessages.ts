import { AuthAPI, getStore } from 'kad-engine';
import { push } from 'kad-platform/push';
import { customerApi } from '../api/customerApi';
import type { CustomerProfile } from '../store/user';

/** Messages about the customer's orders come to this phone from now on. */
export async function joinOrderMessages({ identifier }: CustomerProfile) {
  const { pushToken, ...phone } = thisPhone();
  return customerApi.updateUserNotificationInfo({
    // The profile learns the token only when the push service has answered the app.
    DeviceToken: pushToken ?? (await push.getToken().catch(() => null)) ?? undefined,
    DeviceId: phone.deviceId,
    UserId: identifier,
    Uid: phone.uid,
    AppId: phone.appId,
    accessToken: phone.accessToken,
  });
}

/** Else they would go on coming to a phone that someone else may use. */
export function leaveOrderMessages() {
  const { pushToken = '', deviceId, uid, appId, accessToken } = thisPhone();
  if (accessToken) AuthAPI.deleteDeviceToken(pushToken, deviceId, uid, appId, accessToken);
}

function thisPhone() {
  const state = getStore()?.getState();
  return {
    pushToken: state?.auth.userProfile.pushNotificationToken,
    deviceId: state?.deviceInfo.deviceId ?? '',
    uid: state?.auth.uid ?? '',
    appId: state?.appInfo.appId ?? '',
    accessToken: state?.tokens.accessToken ?? '',
  };
}
