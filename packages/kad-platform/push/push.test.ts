import * as Notifications from 'expo-notifications';
import { push } from '.';

jest.mock('expo', () => ({ isRunningInExpoGo: () => true }));
jest.mock('react-native', () => ({ AppState: { currentState: 'active' }, Platform: { OS: 'android' } }));
jest.mock('expo-notifications', () => ({
  getLastNotificationResponse: jest.fn(),
  getDevicePushTokenAsync: () => Promise.reject(new Error('No push service')),
  addPushTokenListener: () => {
    throw new Error('No push service');
  },
  addNotificationResponseReceivedListener: jest.fn(() => ({ remove: () => {} })),
}));

/** As an iPhone hands over what another service than Expo's has sent. */
const pressed = (identifier: string) =>
  ({
    notification: {
      date: 1,
      request: {
        identifier,
        content: { title: 'On its way', body: null, data: null },
        trigger: { type: 'push', payload: { aps: {}, screenId: 'MyOrders' } },
      },
    },
  }) as unknown as Notifications.NotificationResponse;

const message = {
  notification: { title: 'On its way', body: undefined },
  data: expect.objectContaining({ screenId: 'MyOrders' }),
};

test('a pressed message opens its screen once, whether it launched the app or not', async () => {
  const opened = jest.fn();
  push.onOpened(opened);
  const press = jest.mocked(Notifications.addNotificationResponseReceivedListener).mock.calls[0]?.[0];
  jest.mocked(Notifications.getLastNotificationResponse).mockReturnValue(pressed('launch'));
  await expect(push.getLaunchMessage()).resolves.toEqual(message);
  press?.(pressed('launch'));
  await expect(push.getLaunchMessage()).resolves.toBeNull();
  expect(opened).not.toHaveBeenCalled();
  press?.(pressed('later'));
  expect(opened).toHaveBeenCalledWith(message);
});

test('without a push service there is no token, and listening for one does no harm', async () => {
  push.onTokenRefresh(() => {})();
  await push.register();
  await expect(push.getToken()).resolves.toBeNull();
});
