/*
 * Loads the order history and, during a search, the matching orders, and returns whichever the
 * page needs in one shape. The history stays loaded beneath a search, so ending the search can
 * show it again at once.
 */
import { handleApiError, useDebounced, useLoad, usePageLoader } from 'kad-engine';
import { getMyOrders } from '../../../customer/orders/api';

const SEARCH_DELAY_MS = 100;

/**
 * A response can be ok and still report no success in its result; that case goes to
 * `handleApiError` instead of passing as data.
 */
async function loadHistory(signal: AbortSignal, productSearch?: string) {
  const response = await getMyOrders(productSearch, signal);
  return response.ok && !response.result.success ? handleApiError({ message: 'No order history' }) : response;
}

/** The customer's orders or, while there is a `search`, those that hold such a product. An empty one finds all. */
export function useOrderHistory(search: string | undefined) {
  const term = useDebounced(search, SEARCH_DELAY_MS);
  const history = useLoad(['order history'], ({ signal }) => loadHistory(signal));
  usePageLoader(history.isLoading);
  const found = useLoad(['order search', term], ({ signal }) => loadHistory(signal, term), {
    enabled: term !== undefined,
  });
  // Chooses by `search`, not by the delayed `term`, so the page switches without waiting for the
  // delay.
  const { data, failure, reload } = search === undefined ? history : found;
  return {
    active: data?.activeOrderGroupSummaries ?? [],
    completed: data?.inactiveOrderGroupSummaries ?? [],
    isLoading: !data && !failure,
    failure,
    reload,
  };
}
