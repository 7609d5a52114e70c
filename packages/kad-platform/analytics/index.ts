/*
 * Implements three event services on one recorder, each under a channel name of its own. Marketing
 * also works in the other direction: `start` keeps a callback, and `handleNotification` passes
 * message data to it without recording anything.
 */
import { record } from '../recorder';
import { type AnalyticsService, type AttributionEvents, MarketingCallback, type MarketingService } from './types';

// No service is connected yet: what each would receive goes to the recorder.

export const analytics: AnalyticsService = {
  // Being async, it turns an error thrown by the recorder into a rejection; the marketing methods
  // would throw it straight at their caller.
  logEvent: async (name, parameters) => record('analytics', name, parameters),
};

export const attribution: AttributionEvents = {
  logEvent: async (name, values) => record('attribution', name, values),
};

/**
 * Shared by the whole module: a second `start` replaces the callback of the first.
 */
let onMarketingCallback: Parameters<MarketingService['start']>[2] | undefined;

export const marketing: MarketingService = {
  start: (partner, appGroup, onCallback) => {
    onMarketingCallback = onCallback;
    record('marketing', 'start', { partner, appGroup });
  },
  // Before `start` there is no callback, and the notification is dropped, not kept for later.
  handleNotification: (data) => onMarketingCallback?.(MarketingCallback.NotificationOpened, data),
  signIn: (userId) => record('marketing', 'sign in', { userId }),
  signOut: () => record('marketing', 'sign out'),
  logEvent: (name, parameters) => record('marketing', name, parameters),
  itemAddedToCart: (product) => record('marketing', 'item added to cart', product),
  itemRemovedFromCart: (productId) => record('marketing', 'item removed from cart', { productId }),
  cartCleared: () => record('marketing', 'cart cleared'),
  itemPurchased: (saleId, product) => record('marketing', 'item purchased', { saleId, product }),
  visitHomePage: () => record('marketing', 'home page'),
  visitListingPage: (taxonomy) => record('marketing', 'listing page', { taxonomy }),
  visitProductPage: (product) => record('marketing', 'product page', product),
  visitCartPage: (products) => record('marketing', 'cart page', { products }),
};
