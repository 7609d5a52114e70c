import * as Network from 'expo-network';
import { getNetworkStatus, subscribeToNetwork, untilConnected } from '.';

let mockAppStatus = 'active';
let mockTellAppStatus: (status: string) => void;
jest.mock('../app-state', () => ({
  getAppStatus: () => mockAppStatus,
  subscribeToAppStatus: (listener: (status: string) => void) => {
    mockTellAppStatus = listener;
    return () => {};
  },
}));
jest.mock('expo-network', () => ({
  NetworkStateType: { UNKNOWN: 'UNKNOWN' },
  addNetworkStateListener: jest.fn(() => ({ remove: () => {} })),
  getNetworkStateAsync: jest.fn(() => new Promise(() => {})),
  getIpAddressAsync: jest.fn(async () => '10.0.0.2'),
}));
jest.useFakeTimers();

const wifi = { type: 'WIFI' as Network.NetworkStateType, isConnected: true, isInternetReachable: true };
const cellular = { ...wifi, type: 'CELLULAR' as Network.NetworkStateType };
const none = { type: 'NONE' as Network.NetworkStateType, isConnected: false, isInternetReachable: false };

const listener = jest.fn();
subscribeToNetwork(listener);
const report = jest.mocked(Network.addNetworkStateListener).mock.calls[0]?.[0];

/** What the phone answers when it is asked. */
const phoneHas = (state: Network.NetworkState) => jest.mocked(Network.getNetworkStateAsync).mockResolvedValue(state);

function setAppStatus(status: string) {
  mockAppStatus = status;
  mockTellAppStatus(status);
}

async function isOnlineAfter(ms: number) {
  await jest.advanceTimersByTimeAsync(ms);
  return getNetworkStatus().isConnected;
}

beforeEach(async () => {
  phoneHas(wifi);
  report?.(wifi);
  await isOnlineAfter(0);
  listener.mockClear();
});

test('only a change is told, once', async () => {
  // An Android phone repeats itself whenever the signal gets stronger or weaker.
  for (const state of [wifi, cellular, cellular]) {
    report?.(state);
    await isOnlineAfter(0);
  }
  expect(listener).toHaveBeenCalledTimes(1);
  expect(getNetworkStatus()).toMatchObject({ type: 'cellular', isConnected: true, ipAddress: '10.0.0.2' });
});

test('a phone is offline when it has no network three seconds later either, and online as soon as it has one', async () => {
  phoneHas(none);
  report?.(none);
  expect(await isOnlineAfter(2900)).toBe(true);
  expect(await isOnlineAfter(200)).toBe(false);
  report?.(wifi);
  expect(await isOnlineAfter(0)).toBe(true);
});

test('a phone that never says that it is connected again is asked', async () => {
  report?.(none);
  expect(await isOnlineAfter(10_000)).toBe(true);
  expect(listener).not.toHaveBeenCalled();
});

test('the app stays online when Android cuts it off in the background, and for a moment after that', async () => {
  setAppStatus('background');
  phoneHas(none);
  report?.(none);
  expect(await isOnlineAfter(10_000)).toBe(true);
  setAppStatus('active');
  expect(await isOnlineAfter(1000)).toBe(true);
  phoneHas(wifi);
  expect(await isOnlineAfter(10_000)).toBe(true);
});

test('a phone that is on wifi again stays so, also when its address was quicker than the one before', async () => {
  jest.mocked(Network.getIpAddressAsync).mockImplementationOnce(() => new Promise((tell) => setTimeout(tell, 10, '')));
  report?.(cellular);
  report?.(wifi);
  await isOnlineAfter(20);
  expect(getNetworkStatus().type).toBe('wifi');
});

test('whoever waits for the network waits from the moment it is lost', async () => {
  phoneHas(none);
  const goOn = jest.fn();
  untilConnected().then(goOn);
  expect(await isOnlineAfter(2500)).toBe(true);
  expect(goOn).not.toHaveBeenCalled();
  phoneHas(wifi);
  await isOnlineAfter(1000);
  expect(goOn).toHaveBeenCalled();
});
