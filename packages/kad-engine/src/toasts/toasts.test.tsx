import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createTestStore, inStore } from '../testing';
import { ToastTimers } from './ToastTimers';
import { ToastyNotificationManager } from './ToastyNotificationManager';

const toastsIn = (place: string) => (
  <>
    <ToastTimers />
    <ToastyNotificationManager key={place} />
  </>
);

test('a toast goes after its time, also when a sheet opens meanwhile, a persisted one when it is closed', async () => {
  jest.useFakeTimers();
  const store = createTestStore();
  const { rerender } = render(toastsIn('page'), { wrapper: inStore(store) });
  await act(async () =>
    store
      .getActions()
      .ui.toastyNotification.showToasties([
        { message: 'Added' },
        { id: 'net', message: 'No Network', isPersisted: true, hasDismissButton: true },
      ]),
  );
  await act(async () => jest.advanceTimersByTime(1500));
  rerender(toastsIn('sheet'));
  expect(screen.getByText('Added')).toBeTruthy();
  await act(async () => jest.advanceTimersByTime(500));
  expect(screen.queryByText('Added')).toBeNull();
  await act(async () => fireEvent.press(screen.getByTestId('toasty-dismiss-button-net')));
  expect(screen.queryByText('No Network')).toBeNull();
  jest.useRealTimers();
});
