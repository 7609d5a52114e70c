import type { ReturnableOrderGroupsResponse } from 'kad-contracts/returns';
import { useDebounced, usePagedLoad, usePageLoader } from 'kad-engine';
import { useRef, useState } from 'react';
import { fetchOrdersGroups, searchOrderGroups } from '../../../customer/returns/api';
import { useRetryModal } from '../retryModal';

const TYPING_PAUSE_MS = 100;

const paging = {
  firstPage: 0,
  nextPage: ({ hasNextPage }: ReturnableOrderGroupsResponse, page: number) => (hasNextPage ? page + 1 : undefined),
  itemsOf: ({ orderGroups }: ReturnableOrderGroupsResponse) => orderGroups,
};

/** The delivered order groups, and a search among them. Each has its own pages. */
export function useReturnableOrders() {
  const [term, setTerm] = useState('');
  const hasTerm = term.trim() !== '';
  const isTyping = useDebounced(term, TYPING_PAUSE_MS) !== term;
  const hasScrolled = useRef(false);

  const list = usePagedLoad(['returnable orders'], ({ page, signal }) => fetchOrdersGroups(page, signal), paging);
  usePageLoader(list.isLoading);
  const search = usePagedLoad(
    ['returnable orders search', term],
    ({ page, signal }) => searchOrderGroups(page, term, signal),
    { ...paging, enabled: hasTerm && !isTyping },
  );
  useRetryModal(list.failure, list.retry);
  useRetryModal(search.failure, search.retry);
  const current = hasTerm ? search : list;

  return {
    hasOrders: list.items.length > 0,
    hasNone: !!list.data && list.items.length === 0,
    priceFactor: list.data?.priceFactor ?? 100,
    shown: current.items,
    hasFailed: !!current.failure,
    retry: current.retry,
    term,
    isSearching: hasTerm && !search.data && !search.failure,
    changeTerm: (text: string) => {
      hasScrolled.current = false;
      setTerm(text);
    },
    noteScroll: () => {
      hasScrolled.current = true;
    },
    loadMore: () => {
      if (!hasTerm || hasScrolled.current) current.loadMore();
    },
  };
}
