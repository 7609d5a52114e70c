/*
 * Swaps the system's modules for storage, identity, permissions, links, app state and
 * notifications for in-memory ones in jest's registry. What the app stores or opens lands in the
 * `Phone`, while news from outside reaches the app through the `events` of the `Launch`, where its
 * listeners are registered under names such as 'network', 'link' and 'push'. Push messages come
 * from the backend over an HTTP stream that opens when the app first asks for its push token.
 * `jest.doMock` affects only modules required afterwards, so the mocks must be set before the app
 * is loaded.
 */
import { randomBytes, randomUUID } from 'node:crypto';
import { get } from 'node:http';
import { createInterface } from 'node:readline';
import { addressBook } from 'kad-platform/contacts/addressBook';
import type { Launch } from '../Launch';
import type { Phone } from '../Phone';

const DEVICE_ID = 'journey-phone';
const GRANTED = { granted: true, status: 'granted', canAskAgain: true, expires: 'never' };

/**
 * `__esModule` makes an importer take `default` as it is instead of wrapping the whole object once
 * more.
 */
const asDefault = (value: object) => () => ({ __esModule: true, default: value });

/**
 * The maps belong to the `Phone`, so a later launch with the same one finds what an earlier launch
 * stored.
 */
export function mockStorage({ plainStorage, keychain }: Phone) {
  jest.doMock(
    '@react-native-async-storage/async-storage',
    asDefault({
      // A `Map` gives undefined for a missing key, where the app expects null. An empty string
      // that was stored stays an empty string.
      getItem: async (key: string) => plainStorage.get(key) ?? null,
      setItem: async (key: string, text: string) => void plainStorage.set(key, text),
      removeItem: async (key: string) => void plainStorage.delete(key),
      getAllKeys: async () => [...plainStorage.keys()],
      clear: async () => plainStorage.clear(),
    }),
  );
  jest.doMock(
    'expo-secure-store/build/ExpoSecureStore',
    asDefault({
      getValueWithKeyAsync: async (key: string) => keychain.get(key) ?? null,
      // The text comes before the key here, the other way round from `setItem`.
      setValueWithKeyAsync: async (text: string, key: string) => void keychain.set(key, text),
      deleteValueWithKeyAsync: async (key: string) => void keychain.delete(key),
    }),
  );
}

