/** Switches of the signed-in customer that the package reads. */
export const FeatureFlagKey = {
  DeliveryNotReceived: 'delivery-not-received',
  HideVitalityIcon: 'hide-vitality-icon',
  HideRateUsOnAppStoreButton: 'hide-rate-us-on-app-store-button',
  MyFavourites: 'my-favourites',
  MyBackups: 'my-backups',
  HideUpdatedServiceGuaranteeModal: 'hide-updated-service-guarantee-modal',
  ShowOrderAmendmentEditProductsButton: 'show-order-amendment-edit-products-button',
  ReturnCollections: 'return-collections',
  EnableV2PaymentsOrders: 'enable-v2-payments-orders',
  EnableV2PaymentsRefunds: 'enable-v2-payments-refunds',
  HideDiscountCodes: 'hide-discount-codes',
  EnableDigitalDelivery: 'super-app-enable-digital-delivery',
  FetchOrdersOnAppActive: 'fetch-orders-on-app-active',
  FetchOrderOnWsEstablished: 'fetch-order-on-ws-established',
  NavToHomeOnWebViewError: 'navigate-to-home-on-web-view-error',
  NimbiSmartSuggestions: 'nimbi-smart-suggestions',
  NimbiSmartChat: 'nimbi-smart-chat',
  EnableBillPayments: 'super-app-enable-bill-payments',
  EnableSlotDisplayV2: 'enable-slot-display-v2',
  EnableUiLibraryProductCard: 'super-app-enable-ui-library-product-card',
  EnableCuravo: 'enable-curavo',
  EnableWebSocketServiceV2: 'super-app-enable-websockets-v2',
  EnableBannerMacroFilter: 'super-app-enable-banner-macrofilter',
  EnableZephor: 'super-app-enable-zephor',
  EnableAddressSynchronization: 'super-app-enable-address-synchronization',
  EnableV4Cart: 'super-app-enable-v4-cart',
  EnableAmex: 'enable-amex-app',
  EnableSingleProductListCall: 'super-app-enable-single-product-list-call',
  EnablePromoCodes: 'super-app-enable-promo-codes',
} as const;
export type FeatureFlagKey = (typeof FeatureFlagKey)[keyof typeof FeatureFlagKey];

/** Channels through which Home offers order updates. */
export const NotificationTypes = { Whatsapp: 'whatsapp', Push: 'push notifications', Both: 'whatsapp & push' } as const;
export type NotificationTypes = (typeof NotificationTypes)[keyof typeof NotificationTypes];
