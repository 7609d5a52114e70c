import { addBreadcrumb, captureException, registerNavigationContainer } from 'kad-platform/crash-reporting';
import { recordedCalls } from 'kad-platform/recorder';
import { AuthAPI } from '../customer/AuthAPI';
import { createTestStore, playServices, signInAs } from '../testing';
import { initialiseSentry } from './crashReporting';
import { logger } from './logger';

jest.mock('kad-platform/secure-storage', () => ({ secureStorage: { get: async () => null, set: async () => {} } }));
jest.mock('kad-platform/storage', () => ({ storage: { get: async () => null, set: async () => {} } }));
jest.mock('kad-platform/device', () => ({ device: {}, getDeviceId: async () => 'phone-1' }));
jest.mock('kad-platform/key-exchange', () => ({}));
jest.mock('kad-platform/settings', () => ({
  settings: { ...jest.requireActual('kad-platform/settings').settings, environment: 'dev' },
}));

const reported = (name: string) =>
  recordedCalls('crash-reporting').flatMap((call) => (call.name === name ? [call.data] : []));

beforeAll(() => {
  const { auth } = createTestStore().getActions();
  signInAs('thandi');
  auth.updateUserProfile({ lastUsedAddress: { street: 'Kloof Street' } });
  initialiseSentry();
});

test.each([
  ['log', (data: Record<string, unknown>) => logger.error('Payment failed', data)],
  ['breadcrumb', (data: Record<string, unknown>) => addBreadcrumb('Payment failed', 'payments', data)],
  ['event', (data: Record<string, unknown>) => captureException({ message: 'Payment failed', data })],
])('a %s is scrubbed before it leaves', (name, report) => {
  report({ card: { cvv: 'private' }, url: '/tokens?refreshToken=private' });
  const text = JSON.stringify(reported(name).at(-1));
  expect(text).toContain('Payment failed');
  expect(text).not.toContain('private');
});

test('a failed call is reported without tokens, keys or the rest of the state', async () => {
  playServices({ '/': () => ({ status: 500 }) });
  await AuthAPI.getUserProfileV2('thandi', 'token of thandi', 'test');
  expect(reported('event').at(-1)).toMatchObject({
    exception: { message: 'Auth API failed: GET 500' },
    state: { auth: { isAuthenticated: true }, appInfo: { version: '3.1.0' } },
  });
  const text = JSON.stringify(recordedCalls('crash-reporting'));
  expect(text).toContain('/customer-profile/v2/');
  expect(text).not.toMatch(/of.{1,3}thandi|thandi@|Kloof|loyalty key|profile key/);
});

test('a navigator that has gone is not asked for its route', () => {
  const getCurrentRoute = jest.fn(() => ({ name: 'Home' }));
  registerNavigationContainer({ isReady: () => true, getCurrentRoute });
  captureException(new Error('First'));
  expect(reported('event').at(-1)).toMatchObject({ screen: 'Home' });

  registerNavigationContainer({ isReady: () => false, getCurrentRoute });
  captureException(new Error('Second'));
  expect(getCurrentRoute).toHaveBeenCalledTimes(1);
});
