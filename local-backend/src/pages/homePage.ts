import type { Page, PageLink, PageSection } from 'kad-contracts/pages';
import { displayCategoryTree } from '../catalogue/displayCategories';

interface Tile {
  displayName: string;
  imageId?: string;
  link: PageLink;
}

const products = (productFilterId: string): PageLink => ({ linkType: 'dynamic-product-query', productFilterId });

function section(componentTypeId: string, displayName: string, tiles: Tile[], componentsToShow = 0): PageSection {
  const id = displayName.toLowerCase().replace(/[^a-z]+/g, '-');
  return {
    id,
    displayName,
    displayNameFontColor: '#212B36',
    showDisplayName: componentTypeId !== 'banner',
    componentTypeId,
    viewAll: componentTypeId === 'product-carousel',
    componentsToShow,
    components: tiles.map((tile, index) => ({
      id: `${id}-${index + 1}`,
      name: tile.displayName,
      displayNameFontColor: '#212B36',
      showDisplayName: true,
      componentTypeId,
      ...tile,
    })),
  };
}

const rail = (displayName: string, link: PageLink) =>
  section('product-carousel', displayName, [{ displayName, link }], 12);

const page = (name: string, displayName: string, sections: PageSection[]): Page => ({
  name,
  displayName,
  displayNameFontColor: '#212B36',
  showDisplayName: true,
  imageId: '',
  sections: sections.map((each) => ({
    ...each,
    components: each.components?.map((component) => ({ ...component, screenId: name })),
  })),
});

export const homePage = page('home', 'Home', [
  section('banner', 'This week', [
    {
      displayName: 'Fresh from the farm',
      imageId: 'tomato+carrot+broccoli+red-apple',
      link: products('fruit-vegetables'),
    },
    { displayName: 'Breakfast is ready', imageId: 'croissant+hot-beverage+egg+bacon', link: products('bakery') },
  ]),
  section(
    'department',
    'Departments',
    displayCategoryTree.map(({ id, name, imageId }) => ({
      displayName: name,
      imageId,
      link: products(id),
    })),
  ),
  rail('Just for you', { linkType: 'kudo-savings', kudoSavingsPromotion: 'offers-for-you' }),
  rail('On promotion', products('on-promotion')),
  rail('Everybody buys', products('best-sellers')),
  section('landscape', 'More ideas', [
    {
      displayName: 'Weekend braai',
      imageId: 'meat-on-bone+ear-of-corn+cut-of-meat',
      link: { linkType: 'screen', screenId: 'braai' },
    },
  ]),
]);

const braaiPage = page('braai', 'Weekend braai', [
  rail('For the fire', products('meat')),
  rail('On the side', products('vegetables')),
  rail('Cold drinks', products('cold-drinks')),
]);

export const pagesById = new Map([homePage, braaiPage].map((each) => [each.name, each]));
