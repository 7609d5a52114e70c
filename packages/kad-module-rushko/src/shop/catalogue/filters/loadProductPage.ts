import type { FilterOptions, ProductListSource } from 'kad-contracts/catalogue';
import type { Coordinates } from 'kad-contracts/common';
import { type APIResponse, handleApiSuccess } from 'kad-engine';
import { withHeadStart } from '../../../api/headStart';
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

type PageCall = ReturnType<typeof callFor>;

const pages = withHeadStart(
  ({ request, isMember, offerIds, path, isCarousel }: PageCall, { signal }: { signal?: AbortSignal } = {}) =>
    catalogueApi.getProductsFilter(request, isMember, offerIds, signal, path, isCarousel),
);

/** For a page that `loadProductPage` will most likely be asked for soon. */
export const askForProductPageAhead = (params: ProductListParams) => pages.askAhead(callFor(params));

/** One page of a product list, for the present customer and stores. */
export async function loadProductPage(
  params: ProductListParams,
  { signal, ...options }: PageOptions = {},
): Promise<APIResponse<ProductPage>> {
  const call = callFor(params, options);
  const response = await pages.ask(call, { signal });
  if (!response.ok) return response;
  const { products, bonusBuys, totalCount, filterOptions } = response.result;
  return handleApiSuccess({
    products: mapProducts(products, call.request.userContext.storeContexts, bonusBuys),
    totalCount: totalCount ?? 0,
    filterOptions,
  });
}

function callFor(
  params: ProductListParams,
  { useOrderContexts, location, includeFilterOptions }: Omit<PageOptions, 'signal'> = {},
) {
  const { catalogue, orderCart, user } = deliveryState();
  const customer = user.user;
  const orderOptions = orderCart.carts.map(({ serviceOptionId }) => ({ serviceOptionId }));
  const isMerchandised = params.productFilterId || params.productListId;
  return {
    request: {
      filter: buildProductsFilter(params, {
        banner: getMerchandisedBanner(),
        ...(useOrderContexts && { serviceOptions: orderOptions.length === 1 ? orderOptions : [] }),
      }),
      userContext: {
        storeContexts: params.customStoreContext ?? (useOrderContexts ? orderCart : catalogue).storeContexts,
        userId: customer?.identifier,
        location: location ?? customer?.lastUsedAddress?.coordinates,
      },
      includeFilterOptions: includeFilterOptions || undefined,
    },
    isMember: !!customer?.externalMemberId,
    offerIds: getPersonalOfferIds(catalogue.offersForYou),
    path: params.url ?? (isMerchandised ? PRODUCT_LIST_PAGE_PATH : undefined),
    isCarousel: params.isCarousel,
  };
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
