import type { FilterOptions } from 'kad-contracts/catalogue';
import { type ApiFailed, isRequestCanceled, showFailure, useStoreState } from 'kad-engine';
import { useState } from 'react';
import { FeatureFlagKey } from '../../../session/flags';
import { isUserFeatureFlagEnabled, selectUserFeatureFlag } from '../../../session/selectors';
import { getStoreIds } from '../../../session/storeContexts';
import { deliveryState } from '../../../store';
import { PRODUCT_LIST_PAGE_PATH } from '../api';
import { SortOptionTypes } from '../constants';
import type { Product } from '../product';
import { removeServiceOptionFilters } from './filterItems';
import { getProductListSource, getSortOptions, type ProductListParams } from './listParams';
import { loadProductPage } from './loadProductPage';

interface ListState {
  products: Product[];
  totalCount: number;
  removedProductsCount: number;
  loading: boolean;
  /** The failed response of the last request, a time-out included. */
  error: ApiFailed | null;
  activeParams?: ProductListParams;
  sortIsActive: boolean;
  filterIsActive: boolean;
  /** Only when the list's own request brings them. */
  filterOptions?: FilterOptions;
}

interface ListRequest {
  params: ProductListParams;
  /** With `excludedProduct`: lists only the other products of this service option. */
  serviceOption?: string;
  excludedProduct?: Pick<Product, 'id'>;
  useOrderContexts?: boolean;
}

const NO_PRODUCTS = { products: [], totalCount: 0, removedProductsCount: 0, loading: false, error: null };
const INITIAL_STATE: ListState = { ...NO_PRODUCTS, sortIsActive: false, filterIsActive: false };

/** A product list with paging, sorting and filters. Its functions are stable, and only its newest request counts. */
export function useProductsFilter(includeFilterOptions = false) {
  const [state, setState] = useState(INITIAL_STATE);
  const [actions] = useState(() => createProductList(includeFilterOptions, setState));
  const isSingleCall = useStoreState(selectUserFeatureFlag(FeatureFlagKey.EnableSingleProductListCall));
  return { ...state, ...actions, filterOptions: isSingleCall ? state.filterOptions : undefined };
}

function createProductList(wantsFilterOptions: boolean, onChange: (state: ListState) => void) {
  let state = INITIAL_STATE;
  let newest: ListRequest | undefined;
  let sourceKey: string | undefined;
  let mapProduct: ((product: Product) => Product) | undefined;

  function update(change: Partial<ListState>) {
    state = { ...state, ...change };
    onChange(state);
  }

  /** Resolves to the page, or to undefined when the request failed or was overtaken. */
  async function load(request: ListRequest, signal?: AbortSignal): Promise<Product[] | undefined> {
    const { params, serviceOption, excludedProduct, useOrderContexts } = request;
    const { url, isCarousel, customStoreContext, ...activeParams } = params;
    const includeFilterOptions =
      wantsFilterOptions && isUserFeatureFlagEnabled(FeatureFlagKey.EnableSingleProductListCall);
    const key = JSON.stringify([getProductListSource(params), getStoreIds(deliveryState().catalogue.storeContexts)]);
    newest = request;
    update({
      loading: true,
      error: null,
      activeParams,
      sortIsActive: !!getSortOptions(params.selectedOption),
      filterIsActive: !!params.showDealsOnly || removeServiceOptionFilters(params.selectedFilters).length > 0,
      filterOptions: includeFilterOptions && key === sourceKey ? state.filterOptions : undefined,
    });
    sourceKey = key;

    const response = await loadProductPage(params, { useOrderContexts, includeFilterOptions, signal });
    if (newest !== request) return undefined;
    if (!response.ok) {
      update({ loading: false, error: isRequestCanceled(response.error) ? null : response });
      return undefined;
    }

    const { products } = response.result;
    const page = mapProduct ? products.map(mapProduct) : products;
    const listed =
      serviceOption && excludedProduct
        ? page.filter(({ id, serviceOptionId }) => serviceOptionId === serviceOption && id !== excludedProduct.id)
        : page;
    update({
      loading: false,
      totalCount: response.result.totalCount - state.removedProductsCount,
      // The first options of a source stay, or choosing a brand would hide the other brands.
      filterOptions: state.filterOptions ?? response.result.filterOptions,
      ...(page.length > 0 && { products: params.page ? [...state.products, ...listed] : listed }),
    });
    return page;
  }

  /** An empty page leaves the list as it is: reset it before asking for another one. */
  async function handleGetProductsFilter(
    params: ProductListParams,
    { signal, ...request }: Omit<ListRequest, 'params'> & { signal?: AbortSignal } = {},
  ): Promise<Product[]> {
    return (await load({ params, ...request }, signal)) ?? [];
  }

  /** The same list, and from the same stores, with some parameters changed. */
  function reload(params: ProductListParams, limits?: Pick<ListRequest, 'serviceOption' | 'excludedProduct'>) {
    const { useOrderContexts } = newest ?? {};
    return load({ params: { ...state.activeParams, ...params }, ...limits, useOrderContexts });
  }

  /** Resolves to whether the list is in the new order. After a failure the former order stays, and is marked so. */
  async function handleSort(...request: Parameters<typeof reload>): Promise<boolean> {
    const before = { request: newest, state };
    const sorting = reload(...request);
    const own = newest;
    if (await sorting) return true;
    if (newest === own && state.error && state.products.length > 0) {
      showFailure(state.error);
      const { activeParams, sortIsActive, filterIsActive, error } = before.state;
      newest = before.request && { ...before.request };
      update({ activeParams, sortIsActive, filterIsActive, error });
    }
    return false;
  }

  async function handleFilter(...request: Parameters<typeof reload>) {
    update(NO_PRODUCTS);
    await reload(...request);
  }

  /** Sends the last request again. */
  async function retry() {
    if (newest && !state.loading) await load({ ...newest });
  }

  /** A page that failed is asked for again, never skipped. */
  async function loadNextPage() {
    if (!newest || state.loading) return;
    const page = (newest.params.page ?? 0) + (state.error ? 0 : 1);
    await load({ ...newest, params: { ...newest.params, page } });
  }

  return {
    handleGetProductsFilter,
    handleSort,
    handleFilter,
    retry,
    loadNextPage,
    resetProductsFilterData: () => update(NO_PRODUCTS),
    resetActiveParams: () => update({ activeParams: undefined }),

    setPostFetchMapFuncRef(map: typeof mapProduct) {
      mapProduct = map;
    },

    autoSortProductsByMyRegulars: (productIds: string[]) =>
      handleSort({
        productIds,
        selectedOption: SortOptionTypes.MyRegulars,
        url: PRODUCT_LIST_PAGE_PATH,
        showNotRangedProducts: true,
        showAllDisplayVariants: true,
        page: 0,
      }),

    /** Removes the products whose ids are not among `keptIds`. */
    removeProductsFromList(keptIds: string[]) {
      const products = state.products.filter(({ id }) => keptIds.includes(id));
      const dropped = state.products.length - products.length;
      if (dropped === 0) return;
      update({
        products,
        totalCount: state.totalCount - dropped,
        removedProductsCount: state.removedProductsCount + dropped,
      });
    },
  };
}
