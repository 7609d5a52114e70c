import type { BonusBuy, ProductResponseItem, StoreContext } from 'kad-contracts/catalogue';
import type { LineItem } from 'kad-contracts/orders';
import type { RegistryMethods } from 'kad-engine/registry';
import { getObject, getString, isText, type Payload } from '../service/payload';

type ProductMapping = RegistryMethods['kad-module-rushko-handleProductResponseMapping'];

/** The delivery package's product record. */
export type Product = ReturnType<ProductMapping>;

/** A list, or a map by id. */
export type BonusBuys = BonusBuy[] | Record<string, BonusBuy>;

interface Mapping {
  handleProductResponseMapping: ProductMapping | undefined;
  storeContexts: StoreContext[] | null | undefined;
  bonusBuys?: BonusBuys | null;
}

const getProductMappingSource = (item: Payload) => getObject(item.productMetadata) ?? item;

export const isNimbiProductAvailableForPurchase = (item: { outOfStock?: unknown; isStockAvailable?: unknown }) =>
  item.outOfStock !== true && item.isStockAvailable !== false;

/** The assistant service's prices are cents, whatever `priceFactor` it sends with them. */
export function mapProductWithBonusBuys({
  product,
  fallbackSource = product,
  handleProductResponseMapping,
  storeContexts,
  bonusBuys,
}: Mapping & { product: object; fallbackSource?: object }) {
  const item = { ...product, priceFactor: 100 } as ProductResponseItem;
  const mapped = handleProductResponseMapping?.(item, storeContexts, bonusBuys ?? []);
  if (!mapped) return undefined;
  const textOf = (keys: string[], fallbackKey: string) =>
    getString(mapped, keys) ?? getString(fallbackSource, [fallbackKey]) ?? '';
  return {
    ...mapped,
    productImage: textOf(['imageProductCardURL', 'productImage'], 'productImage'),
    productDescription: textOf(['shortDescription', 'name'], 'productDescription'),
  };
}

/** The items that can be bought. Without the delivery package they stay as they came: no card draws them then. */
export function mapProductsWithBonusBuys({ products, ...mapping }: Mapping & { products: Payload[] }): Product[] {
  return products.flatMap((item) => {
    const product = getProductMappingSource(item);
    const mapped = mapProductWithBonusBuys({ ...mapping, product, fallbackSource: item });
    return isNimbiProductAvailableForPurchase(mapped ?? product) ? ({ ...item, ...mapped } as Product) : [];
  });
}

/** How many of a product the basket holds, in both carts and in all its variants. */
export function quantityInBasket(lines: Pick<LineItem, 'productId' | 'quantity'>[], product: Product): number {
  const ids = [product, ...(product.displayVariants ?? [])].map(({ id }) => id).filter(Boolean);
  return lines.reduce((sum, line) => sum + (ids.includes(line.productId) ? (line.quantity ?? 0) : 0), 0);
}

export function getProductId(product: { id?: unknown; cardId?: unknown; articleNumber?: unknown }, index: number) {
  const id = product.id ?? product.cardId ?? product.articleNumber;
  return isText(id) && id.trim() ? id : `product-${index}`;
}
