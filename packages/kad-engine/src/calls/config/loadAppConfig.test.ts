import { seal } from 'kad-platform/key-exchange/seal';
import { getStore } from '../../store/holder';
import { createTestStore, playServices, type ReceivedCall } from '../../testing';
import { makeApiCall } from '../makeApiCall';
import { AppConfigApi } from './AppConfigApi';
import { getAppKey, getAuthApiKey } from './appKeys';
import { loadAppConfig } from './loadAppConfig';

jest.mock('kad-platform/secure-storage', () => ({ secureStorage: { get: async () => null, set: async () => {} } }));
jest.mock('kad-platform/storage', () => ({ storage: { get: async () => null, set: async () => {} } }));
jest.mock('kad-platform/device', () => ({ device: {}, getDeviceId: async () => 'phone-1' }));
jest.mock('kad-platform/key-exchange', () => {
  const { keyPairFrom } = jest.requireActual('kad-platform/key-exchange/seal');
  return { createKeyPair: async () => keyPairFrom(crypto.getRandomValues(new Uint8Array(32))) };
});

const flags = { featureFlags: [{ Key: 'enableBff', Value: true }] };

function sealedFor({ data }: ReceivedCall) {
  const { publicKey } = data as { publicKey: string };
  return {
    data: { ...flags, applicationKeys: seal(publicKey, { TEST_KEY: btoa('fresh'), PROFILE_TOKEN: 'profile' }) },
  };
}

beforeEach(() => {
  createTestStore().getActions().appKeys.clearAppKeys();
});

test('calls wait for the application keys, which are loaded once', async () => {
  const services = playServices({ '/config/': sealedFor, '/x': () => ({}) });
  await Promise.all([1, 2, 3].map(() => makeApiCall({ url: 'https://service/x', moduleId: 'test' })));
  expect(services.callsTo('/config/')).toHaveLength(1);
  expect([getAuthApiKey(), getAppKey('PROFILE_TOKEN')]).toEqual(['fresh', 'profile']);
});

describe('when the configuration never comes', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test.each([
    ['without any keys', undefined, false],
    ['with keys of an earlier day', { TEST_KEY: 'old' }, true],
  ])('%s the load ends after four tries', async (_name, storedKeys, expected) => {
    if (storedKeys) getStore()?.getActions().appKeys.setAppKeys(storedKeys);
    const services = playServices({ '/config/': () => ({ data: flags }) });
    const load = loadAppConfig();
    await jest.advanceTimersByTimeAsync(6000);
    expect(await load).toBe(expected);
    expect(services.callsTo('/config/')).toHaveLength(4);
    expect(getStore()?.getState().appConfig.data).toEqual(flags);
  });

  test.each([
    ['the keys', loadAppConfig],
    ['a flag', AppConfigApi.isBFFEnabled],
  ])('nobody who needs %s waits for a second time-out', async (_what, load) => {
    const services = playServices({ '/config/': () => 'late' });
    const loading = load();
    await jest.advanceTimersByTimeAsync(6000);
    expect(await loading).toBe(false);
    expect(services.callsTo('/config/')).toHaveLength(1);
  });
});

test('the last known flag decides when the server has none', async () => {
  const services = playServices({ '/config/': () => ({ data: { featureFlags: [] } }) });
  getStore()?.getActions().appConfig.setAppConfigData(flags);
  expect(await AppConfigApi.isBFFEnabled()).toBe(true);
  expect(services.callsTo('/config/')).toHaveLength(3);
});

test('an identity key that is not Base64 counts as missing', () => {
  getStore()?.getActions().appKeys.setAppKeys({ TEST_KEY: '%%%' });
  expect(getAuthApiKey()).toBeUndefined();
});
