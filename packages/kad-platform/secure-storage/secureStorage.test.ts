import * as SecureStore from 'expo-secure-store';
import { secureStorage } from '.';

const mockKeychain = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  AFTER_FIRST_UNLOCK: 0,
  getItemAsync: async (name: string) => mockKeychain.get(name) ?? null,
  setItemAsync: jest.fn(async (name: string, text: string) => void mockKeychain.set(name, text)),
  deleteItemAsync: async (name: string) => void mockKeychain.delete(name),
}));

const mockPlainKeys = new Set<string>();
jest.mock('@react-native-async-storage/async-storage', () => ({
  getAllKeys: async () => [...mockPlainKeys],
  setItem: async (key: string) => void mockPlainKeys.add(key),
}));

function launch(): typeof secureStorage {
  jest.resetModules();
  return require('.').secureStorage;
}

test('keys of any characters stand apart, and the list names those that hold a value', async () => {
  const keys = ['[EasyPeasy][tokens]@data', 'a_b', 'a-b', 'a b', '__keys'];
  await Promise.all(keys.map((key) => secureStorage.set(key, `value of ${key}`)));
  await expect(secureStorage.list()).resolves.toEqual(keys);
  await expect(Promise.all(keys.map(secureStorage.get))).resolves.toEqual(keys.map((key) => `value of ${key}`));
  for (const [name] of jest.mocked(SecureStore.setItemAsync).mock.calls) expect(name).toMatch(/^[\w.-]+$/);

  await Promise.all(['a_b', 'a b'].map(secureStorage.remove));
  await expect(secureStorage.list()).resolves.toEqual(['[EasyPeasy][tokens]@data', 'a-b', '__keys']);
  await expect(secureStorage.get('a b')).resolves.toBeNull();
});

test('the keychain outlives a restart, but not a reinstall', async () => {
  await launch().set('tokens', 'of the former customer');
  await expect(launch().get('tokens')).resolves.toBe('of the former customer');

  mockPlainKeys.clear();
  const reinstalled = launch();
  mockPlainKeys.add('written while the app starts');
  await expect(reinstalled.get('tokens')).resolves.toBeNull();
});
