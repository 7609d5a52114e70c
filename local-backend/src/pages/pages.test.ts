/*
 * Runs the catalogue, list and page services together on one test backend and checks that what the
 * pages refer to really exists. Links are resolved against the catalogue directly, while pictures,
 * documents, paging and pop-ups go through the routes.
 */
import type { ComponentLink, PageResponse } from 'kad-contracts/pages';
import { displayCategoryTree } from '../catalogue/displayCategories';
import { find } from '../catalogue/lists/sources';
import { products } from '../catalogue/products';
import { catalogueService } from '../catalogue/service';
import { seededCustomer } from '../customer/customer';
import { listsService } from '../lists/service';
import { testBackend } from '../testing';
import { pagesById, pharmacyHome } from './furtherPages';
import { homePageOf } from './homePage';
import { pagesService } from './service';

const backend = testBackend(catalogueService, listsService, pagesService);

/**
 * Home is built for customer 1. The further pages come from the map, so a new page there is
 * covered without a change here.
 */
const allTiles = () =>
  [homePageOf(seededCustomer(backend.shop, 1)), pharmacyHome, ...pagesById.values()]
    .flatMap(({ sections }) => sections)
    .flatMap(({ components = [] }) => components);

test('Home comes in two pages of 40 sections, and the pharmacy has a home of its own', async () => {
  const load = async (pageNumber: number, banner = 'rushko') => {
    const { body } = await backend.call(
      'POST',
      `/pages/api/v2/app-home-screen-view?pageNumber=${pageNumber}&pageSize=40`,
      {
        body: { storeContexts: [], banner },
        headers: backend.asCustomer(),
      },
    );
    const { screen, hasMoreSections }: NonNullable<PageResponse['item']> = body.item;
    // The first section's id shows where the slice began.
    return [screen?.name, screen?.sections?.[0]?.id, hasMoreSections];
  };
  // Home has 42 sections: the first page ends at 40 with two left over, and the second starts at
  // section 41. The pharmacy's six fit on one page.
  expect(await load(1)).toEqual(['Homepage', 'Homepage-1', true]);
  expect(await load(2)).toEqual(['Homepage', 'Homepage-41', false]);
  expect(await load(1, 'curavo')).toEqual(['curavo', 'curavo-1', false]);
});

test('no tile leads to an empty list or a missing page', () => {
  const { shop } = backend;
  const shopper = { shop, customer: seededCustomer(shop, 1), contexts: [] };
  const leadsNowhere = (link: ComponentLink) => {
    if ('productFilterId' in link)
      return !find(shopper, { productFilter: { id: link.productFilterId } }).products.length;
    if ('productListId' in link) return !find(shopper, { productList: { id: link.productListId } }).products.length;
    // Links of other types, such as the savings rail or the super-app module, carry none of these
    // three fields and count as leading somewhere.
    return 'screenId' in link && !pagesById.has(link.screenId);
  };
  expect(allTiles().filter(({ link }) => !link || leadsNowhere(link))).toEqual([]);
});

test('every picture that a product, a department or a tile names can be drawn', async () => {
  // A Set, so a picture that several tiles share is drawn once.
  const ids = new Set([
    ...products.flatMap(({ imageId, particulars }) => particulars.imageIds ?? imageId),
    ...displayCategoryTree.map(({ imageId }) => imageId),
    ...allTiles().flatMap(({ imageId }) => imageId ?? []),
  ]);
  const broken = [];
  for (const id of ids) {
    const { status, body } = await backend.call('GET', `/catalogue/v2/files/${id}?width=500&height=500?thumbnail`);
    // A drawing can answer 200 and still hold broken numbers, so NaN, undefined or a doubled minus
    // sign before a digit counts as a failure too.
    if (status !== 200 || /NaN|undefined|--\d/.test(body)) broken.push(id);
  }
  expect(broken).toEqual([]);
}, 60_000);

test('the leaflet and the video need no token', async () => {
  const { media } = products.find(({ particulars }) => particulars.media)?.particulars ?? {};
  // Neither call passes customer headers, which is what puts the open access to the test.
  expect((await backend.call('GET', `${media?.relatedDocuments?.url}`)).body).toMatch(/^%PDF/);
  expect((await backend.call('GET', `${media?.relatedVideos?.url}`)).body).toContain('<img');
});

test('only the seventh customer gets a pop-up', async () => {
  const countFor = async (number: number) => {
    const path = `/pages/api/v2/popup/user/${seededCustomer(backend.shop, number).identifier}/device/phone/active`;
    return (await backend.call('GET', path, { headers: backend.asCustomer(number) })).body.popUps.length;
  };
  expect([await countFor(1), await countFor(7)]).toEqual([0, 1]);
});
