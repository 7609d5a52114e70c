import {
  type FilterItem,
  isServiceOptionFilter,
  preserveNonServiceAndMacroFilters,
} from '../../shop/catalogue/filters/filterItems';
import type { ProductListParams } from '../../shop/catalogue/filters/listParams';

interface SearchRequest {
  activeParams?: ProductListParams;
  searchTerm: string;
  mergedSelectedFilters: FilterItem[];
}

export const buildSearchRequestParams = ({ activeParams, searchTerm, mergedSelectedFilters }: SearchRequest) => ({
  ...activeParams,
  searchTerm,
  selectedFilters: mergedSelectedFilters,
  page: 0,
});

interface SearchFilters {
  termChanged: boolean;
  /** What the delivery pills and the macro-filter chips select. */
  selectedFiltersPayload: FilterItem[];
  /** What the filter sheet applied. */
  selectedFilterParams?: ProductListParams;
}

/** A new term keeps only the delivery type. */
export function mergeSearchFilters({ termChanged, selectedFiltersPayload, selectedFilterParams }: SearchFilters) {
  if (termChanged) return selectedFiltersPayload.filter(isServiceOptionFilter);
  return [...preserveNonServiceAndMacroFilters(selectedFilterParams?.selectedFilters), ...selectedFiltersPayload];
}

/** Sorts the results without losing the filters that the sheet applied. */
export function handleProductsSort(
  sortParams: ProductListParams,
  selectedFilterParams: ProductListParams | undefined,
  handleSort: (params: ProductListParams) => Promise<boolean>,
) {
  const { selectedOption } = sortParams;
  return handleSort(selectedFilterParams ? { ...selectedFilterParams, selectedOption, page: 0 } : sortParams);
}
