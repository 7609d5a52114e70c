import { pluralize } from 'kad-engine';
import { DEFAULT_PRODUCTS_LIST_COUNT } from '../../../constants';
import type { useProductsFilter } from '../../../shop/catalogue/filters/useProductsFilter';

export type ProductList = ReturnType<typeof useProductsFilter>;

/** Products that were taken off the list still count for the service's pages. */
export function loadMoreOf({ activeParams, totalCount, removedProductsCount, loadNextPage }: ProductList) {
  const { page = 0, limit = DEFAULT_PRODUCTS_LIST_COUNT } = activeParams ?? {};
  if ((page + 1) * limit < totalCount + removedProductsCount) loadNextPage();
}

export const resultsText = (count: number) => `${count} ${pluralize('result', count)}`;
