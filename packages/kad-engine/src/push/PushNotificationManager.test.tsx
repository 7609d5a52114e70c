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
  const { ui, store } = await openTestApp({ beside: <PushNotificationManager /> });
  store.getActions().auth.setIsRegisteredForPush(true);
  await after(() => ui.blockingModal.registerBlockingModal());
  await receive('On its way');
  expect(screen.queryByText('On its way')).toBeNull();

  await after(() => ui.blockingModal.unregisterBlockingModal());
  await after(() => screen.getByTestId('modal-backdrop').props.onResponderRelease());
  screen.getByText('On its way');
  await after(() => fireEvent.press(screen.getByTestId('modal-close-action')));
  expect(screen.queryByText('On its way')).toBeNull();
});

test('a message is shown only to the customer for whom the phone was registered when it came', async () => {
  const { store } = await openTestApp({ beside: <PushNotificationManager /> });
  const { setUid, setIsAuthenticated, setIsRegisteredForPush } = store.getActions().auth;
  const signIn = (uid: string) =>
    after(() => {
      setUid(uid);
      setIsAuthenticated(true);
    });
  const readsOneAfterAnother = async (...messages: string[]) => {
    for (const message of messages) {
      screen.getByText(message);
      await after(() => fireEvent.press(screen.getByTestId('modal-close-action')));
    }
    expect(screen.queryByTestId('modal-close-action')).toBeNull();
  };

  await after(() => setIsRegisteredForPush(true));
  await receive('Before the sign-out');
  await after(signOut);
  await receive('At the sign-in page');
  await signIn('pieter');
  await receive('For whom?');
  await readsOneAfterAnother();
  await after(() => setIsRegisteredForPush(true));
  await receive('His own');
  await readsOneAfterAnother('His own');

  await after(signOut);
  await signIn('thandi');
  await readsOneAfterAnother('Before the sign-out', 'At the sign-in page');
  await after(() => setIsRegisteredForPush(true));
  await after(signOut);
  await signIn('thandi');
  await receive('Before she is registered again');
  await readsOneAfterAnother('Before she is registered again');
});
