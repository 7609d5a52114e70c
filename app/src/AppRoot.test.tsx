import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { engineCore } from 'kad-engine/root';
import { playServices } from 'kad-engine/testing';
import { AppRoot } from './AppRoot';

jest.mock('kad-platform/secure-storage', () => ({
  secureStorage: {
    get: async (key: string) => (key === 'store.appKeys' ? '{"keys":{"TEST_KEY":"a"}}' : null),
    set: async () => {},
  },
}));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('kad-platform/fonts', () => ({ useAppFonts: () => true }));
jest.mock('kad-platform/network', () => ({
  getNetworkStatus: () => mockNetwork,
  subscribeToNetwork: () => () => {},
}));
jest.mock('kad-platform/push', () => ({
  push: {
    requestPermission: async () => 'denied',
    onTokenRefresh: () => {
      throw new Error('No push service');
    },
  },
}));
const mockNetwork = { isConnected: false, isInternetReachable: false, type: 'none', ipAddress: '' };

test('an app that could not start says so, and opens when trying again works', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const startEngine = jest
    .fn()
    .mockResolvedValueOnce(undefined)
    .mockImplementation(async () => {
      await engineCore.initEngine({ modules: [] }, {});
    });
  render(<AppRoot startEngine={startEngine} />);

  const tryAgain = async () => act(async () => fireEvent.press(await screen.findByText('Try again')));
  await tryAgain();
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen();
  await tryAgain();
  expect(await screen.findByText('It looks like you’re offline.')).toBeOnTheScreen();
});

test('a fault in a manager leaves the app open', async () => {
  const logError = jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.useFakeTimers();
  playServices({});
  Object.assign(mockNetwork, { isConnected: true, isInternetReachable: true });
  await engineCore.initEngine({ modules: [] }, {});
  render(<AppRoot startEngine={async () => {}} />);
  await act(() => jest.advanceTimersByTimeAsync(1000));

  expect(logError.mock.calls.join()).toContain('No push service');
  expect(screen.queryByText('The app could not start.')).toBeNull();
});
