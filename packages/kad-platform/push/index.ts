import * as Notifications from 'expo-notifications';
import { AppState, PermissionsAndroid, Platform } from 'react-native';
import type { PushMessage, PushPermission, PushService } from './types';

function messageOf({ request: { content, trigger } }: Notifications.Notification): PushMessage {
  // An iPhone keeps the data outside the content, unless the message came by way of Expo's own service.
  const payload = trigger && 'payload' in trigger ? trigger.payload : undefined;
  return {
    notification: { title: content.title ?? undefined, body: content.body ?? undefined },
    data: content.data ?? payload,
  };
}

const isOpen = () => AppState.currentState === 'active';

let token: string | null = null;
let lastOpened = '';

/** The message that launched the app is told twice, in either order: only the first time counts. */
function openedOnce(response: Notifications.NotificationResponse | null) {
  if (!response) return null;
  const { request, date } = response.notification;
  const opened = `${request.identifier} ${date}`;
  if (opened === lastOpened) return null;
  lastOpened = opened;
  return messageOf(response.notification);
}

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
  getLaunchMessage: async () => openedOnce(Notifications.getLastNotificationResponse()),
  onOpened: (listener) => {
    const subscription = Notifications.addNotificationResponseReceivedListener((response) => {
      const message = openedOnce(response);
      if (message) listener(message);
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
