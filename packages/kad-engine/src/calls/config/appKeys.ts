import type { AppKeys } from '../../constants';
import { getStore } from '../../store/holder';

export function getAppKey(name: AppKeys): string | undefined {
  return getStore()?.getState().appKeys.getKey(name);
}

/** The key of the identity gateway. One that is not Base64 counts as missing. */
export function getAuthApiKey(): string | undefined {
  const encoded = getAppKey('TEST_KEY');
  try {
    return encoded && atob(encoded);
  } catch {
    return undefined;
  }
}
