import { QueryClient } from '@tanstack/react-query';
import { captureException, getErrorMessage } from 'kad-platform/crash-reporting';
import { useEffect, useRef } from 'react';
import { handleApiError, isRequestCanceled } from '../calls/results';
import type { APIResponse, ApiFailed, ApiSuccess } from '../calls/types';
import { whenSigningOut } from '../customer/signOut';
import { useStoreState } from '../store/hooks';

/** A name for the load, then every value that it depends on. A change aborts the running load and starts a new one. */
export type LoadKey = readonly [name: string, ...values: unknown[]];

export interface LoadOptions {
  /** While false, nothing is loaded. */
  enabled?: boolean;
  /** Keeps the former key's data on screen while the next loads. */
  keepPrevious?: boolean;
  /**
   * Called once for each failed load; never for a canceled one, or after the component has unmounted. `retry` repeats
   * the load.
   */
  onFailure?: (failure: ApiFailed, retry: () => void) => void;
}

// The hooks pass this client themselves. A provider at the root would put the library into the first screen's script.
export const queryClient = new QueryClient({
  defaultOptions: {
    // Data lives only while a component shows it, and being offline is a failure like any other.
    queries: { retry: false, gcTime: 0, networkMode: 'always', refetchOnWindowFocus: false },
  },
});

whenSigningOut(() => queryClient.clear());

/** The library expects a failed load to throw. */
export class LoadError extends Error {
  constructor(readonly response: ApiFailed) {
    super('Load failed');
  }
}

export async function unwrap<Result>(load: () => Promise<APIResponse<Result>>): Promise<ApiSuccess<Result>> {
  let response: APIResponse<Result>;
  try {
    response = await load();
  } catch (error) {
    captureException(error);
    response = handleApiError({ message: getErrorMessage(error) });
  }
  if (response.ok) return response;
  throw new LoadError(response);
}

/** The key includes the customer: a component that outlives the sign-out must not show the last one's data. */
export function useQueryOptions(key: LoadKey, { enabled, keepPrevious }: LoadOptions) {
  const uid = useStoreState((state) => state.auth.uid);
  const placeholderData = <Data>(previous: Data | undefined, query?: { queryKey: readonly unknown[] }) =>
    keepPrevious && query?.queryKey[0] === uid ? previous : undefined;
  return { queryKey: [uid, ...key], enabled: enabled ?? true, placeholderData };
}

/** The failure to show: none while a new attempt runs, and none for a canceled call. */
export function useFailure(
  error: LoadError | null,
  isFetching: boolean,
  retry: () => void,
  onFailure: LoadOptions['onFailure'],
) {
  const failure = error && !isFetching && !isRequestCanceled(error.response.error) ? error.response : undefined;
  const reported = useRef<ApiFailed>(undefined);
  useEffect(() => {
    if (!failure || failure === reported.current) return;
    reported.current = failure;
    onFailure?.(failure, retry);
  }, [failure, retry, onFailure]);
  return failure;
}

/** Aborts a running load first: it may have been answered before the change that the caller wants to see. */
export async function reloadQuery(queryKey: readonly unknown[]) {
  await queryClient.cancelQueries({ queryKey, exact: true });
  await queryClient.refetchQueries({ queryKey, exact: true });
}
