/** Every operation resolves when the service has taken the event, and rejects when it refuses. */
export interface AnalyticsService {
  logEvent(name: string, parameters: Record<string, string | undefined>): Promise<void>;
}

/**
 * Looser than analytics: values may have any type, and `undefined` may stand for all of them,
 * though the argument cannot be left out.
 */
export interface AttributionEvents {
  logEvent(name: string, values: Record<string, unknown> | undefined): Promise<void>;
}

/**
 * Event values sorted by type. All five groups are required, so an event with a single text still
 * carries four empty ones.
 */
export interface MarketingParameters {
  texts: Record<string, string>;
  integers: Record<string, number>;
  flags: Record<string, boolean>;
  dates: Record<string, Date>;
  lists: Record<string, string[]>;
}

export interface MarketingProduct {
  id: string;
  name: string;
  taxonomy: string[];
  imageUrl: string;
  /** Rand. */
  price: number;
  currency: string;
  quantity?: number;
  salePrice?: number;
}

export const MarketingCallback = { NotificationOpened: 0, CustomAction: 4 } as const;

/**
 * Its methods return nothing, unlike those of the two event interfaces, so a caller has no promise
 * to wait for or catch.
 */
export interface MarketingService {
  /**
   * `type` is a plain number, not limited to the values in MarketingCallback.
   */
  start(partner: string, appGroup: string, onCallback: (type: number, data: Record<string, unknown>) => void): void;
  /** For the data of a push message that this service has sent. */
  handleNotification(data: Record<string, unknown>): void;
  signIn(userId: string): void;
  signOut(): void;
  logEvent(name: string, parameters?: MarketingParameters): void;
  itemAddedToCart(product: MarketingProduct): void;
  itemRemovedFromCart(productId: string): void;
  cartCleared(): void;
  itemPurchased(saleId: string, product: MarketingProduct): void;
  visitHomePage(): void;
  visitListingPage(taxonomy: string[]): void;
  visitProductPage(product: MarketingProduct): void;
  visitCartPage(products: MarketingProduct[]): void;
}
