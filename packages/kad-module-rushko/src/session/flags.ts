import { ProfileFeatureFlags } from 'kad-engine/constants';

/** Switches of the signed-in customer that the package reads, each with what it turns on. */
export const FeatureFlagKey = {
  /** A delivered order can be reported as missing. */
  DeliveryNotReceived: 'delivery-not-received',
  /** Products have no health badge. */
  HideVitalityIcon: 'hide-vitality-icon',
  /** The page of a delivered order does not ask for a rating in the app store. */
  HideRateUsOnAppStoreButton: 'hide-rate-us-on-app-store-button',
  /** My Shop has the tile "Save for Later". */
  MyFavourites: 'my-favourites',
  /** My Shop has the tile "Manage Backups", which opens nothing yet. */
  MyBackups: 'my-backups',
  /** The credit for a late delivery is told in the older words. */
  HideUpdatedServiceGuaranteeModal: 'hide-updated-service-guarantee-modal',
  /** The products of a placed order can be changed. */
  ShowOrderAmendmentEditProductsButton: 'show-order-amendment-edit-products-button',
  /** Products can be returned by having them collected. */
  ReturnCollections: 'return-collections',
  /** The second payment flow: the bank's answer comes by event. Without it, the app authorises the payment itself. */
  EnableV2PaymentsOrders: 'enable-v2-payments-orders',
  /** Wallet credit is paid out through the second version of the refund calls. */
  EnableV2PaymentsRefunds: 'enable-v2-payments-refunds',
  /** The checkout takes no promo code. */
  HideDiscountCodes: 'hide-discount-codes',
  /** My Profile and My Orders show airtime and vouchers that were bought. */
  EnableDigitalDelivery: 'super-app-enable-digital-delivery',
  /** The orders load again when the app returns to the front. */
  FetchOrdersOnAppActive: 'fetch-orders-on-app-active',
  /** The orders load again when the socket opens. */
  FetchOrderOnWsEstablished: 'fetch-order-on-ws-established',
  /** A bank's page that fails to load leads Home. */
  NavToHomeOnWebViewError: 'navigate-to-home-on-web-view-error',
  /** The assistant's button on Home, with the smart basket. */
  NimbiSmartSuggestions: ProfileFeatureFlags.NimbiSmartSuggestions,
  /** "Chat" in the search box. */
  NimbiSmartChat: 'nimbi-smart-chat',
  /** The tab "My Bill Payments" lists examples, in place of "Coming soon". */
  EnableBillPayments: 'super-app-enable-bill-payments',
  /** The second slot display: the slots of both deliveries, from the slots service. */
  EnableSlotDisplayV2: 'enable-slot-display-v2',
  /** Products are drawn with the design system's card. */
  EnableUiLibraryProductCard: 'super-app-enable-ui-library-product-card',
  /** The search takes the pharmacy's looks on the pharmacy's pages. */
  EnableCuravo: ProfileFeatureFlags.EnableCuravo,
  /** Order events come through the engine's socket, not one of this package's own. */
  EnableWebSocketServiceV2: 'super-app-enable-websockets-v2',
  /** Searches from the page of a shop within the shop stay within it. */
  EnableBannerMacroFilter: 'super-app-enable-banner-macrofilter',
  /** Purselet: its balance in the wallet, and paying with it at the checkout. */
  EnableZephor: ProfileFeatureFlags.EnableZephor,
  /** The app follows an address that was chosen on another channel. */
  EnableAddressSynchronization: 'super-app-enable-address-synchronization',
  /** The fourth version of the cart calls, and the basket's summary with a card for each brand. */
  EnableV4Cart: 'super-app-enable-v4-cart',
  /** American Express cards are accepted. */
  EnableAmex: ProfileFeatureFlags.EnableAmex,
  /** A list's filters come with its products, not by a call of their own. */
  EnableSingleProductListCall: 'super-app-enable-single-product-list-call',
  /** The paid plan's card is linked through the BFF. */
  EnablePromoCodes: ProfileFeatureFlags.EnablePromoCodes,
} as const;
export type FeatureFlagKey = (typeof FeatureFlagKey)[keyof typeof FeatureFlagKey];

/** Channels through which Home offers order updates. */
export const NotificationTypes = { Whatsapp: 'whatsapp', Push: 'push notifications', Both: 'whatsapp & push' } as const;
export type NotificationTypes = (typeof NotificationTypes)[keyof typeof NotificationTypes];
