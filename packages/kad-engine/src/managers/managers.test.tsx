import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StoreProvider } from 'easy-peasy';
import { Text } from 'react-native';
import { loadAppConfig } from '../calls/appKeys';
import { createTestStore } from '../calls/testing';
import { getCurrentDate } from '../dates';
import { useCurrentRouteName } from '../navigation/useCurrentRouteName';
import { Modal } from './Modal';
import { ModalManager } from './ModalManager';
import { PushNotificationHandler } from './PushNotificationHandler';
import { ToastyNotificationManager } from './ToastyNotificationManager';
import { WaitForAppKeys } from './WaitForAppKeys';

jest.mock('../calls/appKeys', () => ({ ...jest.requireActual('../calls/appKeys'), loadAppConfig: jest.fn() }));
jest.mock('../connectivity/useIsConnected', () => ({ useIsConnected: () => true }));
jest.mock('../navigation/useCurrentRouteName', () => ({ useCurrentRouteName: jest.fn() }));
const loads = jest.mocked(loadAppConfig);

async function open(view: React.ReactElement) {
  const store = createTestStore();
  store.getActions().appKeys.clearAppKeys();
  render(<StoreProvider store={store}>{view}</StoreProvider>);
  await act(async () => {});
  return store;
}

// A dialog waits until the one before it has closed.
const press = async (text: string) => {
  const button = await screen.findByText(text);
  await act(async () => fireEvent.press(button));
};

test('without application keys the customer can only try again, and the app opens when they come', async () => {
  loads.mockResolvedValueOnce(false).mockRejectedValueOnce(new Error('No network'));
  const store = await open(
    <WaitForAppKeys>
      <Text>The shop</Text>
    </WaitForAppKeys>,
  );
  await press('Retry');
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen();
  expect(store.getState().ui.loader.isVisible).toBe(false);

  loads.mockImplementationOnce(async () => {
    store.getActions().appKeys.setAppKeys({ TEST_KEY: 'a' });
    return true;
  });
  await press('Retry');
  expect(screen.getByText('The shop')).toBeOnTheScreen();
  expect(store.getState().ui).toMatchObject({ loader: { isVisible: false }, modal: { config: { isVisible: false } } });
});

test('pop-ups follow one another on Home, each once a day and as often as the back end wants', async () => {
  jest.mocked(useCurrentRouteName).mockReturnValue('kad-module-rushko-Home');
  const Offer = ({ header, closeModal }: { header: string; closeModal: () => void }) => (
    <Text onPress={closeModal}>{`Offer: ${header}`}</Text>
  );
  const store = await open(
    <>
      <ModalManager customPopups={[{ popupID: 'offer', component: Offer }]} />
      <Modal />
    </>,
  );
  await act(async () =>
    store.getActions().universalPopUps.managePopUp([
      { id: '1', name: 'one', active: true, counter: 2, templateID: 'offer', header: 'Milk' },
      { id: '2', name: 'two', active: true, header: 'Bread', closeButton: 'No thanks' },
    ]),
  );
  await press('Offer: Milk');
  await press('No thanks');
  const presentedDate = getCurrentDate();
  expect(store.getState().universalPopUps.popups).toMatchObject([
    { id: '1', active: true, counter: 1, presentedDate },
    { id: '2', active: false, presentedDate },
  ]);
  expect(store.getState().ui.modal.config.isVisible).toBe(false);
});

test('a push message waits until no sheet is open, and leaves when it is closed', async () => {
  jest.mocked(useCurrentRouteName).mockReturnValue('kad-module-rushko-Home');
  const removeFirst = jest.fn();
  const queue = [{ title: 'Order', message: 'On its way', isBackground: false }];
  const store = await open(
    <>
      <PushNotificationHandler queue={queue} removeFirst={removeFirst} />
      <Modal />
    </>,
  );
  await act(async () => store.getActions().ui.modal.hideModal());
  await act(async () => store.getActions().ui.blockingModal.registerBlockingModal());
  await act(async () => store.getActions().ui.modal.hideModal());
  expect(screen.queryByText('On its way')).toBeNull();

  await act(async () => store.getActions().ui.blockingModal.unregisterBlockingModal());
  expect(await screen.findByText('On its way')).toBeOnTheScreen();
  await act(async () => fireEvent.press(screen.getByTestId('modal-close-action')));
  expect(removeFirst).toHaveBeenCalledTimes(1);
});

test('a toast goes after its time, a persisted one when it is closed', async () => {
  jest.useFakeTimers();
  const store = await open(<ToastyNotificationManager />);
  await act(async () =>
    store
      .getActions()
      .ui.toastyNotification.showToasties([
        { message: 'Added' },
        { id: 'net', message: 'No Network', isPersisted: true, hasDismissButton: true },
      ]),
  );
  await act(async () => jest.advanceTimersByTime(2000));
  expect(screen.queryByText('Added')).toBeNull();
  await act(async () => fireEvent.press(screen.getByTestId('toasty-dismiss-button-net')));
  expect(screen.queryByText('No Network')).toBeNull();
  jest.useRealTimers();
});
