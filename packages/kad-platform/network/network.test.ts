import * as Network from 'expo-network';
import { getNetworkStatus, subscribeToNetwork } from '.';

jest.mock('expo-network', () => ({
  NetworkStateType: { UNKNOWN: 'UNKNOWN' },
  addNetworkStateListener: jest.fn(() => ({ remove: () => {} })),
  getNetworkStateAsync: () => new Promise(() => {}),
  getIpAddressAsync: async () => '10.0.0.2',
}));

test('only a change is told, once', async () => {
  const listener = jest.fn();
  subscribeToNetwork(listener);
  const report = jest.mocked(Network.addNetworkStateListener).mock.calls[0]?.[0];
  const wifi = { type: 'WIFI' as Network.NetworkStateType, isConnected: true, isInternetReachable: true };
  // An Android phone repeats itself whenever the signal gets stronger or weaker.
  for (const state of [wifi, wifi, { ...wifi, isConnected: false }]) await report?.(state);
  expect(listener).toHaveBeenCalledTimes(2);
  expect(getNetworkStatus()).toMatchObject({ type: 'wifi', isConnected: false, ipAddress: '10.0.0.2' });
});
