import type { ProductsResponse, StoreContext } from 'kad-contracts/catalogue';
import type {
  CartResponse,
  CartsResponse,
  CartUpdatePayload,
  KudoSavingsPlusBanner,
  ReviewBackupsResponse,
} from 'kad-contracts/orders';
import { defineWrite, lookIn } from 'kad-engine';
import { envConfig } from '../../api/environment';
import { storeHeaders } from '../../api/headers';
import { getRequest, post, queryRequest } from '../../api/requests';
import { query } from '../../api/urls';
import type { serviceOptionId } from '../../serviceOptions';
import { FeatureFlagKey } from '../../session/flags';
import { isUserFeatureFlagEnabled } from '../../session/selectors';
import { getStoreIds } from '../../session/storeContexts';
import { CART_OPTIONS, getNumberOfDeliveries } from './rules/carts';
import { mapFetchCartsResponse } from './rules/responses';

type Query = Parameters<typeof query>[0];

interface Stores {
  storeContexts: StoreContext[];
}

interface BasketRequest extends Stores {
  basket: { cartIds: string[] };
}

interface CartsQuery extends Stores {
  serviceOptionIds?: serviceOptionId[];
  /** A cart's id; it counts only without `serviceOptionIds`. */
  targetCart?: string;
}

interface CartUpdate {
  payload: CartUpdatePayload;
  isNaiveUpdate?: boolean;
  isOrderCart?: boolean;
  /** Counts for an order's cart only. */
  inPlaceEdit?: boolean;
}

interface Transfer extends Stores {
  fromCartIds: string[];
  toCartIds: string[];
  newDeliveryAddressId?: string;
}

const isV4 = () => isUserFeatureFlagEnabled(FeatureFlagKey.EnableV4Cart);

const cartsUrl = (version: string, path: string, values: Query = {}) =>
  `${envConfig.ORDERS_API_URL}/api/${version}/carts/${path}${query(values)}`;

/** Version 2, which has to be asked for the lines' product records, or version 4, which always sends them. */
const annotatedUrl = (path: string, values?: Query) =>
  isV4() ? cartsUrl('v4', path, values) : cartsUrl('v2', path, { ...values, useProductMinInfoAnnotation: true });

const fetchCarts = ({ storeContexts, serviceOptionIds, targetCart }: CartsQuery, signal?: AbortSignal) =>
  queryRequest<CartsResponse>(
    annotatedUrl('user'),
    {
      storeContexts,
      includeV2ReplacementOptions: true,
      ...(serviceOptionIds ? { serviceOptionIds } : { targetCart }),
    },
    { signal },
  );

/** Sets lines to the quantities given. */
export function postCartUpdate(payload: CartUpdatePayload, naiveUpdate = false) {
  const url = isV4()
    ? cartsUrl('v4', 'update', { naiveUpdate })
    : cartsUrl('v3', naiveUpdate ? 'naive-update' : 'update', { useProductMinInfoAnnotation: true });
  return post<CartsResponse>(url, payload, {
    customHeaders: storeHeaders(getStoreIds(payload.storeContexts)),
  });
}

export const cartApi = {
  fetchCarts,

  /** For carts that no queue of changes looks after. */
  updateCarts: defineWrite({
    subject: ({ payload }: CartUpdate) => payload.carts.map(({ id }) => id).join(),
    send: ({ payload, isNaiveUpdate, isOrderCart, inPlaceEdit = false }) =>
      isOrderCart
        ? post<CartsResponse>(annotatedUrl('update-address', { inPlaceEdit }), payload)
        : postCartUpdate(payload, isNaiveUpdate),
    noLook: 'A second update sets the same quantities',
  }),

  getCartWithPromotions(
    cartId: string,
    storeContexts: StoreContext[],
    includeWarnings = isUserFeatureFlagEnabled(FeatureFlagKey.EnableSlotDisplayV2),
    signal?: AbortSignal,
  ) {
    const path = `${encodeURIComponent(cartId)}/update-promotions`;
    const values = {
      include_v2_replacement_preferences: true,
      useProductMinInfoAnnotation: true,
      includeCartWarnings: includeWarnings || undefined,
    };
    const url = isV4() ? cartsUrl('v4', path) : cartsUrl('v1', path, values);
    return queryRequest<CartResponse>(url, { storeContexts }, { signal });
  },

  mergeCart: defineWrite({
    subject: ({ basket }: BasketRequest) => basket.cartIds.join(),
    send: (request) => post<CartsResponse>(annotatedUrl('merge'), request),
    look: ({ storeContexts }) =>
      lookIn(
        fetchCarts({ storeContexts, serviceOptionIds: CART_OPTIONS }),
        (answer) => getNumberOfDeliveries(mapFetchCartsResponse(answer)) === 1 && answer,
      ),
  }),

  /** Gives dummy carts: copies of the carts, priced for the given stores. The carts themselves stay as they are. */
  updateCartAddress(
    request: BasketRequest & { deliveryAddressId?: string },
    newDeliveryAddressId?: string,
    inPlaceEdit = false,
  ) {
    const { basket, ...rest } = request;
    return queryRequest<CartsResponse>(
      annotatedUrl('update-address', { inPlaceEdit, newDeliveryAddressId: newDeliveryAddressId || undefined }),
      isV4() ? { ...rest, cartIds: basket.cartIds } : request,
    );
  },

  transferDummyCarts: defineWrite({
    subject: ({ toCartIds }: Transfer) => toCartIds.join(),
    send: (transfer) => post<CartsResponse>(annotatedUrl('transfer-dummies'), transfer),
    noLook: 'Copies mostly hold the same lines as their carts',
  }),

  getHaveYouForgettenProducts: (cartIds: string[], storeContexts: StoreContext[]) =>
    queryRequest<ProductsResponse>(
      cartsUrl('v3', 'have-you-forgotten', {
        ids: cartIds.join(),
        storeIds: getStoreIds(storeContexts).join(),
        page: 0,
        size: 30,
      }),
      { storeContexts },
    ),

  getReviewBackups: (request: { cartIds: string[] }) =>
    queryRequest<ReviewBackupsResponse>(cartsUrl('v4', 'review-backups'), request),

  getKudoSavingsPlusBasketBanner: () =>
    getRequest<Record<string, KudoSavingsPlusBanner>>(
      `${envConfig.AUTH_BASE_URL}/config/kudo-savings-plus/basket-banner-v2?t=${Date.now()}`,
    ),
};
