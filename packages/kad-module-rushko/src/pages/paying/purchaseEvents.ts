import { type ApiFailure, addBreadcrumb, captureException } from 'kad-engine';
import { AnalyticsEventTypes } from '../../analytics/constants';
import { toSafeError } from '../../api/safeError';
import type { PurchasedCarts } from '../../customer/cart/checkoutEvents';
import { handleWhatCartIsBeingCheckedOut } from '../../customer/cart/checkoutEvents';
import { getCheckoutCarts } from '../../customer/cart/rules/cartsInfo';
import { serviceOptionId } from '../../serviceOptions';
import { itemsPurchased } from '../../shop/catalogue/marketing';
import type { Product } from '../../shop/catalogue/product';
import { deliveryState } from '../../store';

export function currentPurchase(productList?: Product[]): PurchasedCarts {
  const { sixtyMinCart, oneDayCart, checkoutServiceOption } = deliveryState().cart;
  const isSingleCart = checkoutServiceOption !== serviceOptionId.AllDeliveries;
  return { sixtyMinCart, oneDayCart, productList, isSingleCart, checkoutServiceOption };
}

export function trackPurchaseAttempt(purchase: PurchasedCarts) {
  handleWhatCartIsBeingCheckedOut(AnalyticsEventTypes.REVENUE_MADE_A_PURCHASE, purchase);
  handleWhatCartIsBeingCheckedOut(AnalyticsEventTypes.PAYMENT_MADE, purchase, true);
}

export function trackPaidOrder(orderId: string, purchase: PurchasedCarts) {
  const lines = getCheckoutCarts(purchase).flatMap(({ lineItems }) => lineItems ?? []);
  itemsPurchased(orderId, lines, purchase.productList);
  handleWhatCartIsBeingCheckedOut(AnalyticsEventTypes.PAYMENT_COMPLETED, purchase);
  handleWhatCartIsBeingCheckedOut(AnalyticsEventTypes.REVENUE_COMPLETE_PURCHASE, purchase);
}

export function reportFailedOrder(error?: ApiFailure, errorMessage?: string) {
  const { sixtyMinCart, oneDayCart } = deliveryState().cart;
  addBreadcrumb('Failed to create order', 'OrderSummary', {
    errorMessage,
    sixtyMinCartId: sixtyMinCart.id,
    oneDaycartId: oneDayCart.id,
  });
  captureException(toSafeError(error, 'Failed to create order - /api/v2/orders'));
}
