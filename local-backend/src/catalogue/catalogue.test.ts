/*
 * Checks the catalogue mostly from the outside, by posting to its routes as a seeded customer and
 * reading the replies; a few tests look at the product list and the search directly. `send` makes
 * the call, `list` wraps it for the filter route, and `names` and `item` cut the reply down to
 * what a test compares. Product names serve as keys throughout, so renaming a product in a table
 * means changing it here as well. Many expectations are compared in pairs with a name or id, so
 * that a failure inside a loop tells which one it was.
 */
import type { FilterOptions, ProductListResponse, ProductResponseItem } from 'kad-contracts/catalogue';
import { seededCustomer } from '../customer/customer';
import { orderingServices } from '../orderingServices';
import { testBackend } from '../testing';
import { displayCategoryTree } from './displayCategories';
import { search } from './lists/search';
import { productNamed, products, productTitled } from './products';
import { storesWithIds } from './stores';
import { substitutes } from './substitutes';

const backend = testBackend(...orderingServices);

/**
 * In each pair the second store is the one for Hyper: with 2101 alone milk comes by one-day
 * delivery, and with 1101 alone the broom, a `hyper` product, isn't ranged.
 */
const GARDENS = ['1101', '2101'];
const CLAREMONT = ['1102', '2101'];
const ROSEBANK = ['1201', '2201'];
const MILK = 'Mooi Meadow Full Cream Fresh Milk 2 L';
const CUPBOARD = { displayCategory: { id: 'food-cupboard' } };

const send = (path: string, body: object, customer = 1) =>
  backend.call('POST', `/catalogue/api/${path}`, { body, headers: backend.asCustomer(customer) });

/**
 * The page size of 500 is meant to get the whole list at once. `filter` is spread after it and not
 * merged deeply, so a test that passes its own `paginationOptions` loses the 500.
 */
async function list(productListSource: object, filter = {}, { storeIds = GARDENS, customer = 1 } = {}) {
  const { body } = await send(
    'v3/products/filter',
    {
      filter: { productListSource, paginationOptions: { pageSize: 500 }, ...filter },
      userContext: { storeContexts: storesWithIds(storeIds) },
    },
    customer,
  );
  // `Required` only speaks to the compiler; a field can still be missing from the reply.
  return body as Required<ProductListResponse>;
}

const namesOf = (items: ProductResponseItem[] = []) => items.map(({ name }) => name);
const names = async (...call: Parameters<typeof list>) => namesOf((await list(...call)).products);
const byId = (name: string) => ({ productIds: [productNamed(name).id] });
/**
 * Asks for products that aren't ranged too, so a test can see `ranged: false` instead of getting
 * nothing.
 */
const item = async (name: string, where?: Parameters<typeof list>[2]) =>
  (await list(byId(name), { showNotRangedProducts: true }, where)).products[0];

test('whatever stands in for a product comes from its shelf', () => {
  for (const titles of substitutes) {
    const shelves = titles.map((title) => productTitled(title).categoryIds.join());
    expect([titles, new Set(shelves).size]).toEqual([titles, 1]);
  }
});

test('no two products share an id or a name, and each is found first by its full name', () => {
  expect(new Set(products.map(({ id }) => id)).size).toBe(products.length);
  // Compares the objects themselves, so the search has to return the very records of `products`.
  // What is kept behind the counter is left out.
  const missed = products.filter(
    (product) => !product.isBehindCounter && search(product.name, true).byName[0] !== product,
  );
  expect(missed.map(({ name }) => name)).toEqual([]);
});

// `undefined` stands for an empty list. The id `constructor` is there because every plain object
// inherits a property of that name, which a careless lookup would find. The milk is known by its
// article number with `ea`, but not with `KG`.
test.each([
  [{ search: 'milk' }, MILK],
  [{ search: 'rose' }, 'Stone Weir Dry Rosé 750 ml'],
  [{ search: 'wors' }, 'Oak & Ember Boerewors Per Kg'],
  [{ search: 'mangoes' }, 'Little Acre Mango Each'],
  [{ barcode: productNamed(MILK).barcode }, MILK],
  [{ productAUoM: `${productNamed(MILK).articleNumber}ea` }, MILK],
  [{ productAUoM: `${productNamed(MILK).articleNumber}KG` }, undefined],
  [{ productList: { id: 'constructor' } }, undefined],
  [{ productFilter: { id: 'unknown' } }, undefined],
  [{ productIds: [] }, undefined],
  [{ search: '???' }, undefined],
  [{}, undefined],
])('the list of %j begins with %s', async (source, first) => {
  expect((await names(source))[0]).toBe(first);
});

test('matches by name come before matches by category', async () => {
  const byName = (await names({ search: 'milk' })).map((name) => name.includes('Milk'));
  // The first name without "Milk" must come right after the last one with it. If there were no
  // matches by category, `indexOf` would give -1 and the test would fail, so it also proves that
  // there are some.
  expect(byName.indexOf(false)).toBe(byName.lastIndexOf(true) + 1);
});

