import { type InfiniteData, useInfiniteQuery } from '@tanstack/react-query';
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

interface Paging<Result, Item, Page> extends LoadOptions {
  /** A page number, an offset or a cursor. */
  firstPage: Page;
  /** The page after the given one; undefined or null at the end. */
  nextPage: (result: Result, page: Page) => Page | null | undefined;
  itemsOf: (result: Result) => Item[] | null | undefined;
}

/**
 * `useLoad` for a list that comes in pages.
 *
 *     const { items, loadMore } = usePagedLoad(['slips'], ({ page, signal }) => getSlips(page, { signal }), {
 *       firstPage: 0,
 *       nextPage: (result, page) => (result.hasMore ? page + 1 : undefined),
 *       itemsOf: (result) => result.slips,
 *     });
 */
export function usePagedLoad<Result, Item, Page = number>(
  key: LoadKey,
  load: (request: { page: Page; signal: AbortSignal }) => Promise<APIResponse<Result>>,
  options: Paging<Result, Item, Page>,
) {
  const { firstPage, nextPage, itemsOf, onFailure } = options;
  const queryOptions = useQueryOptions(key, options);
  const { data, error, isFetching, hasNextPage, fetchNextPage, isFetchingNextPage, isFetchNextPageError } =
    useInfiniteQuery<ApiSuccess<Result>, LoadError, InfiniteData<ApiSuccess<Result>>, unknown[], Page>(
      {
        ...queryOptions,
        queryFn: ({ pageParam, signal }) => unwrap(() => load({ page: pageParam as Page, signal })),
        initialPageParam: firstPage,
        getNextPageParam: ({ result }, _pages, page) => nextPage(result, page),
      },
      queryClient,
    );
  const reload = () => reloadQuery(queryOptions.queryKey);
  const fetchMore = async () => {
    await fetchNextPage({ cancelRefetch: false });
  };
  const retry = () => (isFetchNextPageError ? fetchMore() : reload());
  const failure = useFailure(error, isFetching, retry, onFailure);

  return {
    /** Of all loaded pages. Empty also while loading and after a failure: check those first. */
    items: data?.pages.flatMap(({ result }) => itemsOf(result) ?? []) ?? [],
    /** The first page's whole result, for totals and filters. */
    data: data?.pages[0]?.result,
    isLoading: queryOptions.enabled && !data && !failure,
    isRefreshing: isFetching && !isFetchingNextPage && data !== undefined,
    isLoadingMore: isFetchingNextPage,
    hasMore: hasNextPage,
    /** Of any page. The items that were loaded before it stay. */
    failure,
    /** For `onEndReached`. It does nothing after a failure, or a list at its end would ask again and again. */
    loadMore: () => {
      if (hasNextPage && !failure) fetchMore();
    },
    /** Repeats the load that failed. */
    retry,
    /** Loads the shown pages again. */
    reload,
  };
}
