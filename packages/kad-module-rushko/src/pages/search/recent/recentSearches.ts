import type { Product } from '../../../shop/catalogue/product';

export interface RecentSearchItem {
  term: string;
  productId: string | null;
  count: number;
  imageId: string | null;
  /** Milliseconds since the epoch. */
  updatedOn: number;
  product?: Product;
}

export function createRecentSearchItem(term: string, product?: Product): RecentSearchItem {
  return {
    term,
    productId: product?.id || null,
    count: 1,
    imageId: product?.imageId || null,
    updatedOn: Date.now(),
    product,
  };
}

/** The service may send ids as numbers. */
export function addProductDataToRecentSearches(items: RecentSearchItem[], products?: Product[]): RecentSearchItem[] {
  return items.map((item) => {
    const product = products?.find(({ id }) => String(id) === String(item.productId));
    return product ? { ...item, product } : item;
  });
}
