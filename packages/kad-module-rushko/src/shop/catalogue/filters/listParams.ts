import type { ProductListSource, ProductsFilterRequest, SortOption, StoreContext } from 'kad-contracts/catalogue';
import { DEFAULT_PRODUCTS_LIST_COUNT } from '../../../constants';
import { BRAND, DEPARTMENT, SortOptionTypes } from '../constants';
import { mapFacetOptions } from './facets';
import { type FilterItem, getServiceOptionIds } from './filterItems';
import { getSelectedMacroFilterIds } from './macroFilters';

/** What a screen asks of a product list. The first of the seven sources that is present counts. */
export interface ProductListParams {
  searchTerm?: string;
  productFilterId?: string;
  productListId?: string;
  productIds?: string[];
  barcode?: string;
  displayCategory?: { id: string; level: number };
  productAUoM?: string;
  selectedOption?: SortOptionTypes;
  showDealsOnly?: boolean;
  selectedFilters?: FilterItem[];
  /** From 0. */
  page?: number;
  limit?: number;
  /** A path in place of the default one. */
  url?: string;
  showNotRangedProducts?: boolean;
  showAllDisplayVariants?: boolean;
  isCarousel?: boolean;
  customStoreContext?: StoreContext[];
}

export function getProductListSource(params: ProductListParams): ProductListSource | undefined {
  const { searchTerm, productFilterId, productListId, productIds, barcode, displayCategory, productAUoM } = params;
  if (searchTerm) return { search: searchTerm };
  if (productFilterId) return { productFilter: { id: productFilterId } };
  if (productListId) return { productList: { id: productListId } };
  if (productIds) return { productIds };
  if (barcode) return { barcode };
  if (displayCategory) return { displayCategory: { id: displayCategory.id, level: displayCategory.level } };
  return productAUoM ? { productAUoM } : undefined;
}

const sortOptions = new Map<string | undefined, SortOption>([
  [SortOptionTypes.MyRegulars, { field: 'orderCount' }],
  [SortOptionTypes.BestSellers, { field: 'globalRateOfSale' }],
  [SortOptionTypes.LastPurchased, { field: 'lastPurchaseDate' }],
  [SortOptionTypes.NameAZ, { field: 'name', direction: 1 }],
  [SortOptionTypes.NameZA, { field: 'name', direction: -1 }],
  [SortOptionTypes.PriceLowestFirst, { field: 'price', direction: 1 }],
  [SortOptionTypes.PriceHighestFirst, { field: 'price', direction: -1 }],
]);

export const getSortOptions = (choice?: string) => sortOptions.get(choice);

type Filter = ProductsFilterRequest['filter'];

/** `overrides` holds the filter options that don't come from the parameters. */
export function buildProductsFilter(params: ProductListParams, overrides?: Filter['filterOptions']): Filter {
  const selected = params.selectedFilters ?? [];
  const withKey = (key: string) => selected.filter((item) => item.key === key);
  return {
    showAllDisplayVariants: params.showAllDisplayVariants ?? false,
    showNotRangedProducts: params.showNotRangedProducts ?? false,
    productListSource: getProductListSource(params),
    paginationOptions: { page: params.page ?? 0, pageSize: params.limit ?? DEFAULT_PRODUCTS_LIST_COUNT },
    filterOptions: {
      dealsOnly: params.showDealsOnly ?? false,
      serviceOptions: getServiceOptionIds(selected).map((serviceOptionId) => ({ serviceOptionId })),
      brandOptions: withKey(BRAND).map(({ name }) => ({ name })),
      departmentOptions: withKey(DEPARTMENT).map(({ displayCategoryId }) => ({ displayCategoryId })),
      facetOptions: mapFacetOptions(selected),
      filterIds: getSelectedMacroFilterIds(selected),
      ...overrides,
    },
    sortOptions: getSortOptions(params.selectedOption),
  };
}
