/*
 * Assembles the home page for one customer. Department and brand tiles are derived from the
 * catalogue once, at load, while the page itself is put together on each call, because a feature
 * flag decides on the pharmacy tile. Destination tiles look into the map of further pages to
 * choose between a page and a product query. The finished page holds 42 sections, which the
 * service cuts into pages.
 */
import { displayCategoryTree } from '../catalogue/displayCategories';
import { type Destination, destinations, pharmacy } from '../catalogue/lists/destinations';
import { brandQueryId, destinationQueryId } from '../catalogue/lists/sources';
import { brandNamed } from '../catalogue/pictures/brands';
import { wordmarkId } from '../catalogue/pictures/tiles';
import { shelvedProducts } from '../catalogue/products';
import type { Customer } from '../customer/customer';
import { emblemId } from './artwork';
import { pagesById } from './furtherPages';
import { toList, toQuery, toScreen, toShelf } from './links';
import { adSlot, band, page, posters, rail, type Tile, turning } from './sections';

const TINTS = ['#DFF2DA', '#FDE3DD', '#DEEBFC', '#FAEFD2', '#E0F3FD', '#FFE9CF', '#EEE2F8'];

/**
 * The tint follows the position in the tree: index 6 takes the last of the seven, and index 7
 * wraps round to the first (7 % 7 = 0).
 */
const departments = displayCategoryTree.map(
  ({ id, name, imageId }, index): Tile => ({
    displayName: name,
    imageId,
    backgroundColor: TINTS[index % TINTS.length],
    link: toQuery(id),
  }),
);

/**
 * The Set keeps one tile for each brand, in the order in which brands first turn up among the
 * shelved products.
 */
const brands = [...new Set(shelvedProducts.map(({ brand }) => brand))].map(
  (brand): Tile => ({
    displayName: brand,
    imageId: wordmarkId(brand),
    backgroundColor: brandNamed(brand).colour,
    link: toQuery(brandQueryId(brand)),
  }),
);

/**
 * A destination with a page of its own opens that page, with its id as the macro filter; without
 * one the tile falls back to a query for its products. Adding a page under a destination's id
 * therefore changes where its tile leads.
 */
function destinationTile({ id, displayName }: Destination): Tile {
  const tile = { displayName, imageId: emblemId(id) };
  return pagesById.has(id)
    ? { ...tile, link: { linkType: 'screen-with-macro-filter', screenId: id }, macroFilterIds: [id] }
    : { ...tile, link: toQuery(destinationQueryId(id)) };
}

/**
 * The pharmacy opens as a module of the super app, so it has this fixed tile instead of going
 * through destinationTile.
 */
const pharmacyTile: Tile = {
  displayName: 'Curavo Pharmacy',
  imageId: emblemId(pharmacy.id),
  link: toScreen('module-curavo', 'Home'),
};

/**
 * The flag changes only the destination band, so the number and ids of the sections are the same
 * for each customer. The pharmacy is filtered out of the destinations in either case: with the
 * flag on it shows once, first in the band, and with the flag off not at all.
 */
export const homePageOf = ({ featureFlags }: Customer) =>
  page('Homepage', 'Home', '', [
    turning(posters('landscape', '', 'braai', 'fresh', 'breakfast', 'pasta')),
    band('department', 'Departments', departments),
    rail('Just for you', { linkType: 'kudo-savings', kudoSavingsPromotion: 'offers-for-you' }),
    rail('On promotion', toQuery('on-promotion')),
    band('destination', 'Destinations', [
      ...(featureFlags['enable-curavo'] ? [pharmacyTile] : []),
      ...destinations.filter((each) => each !== pharmacy).map(destinationTile),
    ]),
    posters('banner', '', 'loyalty'),
    rail('Deals of the week', toQuery('deals')),
    adSlot('landscape', 'home_middle', 'https://www.example.com/search?Search=fizzwick'),
    band('circular', 'Brands you love', brands, { viewAll: true, componentsToShow: 4 }),
    posters('portrait', 'In season', 'salad', 'juice'),
    rail('Everyday essentials', toList('essentials')),
    posters('banner', '', 'chocolate'),
    posters('square', 'Supper, sorted', 'curry', 'pizza', 'seafood', 'butcher'),
    posters('landscape', '', 'newIn'),
    rail('New in', toList('newin')),
    posters('portrait', 'Morning rituals', 'coffee', 'bakery'),
    posters('banner', '', 'value'),
    posters('landscape', 'Quench it', 'drinks'),
    rail('Everybody buys', toQuery('best-sellers')),
    posters('square', 'The whole family', 'baby', 'pets'),
    posters('banner', '', 'discover'),
    posters('landscape', 'From the winelands', 'wine'),
    posters('portrait', 'Something sweet', 'baking', 'iceCream'),
    posters('banner', '', 'recipes'),
    posters('landscape', '', 'hyper'),
    rail('From Hyper', toQuery('hyper')),
    posters('square', 'Around the house', 'laundry', 'power'),
    posters('banner', '', 'cleaning'),
    posters('landscape', 'Eat well', 'wellness'),
    posters('portrait', 'Look after yourself', 'sun', 'vitamins'),
    posters('banner', '', 'specials'),
    posters('landscape', 'On the couch', 'snacks'),
    rail('Snack time', toShelf('Snacks')),
    posters('square', 'Tea time', 'tea', 'jam'),
    posters('banner', '', 'sauces'),
    posters('landscape', 'Fill the fridge', 'dairy'),
    posters('portrait', 'Fill the cupboard', 'cans', 'value'),
    posters('banner', '', 'curry'),
    posters('square', 'For the weekend', 'wine', 'snacks'),
    posters('banner', '', 'pets'),
    posters('landscape', 'Before you go', 'specials'),
    rail('Fresh from the bakery', toShelf('Bakery')),
  ]);
