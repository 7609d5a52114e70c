/*
 * Builds and sends the calls for search, filters, promotions, backups, favourites and the stores
 * that serve a place. Addresses are put together by `url`, which encodes the query; reads then go
 * through `getRequest` or `queryRequest`, and writes through `post`. A write made with
 * `defineWrite` also has a `look`, which reads the state back with one of the reads here and
 * compares it with what was asked for. No state is kept between calls.
 */
import type {
  BackupChoice,
  BackupChoicesResponse,
  Banner,
  CreditedProductsIndex,
  CreditedProductsResponse,
  DealProductsResponse,
  DisplayCategoryTreeResponse,
  FavouritesResponse,
  FilterOptionsRequest,
  FilterOptionsResponse,
  MinimalProductsResponse,
  PersonalOffersResponse,
  ProductListResponse,
  ProductResponseItem,
  ProductsFilterRequest,
  ProductsResponse,
  SearchHistoryResponse,
  StoreContext,
  StoreContextsResponse,
} from 'kad-contracts/catalogue';
import type { Coordinates } from 'kad-contracts/common';
import { defineWrite, fireAndForget, lookIn } from 'kad-engine';
import { envConfig } from '../../api/environment';
import { getRequest, post, queryRequest } from '../../api/requests';
import { getStoreIds } from '../../session/storeContexts';

const PRODUCT_FILTER_PATH = '/api/v3/products/filter';
export const PRODUCT_LIST_PAGE_PATH = '/api/v3/products/product-list-page';

const PROMOTION_CHANNEL = 'rushko';

type StoreContexts = StoreContext[] | null | undefined;

const encode = encodeURIComponent;

/**
 * Also the read behind both deletions, which call it without a limit and so ask for 15 terms.
 */
const getRecentSearches = (userId: string, limit = 15) =>
  getRequest<SearchHistoryResponse>(url('/api/v2/search/history', { limit, userId }));

/**
 * The answer maps each product id to its saved choice, which is how `setProductBackup` finds the
 * one it wrote.
 */
const getProductBackup = (customerUserId: string, productIds: string[]) =>
  queryRequest<BackupChoicesResponse>(url('/api/v1/products/user-alternatives', { t: Date.now() }), {
    customerUserId,
    productIds,
  });

/**
 * Compares a saved choice with the one that was sent. A missing `dontReplace` equals false, so a
 * saved choice without it matches a sent one with false. Of the weight range only the maximum is
 * compared, and without a saved choice the answer is false.
 */
const isSameChoice = (saved: BackupChoice | undefined, { dontReplace, productId, selectedWeightRange }: BackupChoice) =>
  !!saved &&
  !!saved.dontReplace === !!dontReplace &&
  saved.productId === productId &&
  saved.selectedWeightRange?.maximumValue === selectedWeightRange?.maximumValue;

const getUserFavouritesProductIds = () => getRequest<FavouritesResponse>(url('/api/v1/products/favourites'));

