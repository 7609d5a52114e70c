/*
 * Finds the products that a list source stands for. A source may carry several fields, of which
 * the first in a fixed order wins: search text, product ids, barcode, article code, list by hand,
 * and last a category or query over the shelves. The result also tells which products were asked
 * for by name, and the product list spares those when it cuts families to one.
 */
import { dealFor, isPersonal } from '../deals';
import { categoryId, type Product, unitOfMeasure } from '../product';
import { offerFor, type Shopper } from '../productItem';
import { hyperProducts, productNamed, productsWithIds, shelvedProducts } from '../products';
import { destinations } from './destinations';
import type { ListSource } from './request';
import { search } from './search';

export interface Found {
  products: Product[];
  /** Asked for in person: these are listed even beside others of their family. */
  named: Product[];
}

/**
 * Looked up when the module loads, in the order written, which is also the order of the list.
 */
const chosen = (...names: string[]) => names.map(productNamed);

/** Lists put together by hand, for pages and links. */
export const productLists = new Map([
  [
    'braaipack',
    chosen(
      'Oak & Ember Charcoal 4 kg',
      'Oak & Ember Firelighters 24 Pack',
      'Oak & Ember Beef Burger Patties 4 Pack',
      'Oak & Ember Smoky Braai Marinade 750 ml',
      'Little Acre Sweetcorn 4 Pack',
      'Tafel & Thyme Chakalaka Mild 410 g',
    ),
  ],
  [
    'essentials',
    chosen(
      'Mooi Meadow Full Cream Fresh Milk 2 L',
      'Highveld Mill White Bread 700 g',
      'Morning Field Large Eggs 18 Pack',
      'Little Acre Royal Apples 1.5 kg',
      'Mooi Meadow Salted Butter 500 g',
      'Kettle & Clove Ground Coffee 250 g',
      'Karoo Springs Orange Juice 1 L',
      'Little Acre Vine Tomatoes 1 kg',
      'Highveld Mill Long Grain Rice 2 kg',
      'Homely Toilet Paper 18 Rolls',
    ),
  ],
  [
    'newin',
    chosen(
      'Early Ibis Honey & Almond Granola 750 g',
      'Crinkle Creek Sea Salt Chips 125 g',
      'Early Ibis Cocoa Crunch 375 g',
      'Vygie Valley Raw Comb Honey 250 g',
      'Mooi Meadow Strawberry Yoghurt 1 kg',
      'Spice Dhow Peri-Peri Sauce Hot 250 ml',
      'Fizzwick Zero Sugar Cola 6 Pack',
      'Homely Wireless Headphones',
    ),
  ],
  [
    'pastanight',
    chosen(
      'Casa Lenzi Penne Rigate 500 g',
      'Casa Lenzi Tomato & Basil Sauce 400 g',
      'Casa Lenzi Tagliatelle 500 g',
      'Casa Lenzi Arrabbiata Sauce 400 g',
      'Casa Lenzi Macaroni 500 g',
      'Casa Lenzi Basil Pesto 190 g',
      'Tafel & Thyme Olive Oil 750 ml',
    ),
  ],
]);

/**
 * The prefixes keep a brand and a destination with the same name apart, as both are keys of the
 * one query map.
 */
export const brandQueryId = (brand: string) => `brand-${categoryId(brand)}`;
export const destinationQueryId = (id: string) => `destination-${id}`;

type Query = (product: Product, shopper: Shopper) => boolean;

/**
 * Judges only the one deal that the customer gets. If that is a personal one, the product is
 * missing from the general deals, even when a later deal for everyone applies to it as well.
 */
const hasDeal =
  (isWanted: typeof isPersonal): Query =>
  (product, { customer }) => {
    const deal = dealFor(customer, product);
    return deal !== undefined && isWanted(deal);
  };

/** Queries that pages refer to by a name of their own; any other name is a category's id. */
const queries = new Map<string, Query>([
  ['on-promotion', (product, shopper) => offerFor(shopper, product).isOnPromotion],
  ['deals', hasDeal((deal) => !isPersonal(deal))],
  ['pairs', hasDeal(({ discountType }) => discountType.code === 'other')],
  ['best-sellers', ({ sold }) => sold > 850],
  ['hyper', ({ serviceOptionId }) => serviceOptionId === 'one-day-delivery'],
  ...destinations.map(({ id, holds }): [string, Query] => [destinationQueryId(id), holds]),
  ...[...new Set(shelvedProducts.map(({ brand }) => brand))].map((name): [string, Query] => [
    brandQueryId(name),
    ({ brand }) => brand === name,
  ]),
]);

/**
 * The bulk switch matters only to searches and shelf queries; a barcode or an article code is
 * looked up among the hyper products either way.
 */
export function find(shopper: Shopper, source: ListSource, withBulk = false): Found {
  const named = (products: Product[]) => ({ products, named: products });
  const shelved = (query: Query) =>
    (withBulk ? hyperProducts : shelvedProducts).filter((product) => query(product, shopper));
  // Only the requested code is put in capitals; the product's own code is compared as it stands.
  const code = source.productAUoM?.toUpperCase();

  // Compared with undefined so that a text without any words is still a search, one that finds
  // nothing, and does not fall through to the other fields.
  if (source.search !== undefined) {
    const { byName, byCategory } = search(source.search, withBulk);
    // Matches by name go first and are kept even beside their family. Those found only through
    // their shelf are cut to one of each family.
    return { products: [...byName, ...byCategory], named: byName };
  }
  if (source.productIds) return named(productsWithIds(source.productIds));
  if (source.barcode) return named(hyperProducts.filter(({ barcode }) => barcode === source.barcode));
  if (code) return named(hyperProducts.filter((product) => product.articleNumber + unitOfMeasure(product) === code));
  // An unknown list is empty, not an error.
  if (source.productList) return named(productLists.get(source.productList.id) ?? []);

  const id = (source.displayCategory ?? source.productFilter)?.id ?? '';
  // Only a product filter can name a query. If no query has that name, the id is taken for a
  // category's, as it is for a display category.
  const query = source.productFilter && queries.get(id);
  return { products: shelved(query ?? (({ categoryIds }) => categoryIds.includes(id))), named: [] };
}
