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
    unregister: async () => {},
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

test.each([
  ['before the sign-out', false],
  ['at the sign-in page', true],
])('a message that came %s is shown to the same customer, and not to another', async (_when, isSignedOut) => {
  const { store } = await openTestApp({ beside: <PushNotificationManager /> });
  const signIn = (uid: string) =>
    after(() => {
      store.getActions().auth.setUid(uid);
      store.getActions().auth.setIsAuthenticated(true);
    });
  if (isSignedOut) await after(signOut);
  await receive('On its way');
  if (!isSignedOut) await after(signOut);

  await signIn('pieter');
  expect(screen.queryByText('On its way')).toBeNull();
  await after(signOut);
  await signIn('thandi');
  screen.getByText('On its way');
});
