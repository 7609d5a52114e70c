import type { LineItem } from 'kad-contracts/orders';
import { marketing } from 'kad-platform/analytics';
import type { MarketingProduct } from 'kad-platform/analytics/types';
import { toTitleCase } from '../../text/names';
import { getImageURIFromFileId } from './images';
import { getBonusBuyPrice } from './prices';
import type { Product } from './product';

/** What the marketing service learns of the customer's shopping, beside the events. */

interface Options {
  quantity?: number;
  /** Where the product was found, from the general to the particular. */
  taxonomy?: string[];
}

/** The code of a product on the brand's web shop: "123KG". */
export function getArticleUnitOfMeasure({ articleNumber, unitOfMeasure }: Product): string | null {
  return articleNumber && unitOfMeasure ? `${articleNumber}${unitOfMeasure}` : null;
}

export function mapProductToInsiderProduct(product: Product, { quantity, taxonomy }: Options = {}): MarketingProduct {
  const dealPrice = product.bonusBuy && getBonusBuyPrice(product);
  return {
    id: getArticleUnitOfMeasure(product) ?? '',
    name: product.name,
    taxonomy: taxonomy?.map(toTitleCase) ?? ['-'],
    imageUrl: getImageURIFromFileId(product.imageId),
    price: product.priceWithoutDecimal / product.priceFactor,
    currency: product.currency ?? '',
    ...(quantity && { quantity }),
    ...(typeof dealPrice === 'number' && { salePrice: Number(dealPrice.toFixed(2)) }),
  };
}

/** A product of the other delivery isn't the line's. */
export function mapLineItemsToInsiderProducts(
  lines?: LineItem[] | null,
  products?: Product[] | null,
): MarketingProduct[] {
  return (lines ?? []).flatMap(({ productId, serviceOptionId, quantity }) => {
    const product = products?.find((known) => known.id === productId && known.serviceOptionId === serviceOptionId);
    return product ? mapProductToInsiderProduct(product, { quantity }) : [];
  });
}

export function itemAddedToCart(product: Product | null | undefined, options: Options = { quantity: 1 }) {
  if (product) marketing.itemAddedToCart(mapProductToInsiderProduct(product, options));
}

/** The service takes one unit at a time; the count may be a change below 0. */
export function itemRemovedFromCart(product: Product | null | undefined, count = 1) {
  const id = product && getArticleUnitOfMeasure(product);
  for (let unit = 0; id && unit < Math.abs(count); unit++) marketing.itemRemovedFromCart(id);
}

export const clearCart = () => marketing.cartCleared();

export const viewHome = () => marketing.visitHomePage();

export function viewProduct(product: Product | null | undefined, options?: Options) {
  if (product) marketing.visitProductPage(mapProductToInsiderProduct(product, options));
}

export function visitListingPage(taxonomy?: string[] | null) {
  marketing.visitListingPage(taxonomy?.length ? taxonomy.map(toTitleCase) : ['-']);
}

export function viewCart(lines?: LineItem[] | null, products?: Product[] | null) {
  marketing.visitCartPage(mapLineItemsToInsiderProducts(lines, products));
}

export function itemsPurchased(saleId: string, lines?: LineItem[] | null, products?: Product[] | null) {
  for (const product of mapLineItemsToInsiderProducts(lines, products)) marketing.itemPurchased(saleId, product);
}
