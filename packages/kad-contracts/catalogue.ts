import type { Coordinates, ServiceOption, Success } from './common';

/** A store that serves the delivery address. What else the back end sends with it goes back unchanged. */
export interface StoreContext {
  storeId: string;
  serviceOptionIds?: ServiceOption[];
  [field: string]: unknown;
}

/** Whole grams. */
export interface WeightRange {
  minimumValue: number;
  maximumValue: number;
}

/** What the customer wants when the product can't be supplied. */
export interface BackupChoice {
  dontReplace?: boolean;
  productId?: string;
  selectedWeightRange?: WeightRange;
}

/** One product as the catalogue answers it. */
export interface ProductResponseItem {
  id: string;
  name: string;
  displayName?: string | null;
  shortDescription?: string;
  longDescription?: string;
  imageId?: string;
  imageIds?: string[];
  media?: {
    /** `url` is a path under the media service. */
    relatedDocuments?: { url?: string; fileName?: string } | null;
    /** An embed snippet or a plain link. */
    embeddedVideoFromExternalSource?: string | null;
    /** `url` is a path under the web API. */
    relatedVideos?: { url?: string } | null;
  };
  /** Cents; the price with the promotion while there is one. */
  priceWithoutDecimal: number;
  /** Turns `priceWithoutDecimal` into rands. */
  priceFactor: number;
  currencySymbol?: string;
  currency?: string;
  isOnPromotion?: boolean;
  bonusBuyIds?: string[];
  isStockAvailable?: boolean;
  isVariantStockAvailable?: boolean;
  ranged?: boolean;
  active?: boolean;
  stockOnHand?: number;
  storeId?: string;
  serviceOptionId?: ServiceOption;
  primaryServiceOptionId?: ServiceOption;
  /** The most units that one delivery may hold; 0 is no limit. */
  productServiceOptions?: { serviceOptionId: ServiceOption; maxItemThreshold: number }[];
  variableWeightOptions?: WeightRange[] | null;
  weightOptions?: string[];
  displayVariants?: ProductResponseItem[];
  displayCategories?: string[];
  categoryIds?: string[];
  attributes?: { name: string; value: string }[];
  boxContent?: string;
  requiresOver18?: boolean;
  hasAlcohol?: boolean;
  isSponsored?: boolean;
  sponsoredAdId?: string;
  isMedicalAidClaimable?: boolean;
  isVitalityProduct?: boolean;
  fulfilmentPattern?: 'airtime-direct-top-up' | 'airtime-voucher-code' | 'single-use-voucher-code' | 'bill-payment';
  hideBackUps?: boolean;
  articleNumber?: string;
  unitOfMeasure?: string;
  alternativeProduct?: BackupChoice;
  alternativeProductInfo?: { active?: boolean; isStockAvailable?: boolean; ranged?: boolean };
}

/** A deal. Products name theirs by id. */
export interface BonusBuy {
  id: string;
  name?: string;
  shortDescription?: string;
  longDescription?: string;
  discountType?: { code: 'other' | 'percentage' | 'fixed_discount' | 'amount' };
  /** The percentage, the rands off or the fixed price in rands, by `discountType`. */
  discountValue?: number;
  memberType?: { code: 'all' | 'fox_members' | 'particular_members' | 'non_members' };
  offerType?: { code: 'for_you' | 'targeted_offers' | 'non_members' };
  channelIndicator?: 'Store Only' | 'Online Only' | 'Store and Online';
  storeIds?: string[];
  productOfferImageId?: string;
  endDate?: string;
}

/** What an order's item tells of its product. */
export interface MinimalProduct {
  id?: string;
  name?: string;
  displayName?: string | null;
  imageId?: string;
  isStockAvailable?: boolean;
  variableWeightOptions?: WeightRange[] | null;
  currencySymbol?: string;
  categoryIds?: string[];
}

export interface DisplayCategory {
  id: string;
  name: string;
  imageId?: string;
  level: number;
  displayCategories?: DisplayCategory[];
}

