/*
 * Validates a request for a product list and holds the steps that turn it into one page.
 * `productsOf` picks the starting list, `filtered` narrows it, `sorted` orders it and `pageOf`
 * cuts out the page, which has to come last or the other steps would see one page only.
 * `filterOptionsOf` counts the choices within the list it is given. None of them changes the list
 * passed in, which matters because `productsOf` can return the shared `products` itself.
 */
import type { FilterOptions } from 'kad-contracts/catalogue';
import * as v from 'valibot';
import { integer, storeContexts, text } from '../core/schemas';
import type { Product } from './product';
import { categoryId, currentPrice } from './productItem';
import { products } from './products';

const byId = v.optional(v.object({ id: text }));
const listOf = <Entries extends v.ObjectEntries>(entries: Entries) => v.nullish(v.array(v.object(entries)));

export const listFilter = v.object({
  productListSource: v.optional(
    v.object({
      search: v.optional(v.string()),
      productFilter: byId,
      productList: byId,
      displayCategory: byId,
      productIds: v.optional(v.array(text)),
      barcode: v.optional(text),
      productAUoM: v.optional(text),
    }),
  ),
  paginationOptions: v.optional(v.object({ page: v.optional(integer()), pageSize: v.optional(integer(1)) })),
  filterOptions: v.optional(
    v.object({
      dealsOnly: v.optional(v.boolean()),
      serviceOptions: listOf({ serviceOptionId: text }),
      brandOptions: listOf({ name: text }),
      departmentOptions: listOf({ displayCategoryId: text }),
      facetOptions: listOf({ attributeId: text }),
    }),
  ),
  sortOptions: v.optional(v.object({ field: v.string(), direction: v.optional(v.picklist([1, -1])) })),
});

type ListFilter = v.InferOutput<typeof listFilter>;

export const listRequest = v.object({ filter: listFilter, userContext: v.optional(v.object({ storeContexts })) });

/** Lists that pages refer to by a name of their own; any other name is a department or a category. */
const namedLists = new Map<string, (product: Product) => boolean>([
  ['on-promotion', ({ promotionPrice }) => promotionPrice !== undefined],
  ['deals', ({ dealIds }) => dealIds.length > 0],
  ['best-sellers', ({ sold }) => sold > 700],
]);

/**
 * The first source present wins, in the order of the checks: a request with both a search and a
 * barcode is answered by the search alone.
 */
export function productsOf(source: ListFilter['productListSource']): Product[] {
  if (!source) return products;
  const { search, productIds, barcode, productAUoM, displayCategory, productFilter, productList } = source;
  // Compared with undefined, so an empty search counts as one and, having no words, matches every
  // product.
  if (search !== undefined) return products.filter((product) => matches(product, search));
  // Keeps the order and the repeats of the ids asked for, and skips unknown ones.
  if (productIds) return productIds.flatMap((id) => products.find((product) => product.id === id) ?? []);
  if (barcode) return products.filter((product) => product.barcode === barcode);
  // The code has to begin with the article number, so "10023EA" finds the product numbered
  // "10023".
  if (productAUoM) return products.filter(({ articleNumber }) => productAUoM.startsWith(articleNumber));
  const id = (displayCategory ?? productFilter ?? productList)?.id ?? '';
  return products.filter(namedLists.get(id) ?? ((product) => isIn(product, id)));
}

const isIn = ({ department, category }: Product, id: string) =>
  categoryId(department) === id || categoryId(category) === id;

/** Every word must begin a word of the product's name, or of where it stands in the shop. */
function matches({ name, department, category }: Product, search: string) {
  // The leading space lets the first word of the name match like the others, as each searched word
  // is looked up with a space before it.
  const searched = ` ${name} ${department} ${category}`.toLowerCase();
  const words = search.toLowerCase().split(/\s+/).filter(Boolean);
  // A plural is also tried without its ending: "tomatoes" becomes "tomato", and "apples" becomes
  // "appl", which still begins "apple".
  return words.every((word) => searched.includes(` ${word}`) || searched.includes(` ${word.replace(/e?s$/, '')}`));
}

export function filtered(list: Product[], filter: ListFilter): Product[] {
  const options = filter.filterOptions ?? {};
  const brands = options.brandOptions?.map(({ name }) => name) ?? [];
  const departments = options.departmentOptions?.map(({ displayCategoryId }) => displayCategoryId) ?? [];
  const services = options.serviceOptions?.map(({ serviceOptionId }) => serviceOptionId) ?? [];
  const isVital = options.facetOptions?.some(({ attributeId }) => attributeId === 'vitality');
  // Choices within one group are alternatives, while all groups must hold: two brands and one
  // department give the products of either brand in that department. An empty group restricts
  // nothing.
  return list.filter(
    (product) =>
      (!options.dealsOnly || product.dealIds.length > 0 || product.promotionPrice !== undefined) &&
      (!brands.length || brands.includes(product.brand)) &&
      (!departments.length || departments.some((id) => isIn(product, id))) &&
      (!services.length || services.includes(product.serviceOptionId)) &&
      (!isVital || product.isVitalityProduct),
  );
}

const orders: Record<string, (one: Product, other: Product) => number> = {
  name: (one, other) => one.name.localeCompare(other.name),
  price: (one, other) => currentPrice(one) - currentPrice(other),
  // Compares the other way round, so direction 1 puts the most sold first and -1 the least sold.
  globalRateOfSale: (one, other) => other.sold - one.sold,
};

export function sorted(list: Product[], filter: ListFilter): Product[] {
  const { field = '', direction = 1 } = filter.sortOptions ?? {};
  // Looked up through a map because the field comes from the request, and a name such as
  // "constructor" would find an inherited member on the plain object.
  const order = new Map(Object.entries(orders)).get(field);
  return order ? list.toSorted((one, other) => order(one, other) * direction) : list;
}

export function pageOf(list: Product[], filter: ListFilter): Product[] {
  // Pages count from 0: page 2 of size 20 is the slice from 40 up to 60, and a page past the end
  // is empty.
  const { page = 0, pageSize = 50 } = filter.paginationOptions ?? {};
  return list.slice(page * pageSize, (page + 1) * pageSize);
}

/** What a list can be narrowed by, with the number of products behind each choice. */
export function filterOptionsOf(list: Product[]): FilterOptions {
  const counted = (nameOf: (product: Product) => string) => {
    const counts = new Map<string, number>();
    for (const product of list) counts.set(nameOf(product), (counts.get(nameOf(product)) ?? 0) + 1);
    return [...counts].map(([name, count]) => ({ name, count }));
  };
  const names: Record<string, string> = { 'sixty-min-delivery': '60 Minutes', 'one-day-delivery': 'Hyper' };
  // The ids given out here are those that `filtered` compares, with departments passed through
  // `categoryId` and the facet called `vitality`. Changing one side alone would leave a choice
  // without effect or without results.
  return {
    brandOptions: counted(({ brand }) => brand),
    serviceOptions: counted(({ serviceOptionId }) => serviceOptionId).map(({ name, count }) => ({
      name: names[name] ?? name,
      count,
      serviceOptionId: name,
    })),
    macroFilterOptions: [],
    departmentOptions: counted(({ department }) => department).map((option) => ({
      ...option,
      displayCategoryId: categoryId(option.name),
    })),
    facetOptions: [
      {
        name: 'Healthy Choice',
        rank: 1,
        attributeId: 'vitality',
        values: [{ value: 'Yes', count: list.filter(({ isVitalityProduct }) => isVitalityProduct).length }],
      },
    ],
  };
}
