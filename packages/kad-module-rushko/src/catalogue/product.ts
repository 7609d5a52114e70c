import type { StoreContext } from '../addresses/storeContexts';
import type { serviceOptionId } from '../constants/delivery';
import type { DigitalFulfilmentPatternId } from '../constants/digital';
import type { BonusBuy } from './bonusBuy';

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
    relatedDocuments?: unknown[];
    embeddedVideoFromExternalSource?: unknown;
    relatedVideos?: { url: string }[];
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
  serviceOptionId?: serviceOptionId;
  primaryServiceOptionId?: serviceOptionId;
  /** The most units that one delivery may hold; 0 is no limit. */
  productServiceOptions?: { serviceOptionId: serviceOptionId; maxItemThreshold: number }[];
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
  fulfilmentPattern?: DigitalFulfilmentPatternId;
  hideBackUps?: boolean;
  articleNumber?: string;
  unitOfMeasure?: string;
  alternativeProduct?: BackupChoice;
  alternativeProductInfo?: { active?: boolean; isStockAvailable?: boolean; ranged?: boolean };
}

/** One product as the whole package uses it. Prices are in rands. */
export interface Product extends ProductResponseItem {
  price: number;
  discountedPrice: number;
  outOfStock: boolean;
  forOver18?: boolean;
  store?: StoreContext;
  imageURL: string;
  imageProductCardURL: string;
  imageProductCardLargeURL: string;
  imagePDPURL: string;
  bonusBuys?: BonusBuy[];
  /** The deal that the product shows. */
  bonusBuy?: BonusBuy;
  productOfferImage?: string;
  productOfferImagePDP?: string;
  displayVariants?: Product[];
  /** Place in the list on show. */
  position?: number;
  selectedWeightRange?: WeightRange;
}

export function findProductById(products: Product[] | undefined, line: { productId?: string }): Product | undefined {
  return products?.find(({ id }) => id === line.productId);
}
