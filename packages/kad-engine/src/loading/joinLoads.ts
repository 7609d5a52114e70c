import type { ApiFailed } from '../calls/types';

/** What `useLoad` returns, as far as it counts here. */
export interface Load {
  isLoading: boolean;
  isRefreshing: boolean;
  failure?: ApiFailed;
  reload: () => Promise<void>;
}

/**
 * For a page with several loads: they fail as one, once all have ended, and `reload` repeats those that failed.
 *
 *     const { failure, reload } = joinLoads(orders, stores);
 */
export function joinLoads(...loads: Load[]): Load {
  const isUnderWay = loads.some(({ isLoading, isRefreshing }) => isLoading || isRefreshing);
  const failed = loads.filter(({ failure }) => failure);
  return {
    isLoading: loads.some(({ isLoading }) => isLoading),
    isRefreshing: loads.some(({ isRefreshing }) => isRefreshing),
    failure: isUnderWay ? undefined : failed[0]?.failure,
    reload: async () => {
      await Promise.all(failed.map(({ reload }) => reload()));
    },
  };
}
