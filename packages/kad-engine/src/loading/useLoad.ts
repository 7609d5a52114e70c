import { useQuery } from '@tanstack/react-query';
import type { APIResponse, ApiSuccess } from '../calls/types';
import {
  type LoadError,
  type LoadKey,
  type LoadOptions,
  queryClient,
  reloadQuery,
  unwrap,
  useFailure,
  useQueryOptions,
} from './queries';

/**
 * Loads what a screen shows, when it mounts and whenever the key changes.
 *
 *     const { data, isLoading, failure, reload } = useLoad(['order', id], ({ signal }) => getOrder(id, { signal }));
 */
export function useLoad<Result>(
  key: LoadKey,
  load: (request: { signal: AbortSignal }) => Promise<APIResponse<Result>>,
  options: LoadOptions = {},
) {
  const queryOptions = useQueryOptions(key, options);
  const { data, error, isFetching } = useQuery<ApiSuccess<Result>, LoadError>(
    { ...queryOptions, queryFn: ({ signal }) => unwrap(() => load({ signal })) },
    queryClient,
  );
  const reload = () => reloadQuery(queryOptions.queryKey);
  const failure = useFailure(error, isFetching, reload, options.onFailure);

  return {
    /** Undefined until the first success. It stays when a reload fails. */
    data: data?.result,
    /** There is nothing to show yet. */
    isLoading: queryOptions.enabled && !data && !failure,
    /** A load runs behind the data that is shown. */
    isRefreshing: isFetching && data !== undefined,
    failure,
    /** For "Retry", pull to refresh, and after a write. */
    reload,
  };
}
