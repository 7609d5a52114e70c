import { isRunningInExpoGo } from 'expo';
import * as Notifications from 'expo-notifications';
import { AppState, Platform } from 'react-native';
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

/** Expo Go on Android has no push service, and throws when it is asked for a token or a token listener. */
const hasPushService = () => !(Platform.OS === 'android' && isRunningInExpoGo());

let token: string | null = null;
let unregistered = Promise.resolve();
let lastOpened = '';

/** The message that launched the app is reported twice, in either order: only the first time counts. */
function openedOnce(response: Notifications.NotificationResponse | null) {
  if (!response) return null;
  const { request, date } = response.notification;
  const opened = `${request.identifier} ${date}`;
  if (opened === lastOpened) return null;
  lastOpened = opened;
  return messageOf(response.notification);
}

export const push: PushService = {
  // On Android 13 and later this is also the request for POST_NOTIFICATIONS.
  requestPermission: async () => permissionOf(await Notifications.requestPermissionsAsync()),
  getPermission: async () => permissionOf(await Notifications.getPermissionsAsync()),
  isRegistered: () => token !== null,
  register: async () => {
    await unregistered;
    if (hasPushService()) token = String((await Notifications.getDevicePushTokenAsync()).data);
  },
  unregister: () => {
    const ending = token ? Notifications.unregisterForNotificationsAsync() : Promise.resolve();
    token = null;
    unregistered = ending.catch(() => {});
    return ending;
  },
  getToken: async () => token,
  onTokenRefresh: (listener) => {
    if (!hasPushService()) return () => {};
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
