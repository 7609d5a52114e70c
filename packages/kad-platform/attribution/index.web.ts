import { record } from '../recorder';
import { resolveLink } from './linkData';
import type { AttributionService, ResolvedLink } from './types';

const listeners = new Set<(link: ResolvedLink) => void>();

// Opening the app as /?link=<address> is a phone opened by that link. Read at once: navigation rewrites the address.
let openedBy = new URLSearchParams(location.search).get('link');

export const attributionService: AttributionService = {
  onLink: (listener) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  setCustomDomain: async (domain) => record('attribution', 'custom domain', { domain }),
  requestTrackingPermission: async () => {},
  start: async ({ appId }) => {
    record('attribution', 'start', { appId });
    if (!openedBy) return;
    const link = resolveLink(openedBy);
    openedBy = null;
    for (const listener of listeners) listener(link);
  },
};
