import { act, renderHook } from '@testing-library/react-native';
import { subscribeToAppStatus } from 'kad-platform/app-state';
import { checkLocationPermission, requestLocationPermission } from 'kad-platform/location';
import { useLocationPermission } from './useLocationPermission';

jest.mock('kad-platform/app-state', () => ({ subscribeToAppStatus: jest.fn(() => () => {}) }));
jest.mock('kad-platform/location', () => ({
  checkLocationPermission: jest.fn(async () => 'denied'),
  requestLocationPermission: jest.fn(async () => 'denied'),
}));

test('a customer who refuses is not asked again on the way back, yet what the settings say counts', async () => {
  const { result } = renderHook(useLocationPermission);
  const comeBack = () => act(async () => jest.mocked(subscribeToAppStatus).mock.calls[0]?.[0]('active'));
  await comeBack();
  expect(requestLocationPermission).toHaveBeenCalledTimes(1);
  expect(result.current.hasPermission).toBe(false);
  jest.mocked(checkLocationPermission).mockResolvedValue('granted');
  await comeBack();
  expect(result.current.hasPermission).toBe(true);
});
