import * as SecureStore from 'expo-secure-store';
import type { SecureTextStorage } from './types';

const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

/** The keychain can't list its entries, so this one names them. No key is written like it: they hold no bare "_". */
const INDEX = '__keys';

/** The keychain takes letters, digits, points and hyphens; any other character is written as its number. */
const nameOf = (key: string) =>
  `key.${key.replace(/[^A-Za-z0-9.-]/g, (character) => `_${character.charCodeAt(0).toString(16)}_`)}`;

const readKeys = async () => new Set<string>(JSON.parse((await SecureStore.getItemAsync(INDEX, options)) ?? '[]'));

let lastChange = Promise.resolve();

/** One after another: two entries written together would each forget the other's key. */
function changeKeys(change: (keys: Set<string>) => boolean) {
  const done = lastChange.then(async () => {
    const keys = await readKeys();
    if (change(keys)) await SecureStore.setItemAsync(INDEX, JSON.stringify([...keys]), options);
  });
  lastChange = done.catch(() => {});
  return done;
}

export const secureStorage: SecureTextStorage = {
  get: (key) => SecureStore.getItemAsync(nameOf(key), options),
  // Named before it is written: a value that stands must never be missing from the list.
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