/** The catalogue service. `t`, the present time, keeps caches from answering. */
export const catalogueApi = {
  getRecentSearches,

  getPopularSearches: (limit = 7) => getRequest<SearchHistoryResponse>(url('/api/v2/search/history', { limit })),

  // Unlike the writes below, this one has no `look`: nothing here reads the history back.
  addRecentSearchItem: (userId: string, query: string, productId?: string) =>
    fireAndForget(post(url('/api/v2/search/history'), { userId, query, productId })),

  deleteRecentSearchTerm: defineWrite({
    subject: ({ query }: { userId: string; query: string }) => query,
    send: (search) => post(url('/api/v2/search/history/delete'), search),
    // The deletion holds once no term in the list equals the query exactly. An answer without a
    // list counts as deleted too.
    look: ({ userId, query }) =>
      lookIn(getRecentSearches(userId), ({ terms }) => !terms?.some(({ term }) => term === query)),
  }),

  deleteAllRecentSearches: defineWrite({
    subject: (userId: string) => userId,
    send: (userId) => post(url('/api/v2/search/history/delete/all'), { userId }),
    // A missing list and an empty one both mean that the history is gone.
    look: (userId) => lookIn(getRecentSearches(userId), ({ terms }) => !terms?.length),
  }),

  // The stores go out twice: their ids in the query and the full contexts in the body. The offer
  // ids travel as one JSON text, not as a comma list, so an empty list is sent as [] while no list
  // is sent as an empty value.
  searchForProductById: (storeContexts: StoreContexts, productIds: string[], userId = '', offerIds?: string[]) =>
    queryRequest<ProductsResponse>(
      url('/api/v3/search/products', {
        storeIds: getStoreIds(storeContexts),
        productIds,
        userId,
        t: Date.now(),
        includePromotions: true,
        isKudoSavingsMember: false,
        particularMemberBonusBuyIds: offerIds ? JSON.stringify(offerIds) : '',
        promotionChannel: PROMOTION_CHANNEL,
      }),
      { storeContexts },
    ),

  // The product id becomes part of the path, so it is encoded first; a slash in it would otherwise
  // split the path.
  getBackupProducts: (
    { id, storeId, serviceOptionId }: Pick<ProductResponseItem, 'id' | 'storeId' | 'serviceOptionId'>,
    userId: string,
    storeContexts: StoreContexts,
    banner?: Banner,
  ) =>
    queryRequest<ProductsResponse>(url(`/api/v2/search/products/${encode(id)}/replacement`, { t: Date.now() }), {
      userId,
      storeId,
      storeContexts,
      productServiceOptionId: serviceOptionId,
      banner,
    }),

  /** The stores that serve a place; none where the shop doesn't deliver. */
  getStoreContexts: (coordinates?: Coordinates) =>
    queryRequest<StoreContextsResponse>(url('/api/v3/store-contexts'), coordinates),

  getDisplayCategoryTree: () => getRequest<DisplayCategoryTreeResponse>(url('/api/v2/display-category-tree')),

  // The signal lets the caller abandon the request, for instance when the selection changes before
  // the answer arrives.
  getProductsFilterOptions: (body: FilterOptionsRequest, signal?: AbortSignal) =>
    queryRequest<FilterOptionsResponse>(url('/api/v4/products/filter/options'), body, { signal }),

  // One request shape serves several pages: `path` replaces the default filter path. The options
  // are positional, so a caller that needs a later one passes undefined for those before it to
  // keep their defaults.
  getProductsFilter(
    request: ProductsFilterRequest,
    isKudoSavingsMember = false,
    offerIds: string[] = [],
    signal?: AbortSignal,
    path = PRODUCT_FILTER_PATH,
    isCarousel = false,
  ) {
    // Taken from the same contexts that the body carries, so headers and body name the same
    // stores. Repeats stay, and without contexts the text is empty.
    const storeIds = getStoreIds(request.userContext?.storeContexts).join();
    return queryRequest<ProductListResponse>(
      url(path, {
        isCarousel,
        includePromotions: true,
        promotionChannel: PROMOTION_CHANNEL,
        isKudoSavingsMember,
        particularMemberBonusBuyIds: offerIds,
        t: Date.now(),
      }),
      request,
      // Unlike the other calls, this one takes all three as plain lists.
      { signal, customHeaders: { 'istio-storeIds': storeIds, 'aws-cf-cd-storeid': storeIds, storeids: storeIds } },
    );
  },

  /** The query starts with a nameless, empty parameter. */
  setProductBackup: defineWrite({
    subject: ({ productId }: { userId: string; productId: string; choice: BackupChoice }) => productId,
    send: ({ userId, productId, choice }) =>
      post(url(`/api/v1/products/${encode(productId)}/alternatives`, { '': '', userId, t: Date.now() }), choice),
    // Asks for this one product only and compares the whole choice, so an older choice for the
    // same product doesn't pass as the new one.
    look: ({ userId, productId, choice }) =>
      lookIn(getProductBackup(userId, [productId]), ({ alternativeProductIdMap }) =>
        isSameChoice(alternativeProductIdMap?.[productId], choice),
      ),
  }),

  getProductBackup,

  getOffersForYouPromotions: (userId: string, storeIds: string[]) =>
    queryRequest<PersonalOffersResponse>(url('/api/v1/products/offers-for-you'), { userId, storeIds }),

  // Takes the arguments of `promotionsQuery` as they are, so both promotion calls share one
  // signature and one query.
  getAllPromotions: (...query: Parameters<typeof promotionsQuery>) =>
    getRequest(url('/api/v1/retrieve/products/promotions', promotionsQuery(...query))),

  getPromotionsByCategory: (category: string, ...query: Parameters<typeof promotionsQuery>) =>
    getRequest<ProductsResponse>(
      url(`/api/v1/retrieve/products/promotions/${encode(category)}`, promotionsQuery(...query)),
    ),

  // Without a service option the parameter is still sent, with an empty value.
  getMissedPromotions: (dealId: string, storeIds: string[], serviceOptionId = '') =>
    getRequest<DealProductsResponse>(
      url(`/api/v2/retrieve/promotions/${encode(dealId)}/products`, { serviceOptionId, storeIds, t: Date.now() }),
    ),

  getMyOrdersWithClaimRequests: (filter: string, orderGroups: CreditedProductsIndex[]) =>
    queryRequest<CreditedProductsResponse>(url('/api/v3/products/credit-request'), { filter, orderGroups }),

  getUserFavouritesProductIds,

  toggleProductFavouriteStatus: defineWrite({
    subject: ({ productId }: { productId: string; isFavourite: boolean }) => productId,
    send: ({ productId, isFavourite }) =>
      post(
        url(`/api/v1/products/favourites/${encode(productId)}`),
        { isFavourite },
        { customHeaders: { 'Content-Type': 'application/json' } },
      ),
    // Compares membership with the wanted state, so one check serves both adding and removing. A
    // missing list counts as empty, which confirms a removal but not an addition.
    look: ({ productId, isFavourite }) =>
      lookIn(getUserFavouritesProductIds(), ({ favourites = [] }) => favourites.includes(productId) === isFavourite),
  }),

  getRelatedProductsRequest: (productId: string, storeContexts: StoreContexts, banner?: Banner) =>
    queryRequest<ProductsResponse>(url(`/api/v2/search/products/${encode(productId)}/related`), {
      storeContexts,
      banner,
    }),

  getMinProductRequest: (productIds: string[]) =>
    getRequest<MinimalProductsResponse>(url('/api/v1/products/min', { productIds })),
};

function promotionsQuery(userId: string, storeIds: string[], isKudoSavingsMember: boolean, offerIds: string[]) {
  return { storeIds, userId, isKudoSavingsMember, particularMemberBonusBuyIds: offerIds, includeInactive: false };
}

/** The items of a list are joined by a literal comma. */
function url(path: string, query: Record<string, string | number | boolean | string[]> = {}) {
  // A single value and a list take the same route. Items are encoded before they are joined, so a
  // comma inside an item becomes %2C and can't be taken for a separator: storeIds a and b with
  // limit 7 give storeIds=a,b&limit=7. An empty list leaves the name with nothing after it. The
  // type excludes undefined because it would be sent as the word "undefined".
  const search = Object.entries(query)
    .map(([name, value]) => `${name}=${[value].flat().map(encode).join()}`)
    .join('&');
  // Without parameters the text is empty and no question mark is added.
  return `${envConfig.CATALOG_BASE_URL}${path}${search && `?${search}`}`;
}
