import type { ProductsResponse, StoreContext } from 'kad-contracts/catalogue';
import type {
  CartResponse,
  CartsResponse,
  CartUpdatePayload,
  KudoSavingsPlusBanner,
  ReviewBackupsResponse,
} from 'kad-contracts/orders';
import { envConfig } from '../../api/environment';
import { storeHeaders } from '../../api/headers';
import { getRequest, postRequest, queryRequest } from '../../api/requests';
import type { serviceOptionId } from '../../serviceOptions';
import { FeatureFlagKey } from '../../session/flags';
import { isUserFeatureFlagEnabled } from '../../session/selectors';
import { getStoreIds } from '../../session/storeContexts';

type Query = Record<string, string | number | boolean | undefined>;

interface Stores {
  storeContexts: StoreContext[];
}

interface BasketRequest extends Stores {
  basket: { cartIds: string[] };
}

export interface CartsQuery extends Stores {
  serviceOptionIds?: serviceOptionId[];
  /** A cart's id; it counts only without `serviceOptionIds`. */
  targetCart?: string;
}

const isV4 = () => isUserFeatureFlagEnabled(FeatureFlagKey.EnableV4Cart);

function cartsUrl(version: string, path: string, query: Query = {}) {
  const parameters = Object.entries(query).flatMap(([name, value]) =>
    value === undefined ? [] : `${name}=${encodeURIComponent(value)}`,
  );
  return `${envConfig.ORDERS_API_URL}/api/${version}/carts/${path}${parameters.length ? '?' : ''}${parameters.join('&')}`;
}

/** Version 2, which has to be asked for the lines' product records, or version 4, which always sends them. */
const annotatedUrl = (path: string, query?: Query) =>
  isV4() ? cartsUrl('v4', path, query) : cartsUrl('v2', path, { ...query, useProductMinInfoAnnotation: true });

export const cartApi = {
  fetchCarts: ({ storeContexts, serviceOptionIds, targetCart }: CartsQuery, signal?: AbortSignal) =>
    queryRequest<CartsResponse>(
      annotatedUrl('user'),
      {
        storeContexts,
        includeV2ReplacementOptions: true,
        ...(serviceOptionIds ? { serviceOptionIds } : { targetCart }),
      },
      { signal },
    ),

  updateCart(payload: CartUpdatePayload, naiveUpdate = false) {
    const url = isV4()
      ? cartsUrl('v4', 'update', { naiveUpdate })
      : cartsUrl('v3', naiveUpdate ? 'naive-update' : 'update', { useProductMinInfoAnnotation: true });
    return postRequest<CartsResponse>(url, payload, {
      customHeaders: storeHeaders(getStoreIds(payload.storeContexts)),
    });
  },

  updateOrderCart: (payload: CartUpdatePayload, isOrderCart = false, inPlaceEdit = false) =>
    postRequest<CartsResponse>(annotatedUrl('update-address', isOrderCart ? { inPlaceEdit } : {}), payload),

  getCartWithPromotions(
    cartId: string,
    storeContexts: StoreContext[],
    includeWarnings = isUserFeatureFlagEnabled(FeatureFlagKey.EnableSlotDisplayV2),
    signal?: AbortSignal,
  ) {
    const path = `${encodeURIComponent(cartId)}/update-promotions`;
    const query = {
      include_v2_replacement_preferences: true,
      useProductMinInfoAnnotation: true,
      includeCartWarnings: includeWarnings || undefined,
    };
    const url = isV4() ? cartsUrl('v4', path) : cartsUrl('v1', path, query);
    return queryRequest<CartResponse>(url, { storeContexts }, { signal });
  },

  mergeCart: (request: BasketRequest) => postRequest<CartsResponse>(annotatedUrl('merge'), request),

  /** Gives dummy carts: copies of the carts, priced for the given stores. */
  updateCartAddress(
    request: BasketRequest & { deliveryAddressId?: string },
    newDeliveryAddressId?: string,
    inPlaceEdit = false,
  ) {
    const { basket, ...rest } = request;
    return postRequest<CartsResponse>(
      annotatedUrl('update-address', { inPlaceEdit, newDeliveryAddressId: newDeliveryAddressId || undefined }),
      isV4() ? { ...rest, cartIds: basket.cartIds } : request,
    );
  },

  transferDummyCarts: (
    request: Stores & { fromCartIds: string[]; toCartIds: string[]; newDeliveryAddressId?: string },
  ) => postRequest<CartsResponse>(annotatedUrl('transfer-dummies'), request),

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
