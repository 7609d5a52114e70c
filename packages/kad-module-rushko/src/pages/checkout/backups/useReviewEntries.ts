import { useIsFocused } from '@react-navigation/native';
import type { LineItem } from 'kad-contracts/orders';
import { type APIResponse, handleApiSuccess, useLoad, usePageLoader, useStoreState } from 'kad-engine';
import { reportFailure } from '../../../api/reportFailure';
import { cartApi } from '../../../customer/cart/api';
import { getCartIds } from '../../../customer/cart/rules/carts';
import { serviceOptionId } from '../../../serviceOptions';
import { FeatureFlagKey } from '../../../session/flags';
import { selectUserFeatureFlag } from '../../../session/selectors';
import { loadProductPage } from '../../../shop/catalogue/filters/loadProductPage';
import { type DeliveryState, deliveryState, useDelivery } from '../../../store';
import { entriesFromProducts, entriesFromReview, type ReviewEntry } from './reviewEntries';

/** Loads on every focus, so that a decision just made shows. After a failure there are no entries, not outdated ones. */
export function useReviewEntries() {
  const asksCartService = !!useStoreState(selectUserFeatureFlag(FeatureFlagKey.EnableV4Cart));
  const productIds = useDelivery((state) =>
    selectCheckoutLines(state)
      .map(({ productId }) => productId)
      .join(),
  );
  const { data, isLoading, isRefreshing, failure, reload } = useLoad(
    ['backup review', asksCartService, productIds],
    asksCartService ? loadFromCartService : loadFromCatalogue,
    {
      enabled: useIsFocused(),
      onFailure: (response) => reportFailure(response, 'Failed to load the backups to review'),
    },
  );
  usePageLoader(isLoading || isRefreshing);
  return { entries: failure ? undefined : data, hasFailed: !!failure, reload };
}

function selectCheckoutLines({ cart }: DeliveryState): LineItem[] {
  if (cart.checkoutServiceOption === serviceOptionId.SixtyMinute) return cart.sixtyMinCart.lineItems ?? [];
  if (cart.checkoutServiceOption === serviceOptionId.OneDay) return cart.oneDayCart.lineItems ?? [];
  return cart.cartLineItems;
}

async function loadFromCatalogue(): Promise<APIResponse<ReviewEntry[]>> {
  const state = deliveryState();
  const productIds = state.cart.cartLineItems.map(({ productId }) => productId);
  if (!productIds.length) return handleApiSuccess([]);
  const response = await loadProductPage({ productIds, limit: productIds.length, showAllDisplayVariants: true });
  if (!response.ok) return response;
  return handleApiSuccess(entriesFromProducts(selectCheckoutLines(state), response.result.products));
}

async function loadFromCartService(): Promise<APIResponse<ReviewEntry[]>> {
  const { cart } = deliveryState();
  const cartIds = getCartIds(cart);
  if (!cartIds.length) return handleApiSuccess([]);
  const response = await cartApi.getReviewBackups({ cartIds });
  return response.ok ? handleApiSuccess(entriesFromReview(cart.cartLineItems, response.result)) : response;
}
