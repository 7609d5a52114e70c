import { handleCartRemoval, trackGoToCartViaToasty } from './basketEvents';
import {
  handleOrderTracking,
  handleWhatCartIsBeingCheckedOut,
  trackCheckoutOutOfStock,
  trackDigitalCheckoutAttempt,
} from './checkoutEvents';
import { handleSearchBehavior, trackPurchaseClick } from './screenEvents';

const events = {
  handleSearchBehavior,
  trackGoToCartViaToasty,
  handleCartRemoval,
  handleWhatCartIsBeingCheckedOut,
  handleOrderTracking,
  trackCheckoutOutOfStock,
  trackPurchaseClick,
  trackDigitalCheckoutAttempt,
};

/** The events that say who the customer is, from the search to the purchase. */
export const useAnalytics = () => events;
