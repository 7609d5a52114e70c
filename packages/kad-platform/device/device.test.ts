import { device, hasGoogleServices } from '.';

const mockGetIcon = jest.fn();
jest.mock('react-native', () => ({ Platform: { OS: 'android', Version: 34 } }));
jest.mock('expo-application', () => ({}));
jest.mock('expo-device', () => ({ osName: 'maker/a15/a15:14/UP1A.231005.007:user/release-keys', osVersion: '14' }));
jest.mock('expo-intent-launcher', () => ({ getApplicationIconAsync: mockGetIcon }));

test('an Android phone names its system and version, not its build and API level', () => {
  expect(`${device.systemName} ${device.osVersion}`).toBe('Android 14');
});

test.each([
  ['installed', async () => 'icon', true],
  ['not installed', () => Promise.reject({ code: 'ERR_PACKAGE_NOT_FOUND' }), false],
  ['unknown', () => Promise.reject(new Error('No native module')), true],
])('Google Play services %s', async (_state, answer, isAssumed) => {
  mockGetIcon.mockImplementation(answer);
  await expect(hasGoogleServices()).resolves.toBe(isAssumed);
});
