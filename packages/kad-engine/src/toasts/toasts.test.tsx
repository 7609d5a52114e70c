import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createTestStore, inStore } from '../testing';
import { ToastyNotificationManager } from './ToastyNotificationManager';

test('a toast goes after its time, a persisted one when it is closed', async () => {
  jest.useFakeTimers();
  const store = createTestStore();
  render(<ToastyNotificationManager />, { wrapper: inStore(store) });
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