test('a family stands once on a shelf, but whole when asked for or searched by name', async () => {
  const chips = { displayCategory: { id: 'chips' } };
  // The ending picks out the four flavours of the family and leaves out the Nacho Corn Chips,
  // which weigh 150 g.
  const flavours = (found: string[]) => found.filter((name) => name.endsWith('Chips 125 g')).length;
  expect(flavours(await names(chips))).toBe(1);
  expect(flavours(await names(chips, { showAllDisplayVariants: true }))).toBe(4);
  expect(flavours(await names({ search: 'chips' }))).toBe(4);
  expect((await item('Crinkle Creek Sea Salt Chips 125 g'))?.displayVariants).toHaveLength(4);
  // A product isn't listed among its own variants here.
  expect(namesOf((await item('Oak & Ember Charcoal 4 kg'))?.displayVariants)).toEqual(['Oak & Ember Charcoal 8 kg']);
  // The app speaks even an empty list as "more options".
  expect(await item('Highveld Mill White Bread 700 g')).toEqual(
    expect.not.objectContaining({ displayVariants: expect.anything() }),
  );
});

test('the pages of a sorted list hold every product once, in order', async () => {
  const sortOptions = { field: 'name', direction: -1 };
  // No page size is sent, so the route's own applies. The list has to fit into these three pages,
  // or the count below no longer agrees.
  const pages = await Promise.all(
    [0, 1, 2].map((page) => list(CUPBOARD, { sortOptions, paginationOptions: { page } })),
  );
  const all = namesOf(pages.flatMap((page) => page.products));
  expect(all.length).toBeGreaterThan(100);
  // A product that stood on two pages would count once in the set, and one that was skipped not at
  // all; either way the set would be smaller than the total.
  expect(new Set(all).size).toBe(pages[0]?.totalCount);
  expect(all).toEqual(all.toSorted((one, other) => other.localeCompare(one)));
});

test('sorted by price, products stand in the order of what their cards show', async () => {
  // By the price in the table the cola, at 6499, would come after the tonic; 15% off makes it
  // about R55.24. The smallest pack of boerewors goes up to 550 g, and 0.55 × R119.99 is R65.99.
  const cheapestFirst = [
    'Fizzwick Zero Sugar Cola 6 Pack', // R64.99 less 15%
    'Fizzwick Indian Tonic 6 Pack', // R59.99
    'Oak & Ember Boerewors Per Kg', // R119.99 a kilogram, so R65.99 for the smallest
  ];
  // Sent in reverse, so that a list left unsorted can't pass.
  const productIds = cheapestFirst.toReversed().map((name) => productNamed(name).id);
  const { products } = await list({ productIds }, { sortOptions: { field: 'price', direction: 1 } });
  expect(namesOf(products)).toEqual(cheapestFirst);
});

test.each(['orderCount', 'lastPurchaseDate'])(
  'sorted by %s, what the customer has ordered comes first',
  async (field) => {
    const [group] = (await backend.account()).orderGroups;
    const ordered = group.orders[0].orderItems[0].productId;
    // The ordered product goes last, so it can only come first through the sorting.
    const productIds = [productNamed("Homely Chef's Knife 20 cm").id, ordered];
    expect((await list({ productIds }, { sortOptions: { field } })).products[0]?.id).toBe(ordered);
  },
);

test('every filter option counts what the list shows when it is chosen', async () => {
  const { body } = await send('v4/products/filter/options', {
    productListSource: CUPBOARD,
    storeContexts: storesWithIds(GARDENS),
  });
  const options: Required<FilterOptions> = body.filterOptions;
  // Pairs each count with the filter that chooses just that option. Of each facet only the first
  // three values are tried, which limits the number of calls.
  const choices = [
    ...options.brandOptions.map((option) => [option.count, { brandOptions: [option] }] as const),
    ...options.serviceOptions.map((option) => [option.count, { serviceOptions: [option] }] as const),
    ...options.macroFilterOptions.map(({ count, id }) => [count, { filterIds: [id] }] as const),
    ...options.facetOptions.flatMap(({ attributeId, values }) =>
      values.slice(0, 3).map((value) => [value.count, { facetOptions: [{ attributeId, values: [value] }] }] as const),
    ),
  ];
  expect(options.facetOptions.map(({ name }) => name)).toEqual(['Size', 'Dietary', 'Healthy Choice']);
  for (const [count, filterOptions] of choices) {
    expect([filterOptions, (await list(CUPBOARD, { filterOptions })).totalCount]).toEqual([filterOptions, count]);
  }
});

