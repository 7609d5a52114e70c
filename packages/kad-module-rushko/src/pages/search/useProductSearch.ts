import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AnalyticsEventTypes, SearchType } from '../../analytics/constants';
import { customerOfEvent } from '../../analytics/identity';
import { DEFAULT_DEBOUNCE_SEARCH_MS } from '../../constants';
import { getSelectedMacroFilterIds } from '../../shop/catalogue/filters/macroFilters';
import { useProductsFilter } from '../../shop/catalogue/filters/useProductsFilter';
import { handleSearchBehavior, handleSearchEventTracking } from '../../shop/catalogue/screenEvents';
import { deliveryActions, deliveryState, useDelivery } from '../../store';
import { headerFilters, useDeliveryKey } from './results/headerFilters';
import { buildSearchRequestParams, mergeSearchFilters } from './searchParams';

const DEFAULT_SEARCH_KEYSTROKES = 3;

interface SearchOptions {
  initialTerm?: string;
  /** Searches what can be added to the order that is being changed. */
  isAmendingOrder: boolean;
}

/** Searches a term once it is long enough and the typing pauses. */
export function useProductSearch({ initialTerm = '', isAmendingOrder }: SearchOptions) {
  const list = useProductsFilter(true);
  const config = useDelivery(({ user }) => user.user?.configValues);
  const debounceMs = config?.debounceSearchMs ?? DEFAULT_DEBOUNCE_SEARCH_MS;
  const minLength = config?.searchKeystrokes ?? DEFAULT_SEARCH_KEYSTROKES;
  const [term, setTerm] = useState(initialTerm);
  // Counted, so that entering the same term again searches again.
  const [entryCount, setEntryCount] = useState(0);
  const key = `${entryCount}/${useDeliveryKey()}`;
  const isSearchable = (text: string) => text.trim() !== '' && text.length >= minLength;
  const newest = useRef<{ key: string; request: AbortController }>(undefined);

  function search() {
    if (!isSearchable(term) || (newest.current?.key === key && !list.error)) return;
    newest.current?.request.abort();
    const request = new AbortController();
    newest.current = { key, request };

    const { activeParams } = list;
    const mergedSelectedFilters = mergeSearchFilters({
      termChanged: term !== activeParams?.searchTerm,
      selectedFiltersPayload: headerFilters(getSelectedMacroFilterIds(activeParams?.selectedFilters)),
      selectedFilterParams: activeParams,
    });
    const params = buildSearchRequestParams({ activeParams, searchTerm: term, mergedSelectedFilters });
    list.resetProductsFilterData();
    list.handleGetProductsFilter(params, { useOrderContexts: isAmendingOrder, signal: request.signal });
  }

  // A search that the return key has started meanwhile is not repeated, even when it has failed.
  const searchAfterPause = useEffectEvent((scheduledKey: string) => {
    if (newest.current?.key !== scheduledKey) search();
  });
  useEffect(() => {
    const timer = setTimeout(() => searchAfterPause(key), debounceMs);
    return () => clearTimeout(timer);
  }, [key, debounceMs]);
  useEffect(() => {
    deliveryActions().analytics.updateHasSearchBehaviourEventTriggeredAction(false);
    return () => newest.current?.request.abort();
  }, []);

  /** A new term drops the filters and the order of the former one. Its results stay until the next search begins. */
  function changeTerm(text: string) {
    deliveryActions().analytics.updateHasSearchBehaviourEventTriggeredAction(false);
    setTerm(text);
    setEntryCount((count) => count + 1);
    newest.current?.request.abort();
    list.resetActiveParams();
    if (!isSearchable(text) || list.error) list.resetProductsFilterData();
  }

  function trackBehaviour(event: AnalyticsEventTypes) {
    handleSearchBehavior(list.products, deliveryState().analytics.hasSearchBehaviourEventTriggered, event, term);
  }

  return {
    list,
    term,
    showsResults: isSearchable(term) && (!!list.activeParams || list.products.length > 0),
    changeTerm,
    trackBehaviour,
    submit() {
      search();
      handleSearchEventTracking(AnalyticsEventTypes.RETURN_SEARCH_EVENT, { searchTerm: term, ...customerOfEvent() });
      trackBehaviour(AnalyticsEventTypes.SEARCH_BEHAVIOUR_RETURN_CLICK);
    },
    takeSpokenTerm(searchTerm: string) {
      const event = { searchTerm, ...customerOfEvent(), searchType: SearchType.Voice };
      handleSearchEventTracking(AnalyticsEventTypes.MAIN_SEARCH_EVENT, event);
      changeTerm(searchTerm);
    },
  };
}
