import { handleCartRemoval, trackGoToCartViaToasty } from './basketEvents';
import {
  handleOrderTracking,
  handleRevenueTracking,
  handleWhatCartIsBeingCheckedOut,
  trackCheckoutOutOfStock,
  trackDigitalCheckoutAttempt,
} from './checkoutEvents';
import { handleSearchBehavior, trackPurchaseClick } from './screenEvents';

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
