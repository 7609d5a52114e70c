import type { BonusBuy, ProductResponseItem, StoreContext } from 'kad-contracts/catalogue';
import { DEFAULT_PRICE_FACTOR } from '../../constants';
import { BonusBuyDiscountTypeCodes, BonusBuyOfferTypeCodes, isPersonalOffer } from './bonusBuy';
import { getImageURIFromFileId, getImageURIUsingDimensions } from './images';
import type { Product } from './product';
import {
  LARGE_PRODUCT_CARD_HEIGHT,
  LARGE_PRODUCT_CARD_WIDTH,
  PDP_HEIGHT,
  PDP_WIDTH,
  PRODUCT_CARD_HEIGHT,
  PRODUCT_CARD_WIDTH,
} from './sizes';
import { isProductVariableWeight } from './weights';

type StoreContexts = StoreContext[] | null | undefined;

/** The deals of a response: a list, or a map by id. */
type Deals = BonusBuy[] | Record<string, BonusBuy>;

/** The products of one response, each with its deals and variants. */
export function mapProducts(
  items: ProductResponseItem[] | null | undefined,
  storeContexts: StoreContexts,
  deals?: Deals | null,
): Product[] {
  return items?.map((item) => handleProductResponseMapping(item, storeContexts, deals ?? [])) ?? [];
}

export function handleProductResponseMapping(
  item: ProductResponseItem,
  storeContexts?: StoreContexts,
  deals?: Deals | null,
  offerIds?: string[],
): Product {
  const map = (one: ProductResponseItem) =>
    mapProductBonusBuys(mapProductResponseItemToProduct(one, storeContexts), deals, offerIds);
  const product = map(item);
  if (item.displayVariants) product.displayVariants = item.displayVariants.map(map);
  return product;
}

/** Attaches no deals, and leaves the variants as the item has them. */
export function mapProductResponseItemToProduct(item: ProductResponseItem, storeContexts?: StoreContexts): Product {
  const price = item.priceWithoutDecimal / (item.priceFactor || DEFAULT_PRICE_FACTOR);
  return {
    ...(item as Omit<ProductResponseItem, 'displayVariants'>),
    displayName: item.displayName || null,
    variableWeightOptions: isProductVariableWeight(item) ? item.variableWeightOptions : null,
    weightOptions: item.weightOptions?.filter((text) => text.trim()) ?? [],
    price,
    discountedPrice: price,
    outOfStock: !item.isStockAvailable,
    forOver18: item.requiresOver18,
    store: storeContexts?.find(({ storeId }) => storeId === item.storeId),
    imageURL: getImageURIFromFileId(item.imageId),
    imageProductCardURL: getImageURIUsingDimensions(PRODUCT_CARD_HEIGHT, PRODUCT_CARD_WIDTH, item.imageId),
    imageProductCardLargeURL: getImageURIUsingDimensions(
      LARGE_PRODUCT_CARD_HEIGHT,
      LARGE_PRODUCT_CARD_WIDTH,
      item.imageId,
    ),
    imagePDPURL: getImageURIUsingDimensions(PDP_HEIGHT, PDP_WIDTH, item.imageId),
  };
}

/** Changes and returns the product it is given. With `offerIds`, a personal offer that is not among them has expired. */
function mapProductBonusBuys(product: Product, deals?: Deals | null, offerIds?: string[]): Product {
  const ids = product.bonusBuyIds;
  if (!ids?.length || !deals) return product;
  product.bonusBuys = Array.isArray(deals)
    ? deals.filter(({ id }) => ids.includes(id))
    : ids.flatMap((id) => findDeal(deals, id) ?? []);

  const first = findDeal(deals, ids[0]);
  if (!first?.storeIds?.some((storeId) => storeId === product.storeId)) return product;

  const hasExpired = offerIds && isPersonalOffer(first) && !offerIds.includes(first.id);
  product.bonusBuy = hasExpired ? mapNextBonusBuyForExpiresOffersForYou(product, deals, offerIds) : first;
  const { productCardUri, pdpUri } = mapProductOfferImageToProduct(product.bonusBuy);
  product.productOfferImage = productCardUri;
  product.productOfferImagePDP = pdpUri;
  return product;
}

function mapNextBonusBuyForExpiresOffersForYou(product: Product, deals: Deals, offerIds: string[]) {
  return findDeal(
    deals,
    product.bonusBuyIds?.find((id) => offerIds.includes(id)),
  );
}

/** Only a personal offer that is described in words has a picture of its own. */
function mapProductOfferImageToProduct(deal?: BonusBuy) {
  const hasOwnPicture =
    isPersonalOffer(deal) &&
    deal?.discountType?.code === BonusBuyDiscountTypeCodes.Other &&
    deal.offerType?.code === BonusBuyOfferTypeCodes.ForYou;
  const imageId = hasOwnPicture ? deal.productOfferImageId : undefined;
  return {
    productCardUri: getImageURIUsingDimensions(PRODUCT_CARD_HEIGHT, PRODUCT_CARD_WIDTH, imageId),
    pdpUri: getImageURIUsingDimensions(PDP_HEIGHT, PDP_WIDTH, imageId),
  };
}

function findDeal(deals: Deals, id?: string): BonusBuy | undefined {
  if (Array.isArray(deals)) return deals.find((deal) => deal.id === id);
  return id && Object.hasOwn(deals, id) ? deals[id] : undefined;
}
