import { renderHook } from '@testing-library/react-native';
import { getNetworkStatus } from 'kad-platform/network';
import { useIsConnected } from './useIsConnected';

jest.mock('kad-platform/network', () => ({ getNetworkStatus: jest.fn(), subscribeToNetwork: () => () => {} }));

test.each([
  [null, null, true],
  [null, false, true],
  [false, null, true],
  [true, false, true],
  [false, false, false],
])('connected %s and reachable %s: %s', (isConnected, isInternetReachable, expected) => {
  const status = { isConnected, isInternetReachable, type: '', ipAddress: '' };
  jest.mocked(getNetworkStatus).mockReturnValue(status);
  expect(renderHook(useIsConnected).result.current).toBe(expected);
});
