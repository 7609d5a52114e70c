import { addBreadcrumb, captureException } from 'kad-platform/crash-reporting';
import { secureStorage } from 'kad-platform/secure-storage';
import { storage } from 'kad-platform/storage';

/** Keeps any value as JSON. */
export interface ValueStorage {
  get<Value = unknown>(key: string): Promise<Value | null>;
  set(key: string, value: unknown): Promise<void>;
  remove(key: string): Promise<void>;
  clear(): Promise<void>;
}

/** Its failures reach the caller. */
export const Storage: ValueStorage = {
  async get(key) {
    const text = await storage.get(key);
    return text ? JSON.parse(text) : null;
  },
  set: (key, value) => storage.set(key, JSON.stringify(value)),
  remove: (key) => storage.remove(key),
  clear: () => storage.clear(),
};

/** For personal data and secrets. It reports its failures and never fails to its caller. */
export const SecureStorage: ValueStorage = {
  async get(key) {
    try {
      const text = await secureStorage.get(key);
      return text ? JSON.parse(text) : null;
    } catch (error) {
      captureException(error);
      return null;
    }
  },
  async set(key, value) {
    const text = JSON.stringify(value);
    try {
      await secureStorage.set(key, text);
    } catch (error) {
      addBreadcrumb('Failed to persist', 'set', { key, l: text.length });
      captureException(error);
    }
  },
  async remove(key) {
    await secureStorage.remove(key).catch(captureException);
  },
  async clear() {
    try {
      for (const key of await secureStorage.list()) await secureStorage.remove(key);
    } catch (error) {
      captureException(error);
    }
  },
};