test('Hyper has something on every shelf, and its large packs show only when it is chosen', async () => {
  const onHyper = { filterOptions: { serviceOptions: [{ serviceOptionId: 'one-day-delivery' }] } };
  // Takes each department together with the categories directly below it.
  const shelves = displayCategoryTree
    .filter(({ name }) => name !== 'Airtime & Vouchers')
    .flatMap((department) => [department, ...(department.displayCategories ?? [])]);
  for (const { id } of shelves) {
    const { totalCount } = await list({ displayCategory: { id } }, onHyper);
    expect([id, totalCount]).not.toEqual([id, 0]);
  }

  // The large pack stays out of an ordinary search, yet is found when asked for by its id without
  // the Hyper filter.
  const rice = 'Highveld Mill Family Rice 10 kg';
  expect(await names({ search: 'rice' }, onHyper)).toContain(rice);
  expect(await names({ search: 'rice' })).not.toContain(rice);
  expect(await names(byId(rice))).toEqual([rice]);
});

// `toMatchObject` looks only at the fields named here, so each row states just what its stores
// change.
test.each([
  [MILK, GARDENS, { priceWithoutDecimal: 3699, storeId: '1101' }],
  [MILK, CLAREMONT, { priceWithoutDecimal: 3884, storeId: '1102' }],
  [MILK, ['2101'], { ranged: true, serviceOptionId: 'one-day-delivery' }],
  ['Mooi Meadow Long Life Milk 1 L', ROSEBANK, { priceWithoutDecimal: 1899 }],
  ['Oak & Ember Venison Mince 500 g', ROSEBANK, { ranged: false }],
  ['Vygie Valley Raw Comb Honey 250 g', ['2101'], { ranged: false }],
  ['Homely Broom', ['1101'], { ranged: false, isStockAvailable: false }],
])('%s at the stores %j is %j', async (name, storeIds, expected) => {
  expect(await item(name, { storeIds })).toMatchObject(expected);
});

test('deals follow the loyalty card in the customer record', async () => {
  // Each product is tried with both customers, and the answers are opposite, so neither "everyone"
  // nor "no one" can pass.
  const hasDeal = async (name: string, customer: number) =>
    (await list(byId(name), {}, { customer })).bonusBuys.length > 0;
  const beans = 'Plain & Good Beans in Tomato Sauce 410 g';
  expect([await hasDeal(MILK, 1), await hasDeal(MILK, 3)]).toEqual([true, false]);
  expect([await hasDeal(beans, 1), await hasDeal(beans, 3)]).toEqual([false, true]);
});

test('changes to a product add up, and last until the reset', async () => {
  await backend.steer('product', { name: MILK, price: 1000 });
  // Sends no price; the 1000 from the step before must still stand.
  await backend.steer('product', { name: MILK, inStock: false });
  expect(await item(MILK)).toMatchObject({ priceWithoutDecimal: 1000, isStockAvailable: false });
  await backend.steer('product', { name: MILK, ranged: false });
  // `names` leaves out what isn't ranged, while `item` would still show it. Once the product is no
  // longer listed, `item` finds nothing either.
  expect(await names(byId(MILK))).toEqual([]);
  await backend.steer('product', { name: MILK, listed: false });
  expect(await item(MILK)).toBeUndefined();
  await backend.steer('reset');
  expect(await item(MILK)).toMatchObject({ priceWithoutDecimal: 3699, isStockAvailable: true });
});

test("a backup comes back with its product and the backup's stock, for its customer only", async () => {
  const backup = productNamed('Mooi Meadow Long Life Milk 1 L');
  // The query has an entry without a name and a `userId` without a value, and the route has to
  // accept both.
  await send(`v1/products/${productNamed(MILK).id}/alternatives?=&userId=`, {
    dontReplace: false,
    productId: backup.id,
  });
  // Stock changes after the choice was made, so the reply must look up the backup afresh rather
  // than repeat what was true then.
  await backend.steer('product', { name: backup.name, inStock: false });
  expect(await item(MILK)).toMatchObject({
    alternativeProduct: { productId: backup.id },
    alternativeProductInfo: { isStockAvailable: false, ranged: true },
  });
  expect((await item(MILK, { customer: 2 }))?.alternativeProduct).toBeUndefined();
});

test.each([
  ['v3/products/filter', (userId: string) => ({ filter: {}, userContext: { userId } })],
  ['v1/products/user-alternatives', (customerUserId: string) => ({ customerUserId, productIds: [] })],
  ['v1/products/offers-for-you', (userId: string) => ({ userId, storeIds: [] })],
  ['v2/search/history', (userId: string) => ({ userId, query: 'milk' })],
  ['v2/search/history/delete', (userId: string) => ({ userId, query: 'milk' })],
  ['v2/search/history/delete/all', (userId: string) => ({ userId })],
])("%s refuses another customer's id", async (path, bodyFor) => {
  // Always signed in as customer 1; only the id in the body changes. The 200 for the customer's
  // own id shows that the body is valid, so the 403 comes from the id alone.
  const statusFor = async (number: number) =>
    (await send(path, bodyFor(seededCustomer(backend.shop, number).identifier))).status;
  expect([await statusFor(1), await statusFor(7)]).toEqual([200, 403]);
});
