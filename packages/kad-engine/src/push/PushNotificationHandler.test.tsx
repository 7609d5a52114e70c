import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from '../dialogs/Modal';
import { createTestStore, inStore } from '../testing';
import { PushNotificationHandler } from './PushNotificationHandler';

jest.mock('../navigation/useCurrentRouteName', () => ({ useCurrentRouteName: () => 'kad-module-rushko-Home' }));

test('a push message waits until no sheet is open, and leaves when it is closed', async () => {
  const removeFirst = jest.fn();
  const queue = [{ title: 'Order', message: 'On its way', isBackground: false }];
  const store = createTestStore();
  render(
    <>
      <PushNotificationHandler queue={queue} removeFirst={removeFirst} />
      <Modal />
    </>,
    { wrapper: inStore(store) },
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
