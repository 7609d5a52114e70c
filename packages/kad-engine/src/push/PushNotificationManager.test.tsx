import { fireEvent, screen } from '@testing-library/react-native';
import { push } from 'kad-platform/push';
import { signOut } from '../customer/signOut';
import { after, openTestApp } from '../overlays/testApp';
import { PushNotificationManager } from './PushNotificationManager';

jest.mock('kad-platform/push', () => ({
  push: {
    requestPermission: async () => 'denied',
    getLaunchMessage: async () => null,
    onMessage: jest.fn(() => () => {}),
    onOpened: () => () => {},
    onTokenRefresh: () => () => {},
  },
}));

const receive = (body: string) =>
  after(() => jest.mocked(push.onMessage).mock.lastCall?.[0]({ notification: { title: 'Order', body }, data: {} }));

test('a message waits until no sheet is open, and leaves only by its cross', async () => {
  const { ui } = await openTestApp({ beside: <PushNotificationManager /> });
  await after(() => ui.blockingModal.registerBlockingModal());
  await receive('On its way');
  expect(screen.queryByText('On its way')).toBeNull();

  await after(() => ui.blockingModal.unregisterBlockingModal());
  await after(() => screen.getByTestId('modal-backdrop').props.onResponderRelease());
  screen.getByText('On its way');
  await after(() => fireEvent.press(screen.getByTestId('modal-close-action')));
  expect(screen.queryByText('On its way')).toBeNull();
});

test("one customer's message is not shown to the next", async () => {
  const { store } = await openTestApp({ beside: <PushNotificationManager /> });
  await receive('On its way');
  screen.getByText('On its way');
  await after(signOut);
  await after(() => store.getActions().auth.setIsAuthenticated(true));
  expect(screen.queryByText('On its way')).toBeNull();
});
