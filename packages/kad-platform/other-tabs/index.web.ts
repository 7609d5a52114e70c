import { SECURE_PREFIX } from '../storage/browserStorage.web';

/** Tells what another tab of this browser has just written to secure storage. */
export function watchOtherTabs(onSecureChange: (key: string, text: string | null) => void) {
  window.addEventListener('storage', ({ key, newValue }) => {
    if (key?.startsWith(SECURE_PREFIX)) onSecureChange(key.slice(SECURE_PREFIX.length), newValue);
  });
}

export const reloadTab = () => window.location.reload();
