import type { FilterOptions, ProductListSource } from 'kad-contracts/catalogue';
import type { Coordinates } from 'kad-contracts/common';
import { type APIResponse, handleApiSuccess } from 'kad-engine';
import { deliveryState } from '../../../store';
import { catalogueApi, PRODUCT_LIST_PAGE_PATH } from '../api';
import { mapProducts } from '../mapping';
import { getMerchandisedBanner } from '../merchandisedBanner';
import type { Product } from '../product';
import { getPersonalOfferIds } from '../promotionProducts';
import { buildProductsFilter, type ProductListParams } from './listParams';

interface ProductPage {
  products: Product[];
  /** Of the whole list. */
  totalCount: number;
  filterOptions?: FilterOptions;
}

interface PageOptions {
  /** Lists what can be added to the order that is being changed. */
  useOrderContexts?: boolean;
  /** In place of the coordinates of the address in use. */
  location?: Coordinates;
  includeFilterOptions?: boolean;
  signal?: AbortSignal;
}

/** One page of a product list, for the present customer and stores. */
export async function loadProductPage(
  params: ProductListParams,
  { useOrderContexts, location, includeFilterOptions, signal }: PageOptions = {},
): Promise<APIResponse<ProductPage>> {
  const { catalogue, orderCart, user } = deliveryState();
  const customer = user.user;
  const storeContexts = params.customStoreContext ?? (useOrderContexts ? orderCart : catalogue).storeContexts;
  const orderOptions = orderCart.carts.map(({ serviceOptionId }) => ({ serviceOptionId }));
  const isMerchandised = params.productFilterId || params.productListId;

  const response = await catalogueApi.getProductsFilter(
    {
      filter: buildProductsFilter(params, {
        banner: getMerchandisedBanner(),
        ...(useOrderContexts && { serviceOptions: orderOptions.length === 1 ? orderOptions : [] }),
      }),
      userContext: {
        storeContexts,
        userId: customer?.identifier,
        location: location ?? customer?.lastUsedAddress?.coordinates,
      },
      includeFilterOptions: includeFilterOptions || undefined,
    },
    !!customer?.externalMemberId,
    getPersonalOfferIds(catalogue.offersForYou),
    signal,
    params.url ?? (isMerchandised ? PRODUCT_LIST_PAGE_PATH : undefined),
    params.isCarousel,
  );
  if (!response.ok) return response;
  const { products, bonusBuys, totalCount, filterOptions } = response.result;
  return handleApiSuccess({
    products: mapProducts(products, storeContexts, bonusBuys),
    totalCount: totalCount ?? 0,
    filterOptions,
  });
}

/** Undefined when the call fails. */
export async function getFilterOptionsForProductListSource(productListSource?: ProductListSource) {
  const { catalogue, user } = deliveryState();
  const { result } = await catalogueApi.getProductsFilterOptions({
    productListSource,
    storeContexts: catalogue.storeContexts,
    userId: user.user?.identifier,
    banner: getMerchandisedBanner(),
  });
  return result ?? undefined;
}
