import { useEffect, useEffectEvent, useState } from 'react';
import { DEFAULT_DEBOUNCE_SEARCH_MS } from '../../../constants';
import type { ProductListParams } from '../../../shop/catalogue/filters/listParams';
import { useProductsFilter } from '../../../shop/catalogue/filters/useProductsFilter';
import type { BackupSearchRouteParams } from '../screens';

/** Searches the other products of the same way of delivery, once the typing pauses. */
export function useBackupSearch({ originalProduct, orderStoreContext: customStoreContext }: BackupSearchRouteParams) {
  const list = useProductsFilter();
  const [term, setTerm] = useState('');
  const limits = { serviceOption: originalProduct.serviceOptionId, excludedProduct: originalProduct };

  const search = useEffectEvent((searchTerm: string, signal: AbortSignal) => {
    list.resetProductsFilterData();
    const params = { searchTerm, showAllDisplayVariants: true, customStoreContext };
    list.handleGetProductsFilter(params, { ...limits, signal });
  });
  useEffect(() => {
    if (!term.trim()) return;
    const request = new AbortController();
    const timer = setTimeout(() => search(term, request.signal), DEFAULT_DEBOUNCE_SEARCH_MS);
    return () => {
      clearTimeout(timer);
      request.abort();
    };
  }, [term]);

  const firstPage = (params: ProductListParams) => ({ ...params, customStoreContext, page: 0 });
  return {
    term,
    setTerm,
    list,
    results: list.products.filter(({ id }) => id !== originalProduct.id),
    isLoading: list.loading || (!!term.trim() && term !== list.activeParams?.searchTerm),
    sort: (params: ProductListParams) => list.handleSort(firstPage(params), limits),
    filter: (params: ProductListParams) => list.handleFilter(firstPage(params), limits),
  };
}
