/*
 * Builds the merchandised pages other than Home once, at load, out of rails and posters. Each goes
 * into one map under its name, where the screen route finds it and where Home checks whether a
 * destination has a page of its own. The pharmacy's home stays out of that map and is exported by
 * itself.
 */
import { pharmacy } from '../catalogue/lists/destinations';
import { emblemId } from './artwork';
import { toList, toShelf } from './links';
import { type Page, page, posters, rail } from './sections';

/**
 * Heading and shelf share one name here; a rail with another heading, such as 'Nibbles' over
 * Snacks, calls rail itself. The result is an array, so callers spread it.
 */
const shelfRails = (...names: string[]) => names.map((name) => rail(name, toShelf(name)));

/**
 * The order of the bands sets the section ids: on the breakfast page the spread rails make Bread
 * the fourth section, 'breakfast-4'.
 */
const pages = [
  page('braai', 'Weekend braai', emblemId('braai'), [
    rail('Get the fire going', toList('braaipack')),
    posters('banner', '', 'sauces'),
    rail('For the grid', toShelf('Meat')),
    posters('square', 'On the side', 'salad', 'snacks'),
    rail('Cold drinks', toShelf('Soft Drinks')),
  ]),
  page('breakfast', 'Breakfast', emblemId('breakfast'), [
    ...shelfRails('Cereals & Porridge'),
    posters('portrait', 'With it', 'coffee', 'juice'),
    ...shelfRails('Milk & Eggs', 'Bread', 'Jam & Honey'),
  ]),
  page('baking', 'Baking', emblemId('baking'), [
    ...shelfRails('Flour & Mixes', 'Sugar', 'Baking Essentials'),
    posters('banner', '', 'bakery'),
  ]),
  page('cellar', 'The cellar', emblemId('liquor'), [
    ...shelfRails('Wine & Beer'),
    posters('landscape', '', 'drinks'),
    rail('Nibbles', toShelf('Snacks')),
  ]),
  // The app knows these two by their ids.
  page('651a89c5e13a643c96cdfe94', 'My Deals', emblemId('deals'), [
    posters('banner', '', 'chocolate'),
    rail('Pasta night', toList('pastanight')),
    posters('square', 'Picked for you', 'breakfast', 'coffee'),
    ...shelfRails('Cereals & Porridge'),
  ]),
  page('69a7f2b5ef143bc5ac20a6af', 'Partners Benefits', emblemId('partners'), [
    posters('landscape', 'Save at Curavo', 'vitamins'),
    posters('landscape', 'Save at Vintry', 'wine'),
    posters('square', 'More from our partners', 'baby', 'sun'),
  ]),
];

export const pagesById = new Map(pages.map((each) => [each.name, each]));

/**
 * The banner filter is added after the spread, since page() takes no such field.
 */
export const pharmacyHome: Page = {
  ...page('curavo', 'Curavo', '', [
    posters('landscape', '', 'vitamins'),
    ...shelfRails('Vitamins & First Aid', 'Bath & Body'),
    posters('square', '', 'sun', 'baby'),
    ...shelfRails('Oral Care', 'Baby'),
  ]),
  bannerMacroFilterId: pharmacy.id,
};
