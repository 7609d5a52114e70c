/*
 * Puts together the supermarket's leaflets and draws their pages as SVG. Each leaflet pairs a
 * campaign, which sets the look of the pages, with a list of products chosen once when the module
 * loads. `pagesOf` turns it into functions, one for each page, so a page is drawn when it is asked
 * for and with the shop's prices of that moment. `pamphletOf` gives the entry by which the app
 * finds a leaflet.
 */
import type { Pamphlet } from 'kad-contracts/stores';
import { priceAt } from '../catalogue/offer';
import { colours, WHITE } from '../catalogue/pictures/colours';
import { block, text } from '../catalogue/pictures/lettering';
import { packGroup } from '../catalogue/pictures/pack';
import { stage } from '../catalogue/pictures/poster';
import { box, picture, rect } from '../catalogue/pictures/svg';
import type { Product } from '../catalogue/product';
import { shelvedProducts } from '../catalogue/products';
import { formatRands } from '../core/rands';
import { refuse } from '../core/reply';
import type { Shop } from '../core/shop';
import { type Campaign, campaigns } from '../pages/campaigns';

export const WEB_SITE = '/web-site';
/**
 * The drawing area of each page; the web page's image ratio and the PDF's page size are taken from
 * it as well.
 */
export const PAGE = { width: 400, height: 500 };

const OFFERS_A_PAGE = 6;
/**
 * With six offers a page this shows the first 12 products and leaves out the rest, so the order of
 * a leaflet's list decides what is seen.
 */
const OFFER_PAGES = 2;

export interface Leaflet {
  name: string;
  /** Gives the cover its colour, packs and offer. */
  campaign: Campaign;
  products: Product[];
  /** Where the brochure's address ends in a page, not in its folder. */
  pageName?: string;
}

/**
 * Limits the neighbours and the specials; a campaign's own packs are added without this test.
 */
const groceries = shelvedProducts.filter(
  (product) => product.isRanged && !product.hasAlcohol && product.serviceOptionId === 'sixty-min-delivery',
);

/** The campaign's own packs, then their neighbours on the shelves. */
function around({ products }: Campaign): Product[] {
  // A product counts as a neighbour when it shares the category or department of at least one of
  // the campaign's packs.
  const sharing = (level: 'category' | 'department') =>
    groceries.filter((other) => products.some((own) => own[level] === other[level]));
  // The set keeps the first place of each product, so own packs stay in front although they can
  // turn up again among their neighbours. It compares objects, not names.
  return [...new Set([...products, ...sharing('category'), ...sharing('department')])];
}

const themed = (name: string, campaign: Campaign): Leaflet => ({ name, campaign, products: around(campaign) });

/**
 * The keys are the folder names in the addresses. Weekly Specials puts products on promotion first
 * and uses the fresh campaign to fill up.
 */
const leaflets = new Map<string, Leaflet>([
  [
    'weekly-specials',
    {
      name: 'Weekly Specials',
      campaign: campaigns.fresh,
      products: [...new Set([...groceries.filter(({ promotionPrice }) => promotionPrice), ...around(campaigns.fresh)])],
    },
  ],
  ['braai-season', { ...themed('Braai Season', campaigns.braai), pageName: 'index.html' }],
  ['breakfast-club', themed('Breakfast Club', campaigns.breakfast)],
  ['the-big-clean', themed('The Big Clean', campaigns.cleaning)],
]);

export const leafletIn = (folder: string) => leaflets.get(folder) ?? refuse(404, 'No such leaflet');

export function pamphletOf(folder: string, origin: string): Pamphlet {
  // Without a `pageName` the address ends in the folder's slash; `braai-season` ends in
  // `index.html`.
  const { name, pageName = '' } = leafletIn(folder);
  // `url` is complete, while `imageUrl` carries neither the origin nor `WEB_SITE`. Its page 1 is
  // the cover.
  return { name, url: `${origin}${WEB_SITE}/leaflets/${folder}/${pageName}`, imageUrl: `/leaflets/${folder}/pages/1` };
}

/** Each draws one page as SVG; the first is the cover. */
export function pagesOf(shop: Shop, leaflet: Leaflet): (() => string)[] {
  // Makes two groups even when products run short; a page without offers is then still drawn, so
  // the number of pages stays at three.
  const offers = Array.from({ length: OFFER_PAGES }, (_, page) =>
    leaflet.products.slice(page * OFFERS_A_PAGE, (page + 1) * OFFERS_A_PAGE),
  );
  return [() => cover(leaflet), ...offers.map((products) => () => offersPage(shop, leaflet, products))];
}

function cover({ name, campaign }: Leaflet): string {
  const { dark, onMain } = colours[campaign.colour];
  // Given to both `stage` and `packGroup`, so that the scene and the packs standing in it agree.
  const packs = box(24, 236, 352, 222);
  // Later parts cover earlier ones: the scene comes first, and the strip has to precede the offer
  // written on it.
  return picture(
    PAGE.width,
    PAGE.height,
    stage(campaign, { ...PAGE, packs, horizon: 420 }) +
      text('BRINDLE', 200, 30, { size: 18, fill: onMain, spacing: 0.2 }) +
      block(name, box(40, 48, 320, 104), { size: 54, fill: onMain }) +
      rect(box(60, 158, 280, 40), dark, 19) +
      text(campaign.offer, 200, 178, { size: 21, fill: WHITE, maxWidth: 252 }) +
      packGroup(campaign.products, packs),
  );
}

/** "500 g" must not break. */
const withWholeSize = ({ name, size = '' }: Product) => name.replace(size, size.replaceAll(' ', '\u00a0'));

function offersPage(shop: Shop, { name, campaign }: Leaflet, products: Product[]): string {
  const { main, dark, pale, onMain } = colours[campaign.colour];
  const offers = products.map((product, index) => {
    // Three cards across and two down. Index 4 lands at x = 12 + 128 = 140 and y = 64 + 206 = 270,
    // and cards of 120 by 198 leave gaps of 8.
    const [x, y] = [12 + (index % 3) * 128, 64 + Math.floor(index / 3) * 206];
    const price = priceAt(shop, product);
    // Compares today's price with the regular one instead of trusting `promotionPrice`, so "Save"
    // appears just when the shop charges less now.
    const saving =
      price < product.price
        ? text(`Save ${formatRands(product.price - price)}`, x + 60, y + 187, { size: 10, fill: colours.red.main })
        : '';
    return (
      rect(box(x, y, 120, 198), WHITE, 10) +
      packGroup([product], box(x + 10, y + 10, 100, 96)) +
      block(withWholeSize(product), box(x + 6, y + 114, 108, 38), {
        size: 11,
        fill: colours.black.main,
        face: 'semiBold',
      }) +
      text(formatRands(price), x + 60, y + 168, { size: 22, fill: dark, maxWidth: 108 }) +
      saving
    );
  });
  return picture(
    PAGE.width,
    PAGE.height,
    rect(box(0, 0, PAGE.width, PAGE.height), pale) +
      rect(box(0, 0, PAGE.width, 52), main) +
      text(name, 200, 26, { size: 24, fill: onMain }) +
      offers.join('') +
      text('While stocks last. Prices may differ between stores.', 200, 484, {
        size: 10,
        fill: dark,
        face: 'semiBold',
      }),
  );
}
