import { act, render } from '@testing-library/react-native';
import { getNetworkStatus, subscribeToNetwork } from 'kad-platform/network';
import { createTestStore, inStore } from '../testing';
import { DeviceStatusManager } from './DeviceStatusManager';

jest.mock('kad-platform/network', () => ({ getNetworkStatus: jest.fn(), subscribeToNetwork: jest.fn(() => () => {}) }));

test('the toast about a lost network goes when it is back, and no other toast does', () => {
  const report = (isConnected: boolean, type: string) => {
    jest.mocked(getNetworkStatus).mockReturnValue({ isConnected, isInternetReachable: null, type, ipAddress: '' });
    act(() => jest.mocked(subscribeToNetwork).mock.lastCall?.[0]());
  };
  const store = createTestStore();
  const toasts = () => store.getState().ui.toastyNotification.configs.map(({ message }) => message);
  report(true, 'wifi');
  render(<DeviceStatusManager />, { wrapper: inStore(store) });

  act(() => store.getActions().ui.toastyNotification.showToasty({ message: 'Added to your list' }));
  report(true, 'cellular');
  expect(toasts()).toEqual(['Added to your list']);
  report(false, 'none');
  expect(toasts()).toEqual(['No Network Connection']);
  report(true, 'wifi');
  expect(toasts()).toEqual([]);
});
