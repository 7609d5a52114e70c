/*
 * Brings links to the listeners in two ways: one that arrives while the app runs comes through the
 * url event, and the one that opened the app is fetched by `start`.
 */
import { Linking } from 'react-native';
import { record } from '../recorder';
import { resolveLink } from './linkData';
import type { AttributionService, ResolvedLink } from './types';

const listeners = new Set<(link: ResolvedLink) => void>();
let openedByLinkHandled = false;

/** No service is connected yet: links that open the app are handed over as they are. */
export const attributionService: AttributionService = {
  onLink: (listener) => {
    listeners.add(listener);
    const subscription = Linking.addEventListener('url', ({ url }) => listener(resolveLink(url)));
    return () => {
      listeners.delete(listener);
      subscription.remove();
    };
  },
  setCustomDomain: async (domain) => record('attribution', 'custom domain', { domain }),
  requestTrackingPermission: async () => {},
  start: async ({ appId }) => {
    record('attribution', 'start', { appId });
    if (openedByLinkHandled) return;
    // Set before the wait, so that a second `start` in the meantime does not deliver the same link
    // twice.
    openedByLinkHandled = true;
    const url = await Linking.getInitialURL();
    if (!url) return;
    for (const listener of listeners) listener(resolveLink(url));
  },
};
