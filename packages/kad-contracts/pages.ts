export type ComponentType =
  'landscape' | 'portrait' | 'square' | 'banner' | 'product-carousel' | 'department' | 'circular' | 'destination';

export type KudoSavingsPromotion =
  'offers-for-you' | 'kudo-savings-bundles' | 'price-promotions' | 'bundle-specials' | 'promotions-on-products-you-buy';

/** Where a tile leads, or what fills a rail. */
export type ComponentLink =
  | { linkType: 'manual-product-selection'; productListId: string }
  | { linkType: 'dynamic-product-query'; productFilterId: string }
  | { linkType: 'kudo-savings'; kudoSavingsPromotion?: KudoSavingsPromotion }
  | { linkType: 'deep-link-manual'; webUrl: string }
  /** The route is `moduleId`, a hyphen and `superAppScreenId`. */
  | { linkType: 'deep-link-super-app'; moduleId: string; superAppScreenId: string }
  | { linkType: 'screen' | 'screen-with-macro-filter'; screenId: string };

interface Titled {
  displayName?: string;
  displayNameFontColor?: string;
  showDisplayName?: boolean;
}

/** One tile, rail or ad slot. */
export interface MerchandisedComponent extends Titled {
  id: string;
  /** The internal name, of which analytics make the journey. */
  name?: string;
  componentTypeId?: ComponentType;
  /** The page on which it stands. */
  screenId?: string;
  imageId?: string;
  backgroundColor?: string;
  mediaType?: 'google-ad-component';
  adPosition?: string;
  keyValuePairs?: Record<string, string>;
  macroFilterIds?: string[];
  link?: ComponentLink;
}

export interface MerchandisedSection extends Titled {
  id: string;
  componentTypeId: ComponentType;
  viewAll?: boolean;
  /** Components on one slide; for a rail, its number of products. */
  componentsToShow?: number;
  /** 0 is never. */
  autoScrollSeconds?: number;
  components?: MerchandisedComponent[];
}

export interface MerchandisedScreen extends Titled {
  name: string;
  imageId?: string;
  bannerMacroFilterId?: string;
  sections?: MerchandisedSection[];
}

export interface PageResponse {
  item?: { screen?: MerchandisedScreen; hasMoreSections?: boolean };
}

export interface InAppPopup {
  id: string;
  name?: string;
  active?: boolean;
  /** How often it may still be shown. */
  counter?: number;
  startingOn?: string;
  /** The address of its picture. */
  icon?: string;
  imageId?: string;
  header?: string;
  message?: string;
  callToAction?: string;
  closeButton?: string;
  isForCallToAction?: boolean;
  deepLinkType?: 'merchandising-screen' | 'non-merchandising-screen' | 'destination-outside';
  merchandisingId?: string;
  superAppScreen?: string;
  deepLinkUrl?: string;
}

export interface PopUpsResponse {
  popUps?: InAppPopup[];
}

export interface SponsoredList {
  type: 'add-to-cart' | 'sponsored';
  name?: string;
  products?: { id: string }[];
}

export interface SponsoredListResponse {
  item?: SponsoredList;
}
