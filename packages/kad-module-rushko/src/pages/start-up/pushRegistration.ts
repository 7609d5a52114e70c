import type { CustomerProfile } from 'kad-contracts/customer';
import { AuthAPI, getStore, withRetries } from 'kad-engine';
import { getDeviceId } from 'kad-platform/device';
import { push } from 'kad-platform/push';
import { customerApi } from '../../customer/profile/api';

/** Registers this phone for push messages about the customer's orders. */
export const registerPushToken = withRetries(async ({ identifier }: CustomerProfile) => {
  const { pushToken, ...phone } = pushRegistration();
  const ok = await customerApi.updateUserNotificationInfo({
    // The profile holds the token only once the push service has responded.
    DeviceToken: pushToken ?? (await push.getToken().catch(() => null)) ?? undefined,
    DeviceId: phone.deviceId || (await getDeviceId()),
    UserId: identifier,
    Uid: phone.uid,
    AppId: phone.appId,
    accessToken: phone.accessToken,
  });
  if (ok) getStore()?.getActions().auth.setIsRegisteredForPush(true);
  return { ok };
});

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
