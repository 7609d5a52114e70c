import { refuse } from '../core/reply';
import { bulk } from './assortment/bulk';
import { cupboard } from './assortment/cupboard';
import { digital } from './assortment/digital';
import { dispensary } from './assortment/dispensary';
import { fresh } from './assortment/fresh';
import { household } from './assortment/household';
import { withParticulars } from './assortment/particulars';
import { treats } from './assortment/treats';
import type { Product } from './product';

/** In the order of the shelves. */
export const products: Product[] = [
  ...fresh,
  ...cupboard,
  ...treats,
  ...household,
  ...dispensary,
  ...digital,
  ...bulk,
].map(withParticulars);

/** All that can be listed: a Hyper store has everything. */
export const hyperProducts = products.filter(({ isBehindCounter }) => !isBehindCounter);

export const shelvedProducts = hyperProducts.filter(({ isBulk }) => !isBulk);

/** For seeds that need many: in stock, and brought within the hour by every store. */
export const everydayProducts = shelvedProducts.filter(
  ({ serviceOptionId, stockOnHand, isRanged, johannesburg, hasAlcohol }) =>
    serviceOptionId === 'sixty-min-delivery' && stockOnHand > 0 && isRanged && johannesburg.isRanged && !hasAlcohol,
);

const byId = new Map(products.map((product) => [product.id, product]));

export const productWithId = (id: string) => byId.get(id);

export const productsWithIds = (ids: string[]) => [...new Set(ids)].flatMap((id) => byId.get(id) ?? []);

/** Without brand and size. Only the source names products this way, so an unknown one is a mistake in it. */
export function productTitled(title: string): Product {
  const product = products.find((each) => each.title === title);
  if (!product) throw new Error(`No product has the title "${title}"`);
  return product;
}

/** For seeds and steering routes, by the full name: an unknown one is refused. */
export const productNamed = (name: string) =>
  products.find((product) => product.name === name) ?? refuse(404, `No product is called "${name}"`);
