/*
 * Loads the order groups once for the history and looks up a search term in a second load that
 * needs the first one's result. The ids found narrow the credited groups. Both loads are merged
 * into one loading state, one failure and one reload.
 */
import type { OrderGroup } from 'kad-contracts/orders';
import { handleApiSuccess, useLoad } from 'kad-engine';
import { useState } from 'react';
import { catalogueApi } from '../../../shop/catalogue/api';
import { getRequestCreditOrderGroups } from '../api';
import { getOrderGroupsWithCreditRequests, getProductsWithCreditRequests } from '../rules/refunds';
import { filterOrderGroupsUsingSearchResults } from '../rules/searchResults';

/** The order groups that carry credits or, with a `term`, those in which such a product was credited. */
export function useClaimHistory(term: string) {
  const history = useLoad(['claim history'], () =>
    getRequestCreditOrderGroups({ originScreen: 'RequestCreditHistoryScreen' }),
  );
  const credited = getOrderGroupsWithCreditRequests(history.data ?? []);
  const search = useLoad(['claim search', term], () => findGroupIds(term, credited), {
    enabled: !!term && credited.length > 0,
  });

  // A search without a match keeps the former result.
  const [formerIds, setFormerIds] = useState<string[]>();
  // If "milk" finds [a] and "milkx" finds nothing, [a] stays. A first search without a match has
  // no former ids, so all credited groups are shown.
  const latestIds = search.data?.length ? search.data : formerIds;
  const ids = term ? latestIds : undefined;
  // Setting state during render is allowed here because the comparison stops the repeat once the
  // ids agree. Clearing the term resets the former ids too.
  if (ids !== formerIds) setFormerIds(ids);

  // The history's failure comes first, and reload repeats the load whose failure is shown.
  return {
    groups: ids ? filterOrderGroupsUsingSearchResults(credited, ids) : credited,
    hasNone: !!history.data && credited.length === 0,
    isLoading: history.isLoading || search.isLoading,
    failure: history.failure ?? search.failure,
    reload: history.failure ? history.reload : search.reload,
  };
}

/**
 * A failed response is handed on unchanged, so the hook can report it as the search's failure.
 */
async function findGroupIds(term: string, groups: OrderGroup[]) {
  const response = await catalogueApi.getMyOrdersWithClaimRequests(term, getProductsWithCreditRequests(groups));
  if (!response.ok) return response;
  return handleApiSuccess((response.result.orderGroups ?? []).map(({ orderGroupId }) => orderGroupId));
}
