import * as Network from 'expo-network';
import { getNetworkStatus, subscribeToNetwork } from '.';

jest.mock('expo-network', () => ({
  NetworkStateType: { UNKNOWN: 'UNKNOWN' },
  addNetworkStateListener: jest.fn(() => ({ remove: () => {} })),
  getNetworkStateAsync: () => new Promise(() => {}),
  getIpAddressAsync: jest.fn(async () => '10.0.0.2'),
}));

const wifi = { type: 'WIFI' as Network.NetworkStateType, isConnected: true, isInternetReachable: true };
const listener = jest.fn();
subscribeToNetwork(listener);
const report = jest.mocked(Network.addNetworkStateListener).mock.calls[0]?.[0];

test('only a change is told, once', async () => {
  // An Android phone repeats itself whenever the signal gets stronger or weaker.
  for (const state of [wifi, wifi, { ...wifi, isConnected: false }]) await report?.(state);
  expect(listener).toHaveBeenCalledTimes(2);
  expect(getNetworkStatus()).toMatchObject({ type: 'wifi', isConnected: false, ipAddress: '10.0.0.2' });
});

test('a phone that is online again stays so, also when its address was quicker than the one before', async () => {
  jest.mocked(Network.getIpAddressAsync).mockImplementationOnce(async () => {
    await new Promise(setImmediate);
    return '';
  });
  await Promise.all([{ ...wifi, isConnected: false }, wifi].map((state) => report?.(state)));
  expect(getNetworkStatus().isConnected).toBe(true);
});
