import { envConfig } from '../../../api/environment';
import { getArticleUnitOfMeasure } from '../../../shop/catalogue/marketing';
import type { Product } from '../../../shop/catalogue/product';
import { toKebabCase } from '../../../text/names';

/** The link ends in the product's code, or its id, which is all that the app reads of it. */
export function getShareMessage(product: Product): string {
  const slug = toKebabCase(`${product.name} ${getArticleUnitOfMeasure(product) ?? product.id}`);
  return `I found this product on Brindle Online. Tap here to check it out: ${envConfig.PRODUCT_SHARING_LINK}${encodeURIComponent(slug)}

Price and availability depend on your delivery area.`;
}