/** Storage, identity, links, the app's state, push and what else the system provides. */
export function mockDevice(launch: Launch) {
  const { phone, events } = launch;
  // `remove` has to pass the very function that was added, so both are kept in this closure.
  const subscribe = (event: string, listener: Parameters<typeof events.on>[1]) => {
    events.on(event, listener);
    return { remove: () => events.off(event, listener) };
  };

  mockStorage(phone);
  jest.doMock('expo-crypto', () => ({
    getRandomBytes: (count: number) => Uint8Array.from(randomBytes(count)),
    randomUUID,
  }));
  jest.doMock('expo-application', () => ({
    nativeApplicationVersion: require('../../../../app/app.json').expo.version,
    nativeBuildVersion: '1',
    // Both platforms' ids are the one that `receivePush` opens its stream with.
    getAndroidId: () => DEVICE_ID,
    getIosIdForVendorAsync: async () => DEVICE_ID,
  }));
  // The preset plays Expo Go, which has no push on Android.
  jest.doMock('expo/src/environment/ExpoGo', () => ({ isRunningInExpoGo: () => false }));
  jest.doMock('expo-device', () => ({ manufacturer: 'Journey', modelName: 'Phone', osVersion: '16' }));
  jest.doMock('@eabdullazyanov/react-native-sms-user-consent', () => ({ startSmsHandling: () => () => {} }));

  // In Gardens, Cape Town.
  const position = { coords: { latitude: -33.9339, longitude: 18.4116 } };
  jest.doMock('expo-location', () => ({
    Accuracy: {},
    hasServicesEnabledAsync: async () => true,
    getForegroundPermissionsAsync: async () => GRANTED,
    requestForegroundPermissionsAsync: async () => GRANTED,
    getLastKnownPositionAsync: async () => position,
    getCurrentPositionAsync: async () => position,
  }));

  jest.doMock('expo-clipboard', () => ({ setStringAsync: async () => true }));
  jest.doMock('expo-contacts/legacy', () => ({
    Fields: {},
    getPermissionsAsync: async () => GRANTED,
    getContactsAsync: async () => ({
      data: addressBook.map(({ id, givenName, familyName, numbers }) => ({
        id,
        firstName: givenName,
        lastName: familyName,
        phoneNumbers: numbers.map((number) => ({ number })),
      })),
    }),
  }));

  // Built anew at each call, so it follows `phone.isOnline`, which must be changed before
  // 'network' is emitted.
  const networkState = () => {
    const { isOnline } = phone;
    return { isConnected: isOnline, isInternetReachable: isOnline, type: isOnline ? 'WIFI' : 'NONE' };
  };
  jest.doMock('expo-network', () => ({
    NetworkStateType: { UNKNOWN: 'UNKNOWN' },
    addNetworkStateListener: (listener: (state: object) => void) =>
      subscribe('network', () => listener(networkState())),
    getNetworkStateAsync: async () => networkState(),
    getIpAddressAsync: async () => '10.0.0.2',
  }));

  // One object for the whole launch, changed in place, because the app holds on to it and reads
  // `currentState` from it.
  const appState = {
    currentState: 'active',
    // React Native's 'change' is called 'appState' on the emitter; other names pass through
    // unchanged.
    addEventListener: (type: string, listener: () => void) =>
      subscribe(type === 'change' ? 'appState' : type, listener),
  };
  // Registered before the app can add its listeners, so `currentState` is already new when they
  // run.
  events.on('appState', (currentState) => Object.assign(appState, { currentState }));
  jest.doMock('react-native/Libraries/AppState/AppState', asDefault(appState));

  jest.doMock(
    'react-native/Libraries/Linking/Linking',
    asDefault({
      getInitialURL: async () => launch.openedBy.link ?? null,
      addEventListener: (_type: 'url', listener: () => void) => subscribe('link', listener),
      canOpenURL: async () => true,
      // Links are written down instead of followed, in the order they were opened.
      openURL: async (link: string) => void phone.openedLinks.push(link),
      openSettings: async () => void phone.openedLinks.push('app-settings:'),
    }),
  );

  const share = { sharedAction: 'sharedAction', share: async () => ({ action: 'sharedAction' }) };
  jest.doMock('react-native/Libraries/Share/Share', asDefault(share));

  const { messageData } = launch.openedBy;
  // Made once, so that repeated calls of `getLastNotificationResponse` return the same identifier
  // and date.
  const launchResponse = messageData ? { notification: notificationOf({ data: messageData }) } : null;
  let isReceivingPush = false;
  jest.doMock('expo-notifications', () => ({
    IosAuthorizationStatus: { PROVISIONAL: 3 },
    getPermissionsAsync: async () => GRANTED,
    requestPermissionsAsync: async () => GRANTED,
    getDevicePushTokenAsync: async () => {
      // A second stream would deliver each message twice, so later requests for the token only
      // return it.
      if (!isReceivingPush) receivePush(launch);
      isReceivingPush = true;
      return { data: `token-of-${DEVICE_ID}` };
    },
    unregisterForNotificationsAsync: async () => {},
    getLastNotificationResponse: () => launchResponse,
    addPushTokenListener: (listener: () => void) => subscribe('pushToken', listener),
    addNotificationReceivedListener: (listener: () => void) => subscribe('push', listener),
    addNotificationResponseReceivedListener: (listener: () => void) => subscribe('pushOpened', listener),
  }));
}

/**
 * `message` becomes the content's `body`. Each call draws a new identifier, even for equal
 * messages.
 */
function notificationOf({ title, message, data = {} }: { title?: string; message?: string; data?: object }) {
  const request = { identifier: randomUUID(), content: { title, body: message, data }, trigger: null };
  return { date: Date.now(), request };
}

/** As in the browser, a customer who comes back to the app has pressed the last message that came meanwhile. */
function receivePush({ phone, events }: Launch) {
  let isAway = false;
  let missed: object | undefined;
  events.on('appState', (state) => {
    isAway = state !== 'active';
    // If A and B arrive while the app is in the background, `missed` ends up as B. The return to
    // 'active' emits 'pushOpened' for B alone and forgets it, so the next return opens nothing.
    if (isAway || !missed) return;
    events.emit('pushOpened', { notification: missed });
    missed = undefined;
  });

  const stream = get(`${phone.backendUrl}/push/stream?deviceId=${DEVICE_ID}`, (input) => {
    createInterface({ input })
      .on('error', () => {})
      .on('line', (line) => {
        // Blank lines and other fields of the event stream are skipped. A message must fit on one
        // `data: ` line, since each is parsed as complete JSON.
        if (!line.startsWith('data: ')) return;
        const notification = notificationOf(JSON.parse(line.slice('data: '.length)));
        if (isAway) missed = notification;
        events.emit('push', notification);
      });
  });
  // Without a listener, Node would throw the error, such as the one that `destroy` can cause on
  // quitting.
  stream.on('error', () => {});
  events.once('quit', () => stream.destroy());
}
