import { useEffect, useState } from 'react';
import { getAuthHeadersFor } from '../calls/authHeaders';

export interface RemoteSource {
  uri: string;
  headers?: Record<string, string>;
}

/**
 * The source with its headers and the customer's live token, or without any header when its origin is not a configured
 * one. Undefined until the token is there. A later token changes nothing, so an open page is not loaded again.
 */
export function useAuthenticatedSource(source: RemoteSource | undefined): RemoteSource | undefined {
  // Callers write the source in place, so it is compared by content.
  const wanted = source && JSON.stringify(source);
  const [ready, setReady] = useState<{ wanted: string; source: RemoteSource }>();

  useEffect(() => {
    if (!wanted) return undefined;
    let isCurrent = true;
    const { uri, headers: ownHeaders }: RemoteSource = JSON.parse(wanted);
    getAuthHeadersFor(uri, ownHeaders).then((headers) => {
      if (isCurrent) setReady({ wanted, source: Object.keys(headers).length ? { uri, headers } : { uri } });
    });
    return () => {
      isCurrent = false;
    };
  }, [wanted]);

  return ready?.wanted === wanted ? ready?.source : undefined;
}
