import * as Notifications from 'expo-notifications';
import { AppState, PermissionsAndroid, Platform } from 'react-native';
import type { PushMessage, PushPermission, PushService } from './types';

const messageOf = ({ request: { content } }: Notifications.Notification): PushMessage => ({
  notification: { title: content.title ?? undefined, body: content.body ?? undefined },
  data: content.data,
});

const isOpen = () => AppState.currentState === 'active';

let token: string | null = null;
let launchAskedFor = false;
/** The message that launched the app also arrives as an opened one. */
let launchMessageId: string | undefined;

export const push: PushService = {
  requestPermission: async () => permissionOf(await Notifications.requestPermissionsAsync()),
  isRegistered: () => token !== null,
  register: async () => {
    token = String((await Notifications.getDevicePushTokenAsync()).data);
  },
  getToken: async () => token,
  onTokenRefresh: (listener) => {
    const subscription = Notifications.addPushTokenListener(({ data }) => {
      token = String(data);
      listener(token);
    });
    return () => subscription.remove();
  },
  onMessage: (listener) => {
    const subscription = Notifications.addNotificationReceivedListener((received) => {
      if (isOpen()) listener(messageOf(received));
    });
    return () => subscription.remove();
  },
  getLaunchMessage: async () => {
    if (launchAskedFor) return null;
    launchAskedFor = true;
    const pressed = await Notifications.getLastNotificationResponseAsync();
    launchMessageId = pressed?.notification.request.identifier;
    return pressed && messageOf(pressed.notification);
  },
  onOpened: (listener) => {
    const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) => {
      if (notification.request.identifier !== launchMessageId) listener(messageOf(notification));
    });
    return () => subscription.remove();
  },
  setBackgroundHandler: (handler) => {
    Notifications.addNotificationReceivedListener((received) => {
      if (!isOpen()) handler(messageOf(received));
    });
  },
};

function permissionOf({ granted, canAskAgain, ios }: Notifications.NotificationPermissionsStatus): PushPermission {
  if (ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL) return 'provisional';
  if (granted) return 'authorized';
  return canAskAgain ? 'undetermined' : 'denied';
}

/** Android asks since version 13 whether an app may show notifications at all. */
export async function requestNotificationPermission(): Promise<void> {
  if (Platform.OS !== 'android' || Platform.Version < 33) return;
  const permission = PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS;
  if (!(await PermissionsAndroid.check(permission))) await PermissionsAndroid.request(permission);
}