export interface DisplayCategoryTreeResponse {
  displayCategoryTree?: DisplayCategory[];
}

export interface StoreContextsResponse {
  items?: StoreContext[];
}

interface FilterOption {
  name: string;
  count: number;
}

/** Customers know a macro filter as a destination. */
export interface MacroFilterOption {
  id: string;
  name?: string;
  displayName?: string;
  count?: number;
}

/** What a list can be narrowed by, with the number of products behind each choice. */
export interface FilterOptions {
  brandOptions?: FilterOption[];
  serviceOptions?: (FilterOption & { serviceOptionId: string })[];
  macroFilterOptions?: MacroFilterOption[];
  departmentOptions?: (FilterOption & { displayCategoryId: string })[];
  facetOptions?: { name: string; rank: number; attributeId: string; values: { value: string; count: number }[] }[];
}

/** What a list shows. Exactly one key is set. */
export interface ProductListSource {
  search?: string;
  productFilter?: { id: string };
  productList?: { id: string };
  productIds?: string[];
  barcode?: string;
  displayCategory?: { id: string; level: number };
  /** The article number followed by the unit of measure. */
  productAUoM?: string;
}

export type Banner = 'rushko' | 'curavo';

export interface SortOption {
  field: 'orderCount' | 'globalRateOfSale' | 'lastPurchaseDate' | 'name' | 'price';
  /** Without it the service's own order for that field applies. */
  direction?: 1 | -1;
}

export interface FacetSelection {
  attributeId: string;
  values: { value?: string }[];
}

export interface ProductsFilterRequest {
  filter: {
    showAllDisplayVariants?: boolean;
    showNotRangedProducts?: boolean;
    productListSource?: ProductListSource;
    /** Pages count from 0. */
    paginationOptions: { page: number; pageSize: number };
    filterOptions?: {
      dealsOnly?: boolean;
      serviceOptions?: { serviceOptionId?: string }[];
      brandOptions?: { name?: string }[];
      departmentOptions?: { displayCategoryId?: string }[];
      facetOptions?: FacetSelection[] | null;
      /** Ids of macro filters. */
      filterIds?: string[];
      banner?: Banner;
    };
    sortOptions?: SortOption;
  };
  userContext?: { storeContexts?: StoreContext[] | null; userId?: string; location?: Coordinates };
  includeFilterOptions?: true;
}

export interface FilterOptionsRequest {
  productListSource?: ProductListSource;
  storeContexts?: StoreContext[] | null;
  userId?: string;
  banner?: Banner;
}

export interface FilterOptionsResponse {
  filterOptions?: FilterOptions;
}

export interface ProductListResponse extends FilterOptionsResponse {
  products?: ProductResponseItem[];
  bonusBuys?: BonusBuy[];
  totalCount?: number;
}

export interface ProductsResponse extends Success {
  items?: ProductResponseItem[];
  bonusBuys?: BonusBuy[];
}

export interface MinimalProductsResponse {
  products?: MinimalProduct[];
}

export interface DealProductsResponse {
  items?: ProductResponseItem[];
  bonusBuy?: BonusBuy;
}

export interface PersonalOffersResponse extends Success {
  endDate?: string;
  /** Ids of deals by promotion category. */
  promotions?: Record<string, string[]>;
}

export interface BackupChoicesResponse {
  /** By product id. */
  alternativeProductIdMap?: Record<string, BackupChoice>;
}

/** The products of an order group for which credit was asked. */
export interface CreditedProductsIndex {
  orderGroupId: string;
  orders: { orderId: string; productIds: string[] }[];
}

export interface CreditedProductsResponse {
  /** The groups that hold a matching product. */
  orderGroups?: CreditedProductsIndex[];
}

export interface FavouritesResponse {
  /** Ids of products. */
  favourites?: string[];
}

export interface SearchTerm {
  term: string;
  productId?: string;
}

export interface SearchHistoryResponse {
  terms?: SearchTerm[];
}
