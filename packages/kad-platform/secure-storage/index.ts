import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import type { SecureTextStorage } from './types';

const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

/** The keychain can't list its entries, so this entry holds their keys. */
const INDEX = '__keys';

/** The keychain takes letters, digits, points and hyphens; any other character is written as its number. */
const nameOf = (key: string) =>
  `key.${key.replace(/[^A-Za-z0-9.-]/g, (character) => `_${character.charCodeAt(0).toString(16)}_`)}`;

const readKeys = async () => new Set<string>(JSON.parse((await SecureStore.getItemAsync(INDEX, options)) ?? '[]'));

let lastChange = Promise.resolve();

/** Changes of the index run one after another, or two writes would each drop the other's key. */
function changeKeys(change: (keys: Set<string>) => boolean) {
  const done = lastChange.then(async () => {
    const keys = await readKeys();
    if (change(keys)) await SecureStore.setItemAsync(INDEX, JSON.stringify([...keys]), options);
  });
  lastChange = done.catch(() => {});
  return done;
}

const keychain: SecureTextStorage = {
  get: (key) => SecureStore.getItemAsync(nameOf(key), options),
  // The index comes first: a value that it does not name would survive the sign-out.
  set: async (key, text) => {
    await changeKeys((keys) => !keys.has(key) && Boolean(keys.add(key)));
    await SecureStore.setItemAsync(nameOf(key), text, options);
  },
  remove: async (key) => {
    await SecureStore.deleteItemAsync(nameOf(key), options);
    await changeKeys((keys) => keys.delete(key));
  },
  list: async () => {
    await lastChange;
    return [...(await readKeys())];
  },
};

/** An iPhone keeps the keychain when the app is deleted, so a reinstall would open the former customer's account. */
async function clearAfterReinstall() {
  if ((await AsyncStorage.getAllKeys()).length > 0) return;
  for (const key of await keychain.list()) await keychain.remove(key);
  await AsyncStorage.setItem('installed', 'true');
}

// Begun at launch, before anything can write to plain storage. A storage that fails does so again for its callers.
const ready = clearAfterReinstall().catch(() => {});

export const secureStorage: SecureTextStorage = {
  get: (key) => ready.then(() => keychain.get(key)),
  set: (key, text) => ready.then(() => keychain.set(key, text)),
  remove: (key) => ready.then(() => keychain.remove(key)),
  list: () => ready.then(keychain.list),
};
