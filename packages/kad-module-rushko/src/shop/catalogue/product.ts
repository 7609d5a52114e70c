import type { BonusBuy, MinimalProduct, ProductResponseItem, StoreContext, WeightRange } from 'kad-contracts/catalogue';
import { uniqueByField } from '../../text/ids';
import { BonusBuyChannelIndicator } from './bonusBuy';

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

export function findProductById(
  products: Product[] | null | undefined,
  line: { productId?: string },
): Product | undefined {
  return products?.find(({ id }) => id === line.productId);
}

/** A variant in stock makes the product available too, unless `isStrict`. */
export function checkProductAvailability(product: Product, isStrict = false): boolean {
  const { isStockAvailable, ranged, outOfStock, active, isVariantStockAvailable } = product;
  return !!((isStockAvailable && ranged && !outOfStock && active) || (!isStrict && isVariantStockAvailable));
}

type Named = Pick<Partial<ProductResponseItem>, 'name' | 'displayName' | 'variableWeightOptions'>;

/** "Beef Mince Per Kg" becomes "Beef Mince (450g - 500g)". */
export function getProductDisplayName(product?: Named | null): string {
  const name = product?.displayName || product?.name || '';
  const range = product?.variableWeightOptions?.[0];
  if (!range || !/per kg/i.test(name)) return name;
  return `${name.replace(/per kg/i, '').trim()} (${range.minimumValue}g - ${range.maximumValue}g)`;
}

/** One variant is no choice. */
export function hasVariants(product?: Pick<ProductResponseItem, 'displayVariants'> | null): boolean {
  return (product?.displayVariants?.length ?? 0) > 1;
}

/** Medicine that takes a script. */
export const isDispensed = ({ displayCategories }: Pick<ProductResponseItem, 'displayCategories'>) =>
  !!displayCategories?.includes('Dispensary');

/** Part of the health-rewards programme. */
export function isVitalityProduct({ attributes }: Pick<ProductResponseItem, 'attributes'>): boolean {
  return !!attributes?.some(({ name, value }) => name === 'Vitality Product' && value === 'Yes');
}

export function hasOnlineOnlyDeal({ isVariantStockAvailable, isStockAvailable, bonusBuy }: Product): boolean {
  return (
    !!isVariantStockAvailable &&
    !!isStockAvailable &&
    bonusBuy?.channelIndicator === BonusBuyChannelIndicator.OnlineOnly
  );
}

export function getDedupedDisplayVariants(product: Product): Product[] {
  return uniqueByField([product, ...(product.displayVariants ?? [])], 'id');
}

/** Nothing uses it yet. */
export function initialiseQuantities(products?: Pick<Product, 'id'>[] | null): Record<string, number> {
  return Object.fromEntries(products?.map(({ id }) => [id, 0]) ?? []);
}

/** Nothing uses it yet. */
export function isSupportedDeliveryMechanism(pattern?: string): boolean {
  return ['single-use-voucher-code', 'airtime-direct-top-up', 'airtime-voucher-code'].includes(pattern ?? '');
}

/** Gives each item of an order its product; one that is not among them keeps what it has. */
export function mapProductsToOrderItems<
  Order extends { orderItems?: { productId?: string; productMinInfo?: MinimalProduct | null }[] | null },
>(order: Order, products: MinimalProduct[] = []): Order {
  const orderItems = order.orderItems?.map((item) => ({
    ...item,
    productMinInfo: products.find(({ id }) => id === item.productId) ?? item.productMinInfo,
  }));
  return { ...order, orderItems };
}
