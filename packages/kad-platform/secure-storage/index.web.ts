import { settings } from '../settings';
import { browserStorage, SECURE_PREFIX } from '../storage/browserStorage.web';
import type { SecureTextStorage } from './types';

// A browser has no keychain: tokens are readable in local storage. That is fine for a trial on this machine only.
for (const address of Object.values(settings.services)) {
  const { hostname, origin } = new URL(address, location.href);
  if (!['localhost', '127.0.0.1', '[::1]'].includes(hostname) && origin !== location.origin) {
    throw new Error(`The browser build works with services on this machine only, not with ${origin}.`);
  }
}

export const secureStorage: SecureTextStorage = browserStorage(SECURE_PREFIX);
