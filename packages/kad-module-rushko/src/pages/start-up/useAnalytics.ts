// No screen uses this yet.

import { handleCartRemoval, trackGoToCartViaToasty } from '../../customer/cart/basketEvents';
import {
  handleOrderTracking,
  handleRevenueTracking,
  handleWhatCartIsBeingCheckedOut,
  trackCheckoutOutOfStock,
  trackDigitalCheckoutAttempt,
} from '../../customer/cart/checkoutEvents';
import { handleSearchBehavior, trackPurchaseClick } from '../../shop/catalogue/screenEvents';

const events = {
  handleSearchBehavior,
  trackGoToCartViaToasty,
  handleCartRemoval,
  handleRevenueTracking,
  handleWhatCartIsBeingCheckedOut,
  handleOrderTracking,
  trackCheckoutOutOfStock,
  trackPurchaseClick,
  trackDigitalCheckoutAttempt,
};

/** The events that say who the customer is, from the search to the purchase. */
export const useAnalytics = () => events;
