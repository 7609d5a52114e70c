/** Vocabulary of merchandised pages. */

export const ComponentTypes = {
  Landscape: 'landscape',
  Portrait: 'portrait',
  ProductCarousel: 'product-carousel',
  Department: 'department',
  Circular: 'circular',
  Square: 'square',
  Banner: 'banner',
  Destination: 'destination',
} as const;
export type ComponentTypes = (typeof ComponentTypes)[keyof typeof ComponentTypes];

/** Media type of a component that is an advertisement. */
export const ComponentMediaType = { GoogleAdComponent: 'google-ad-component' } as const;

/** What a tap on a component opens. */
export const ComponentLinkTypes = {
  ManualProductSelection: 'manual-product-selection',
  DynamicProductQuery: 'dynamic-product-query',
  DeepLinkManual: 'deep-link-manual',
  DeepLinkSuperApp: 'deep-link-super-app',
  Screen: 'screen',
  KudoSavings: 'kudo-savings',
  ScreenWithMacroFilter: 'screen-with-macro-filter',
} as const;
export type ComponentLinkTypes = (typeof ComponentLinkTypes)[keyof typeof ComponentLinkTypes];

/** Whose merchandised page is on show: the shop's or the pharmacy's. */
export const MerchandisedScreenBanner = { Rushko: 'rushko', Curavo: 'curavo' } as const;
export type MerchandisedScreenBanner = (typeof MerchandisedScreenBanner)[keyof typeof MerchandisedScreenBanner];

export const SponsoredListType = { add_to_cart: 'add-to-cart', sponsored: 'sponsored' } as const;
export type SponsoredListType = (typeof SponsoredListType)[keyof typeof SponsoredListType];

/** Templates of the engine's pop-ups that this package draws. */
export const PopupIds = { PagesInAppPopupId: 'pages-in-app-popups' } as const;

export const DEFAULT_PRODUCTS_CAROUSEL_COUNT = 30;
