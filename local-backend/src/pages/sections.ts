import type {
  ComponentLink,
  ComponentType,
  MerchandisedComponent,
  MerchandisedScreen,
  MerchandisedSection,
} from 'kad-contracts/pages';
import type { Slot } from '../catalogue/pictures/poster';
import type { Stored } from '../core/stored';
import { posterId } from './artwork';
import { type CampaignName, campaigns } from './campaigns';

export type Page = Stored<MerchandisedScreen, 'sections'>;

export type Tile = Omit<MerchandisedComponent, 'id'>;

/** A section before it has its place on a page. */
interface Band extends Omit<MerchandisedSection, 'id' | 'components'> {
  tiles: Tile[];
}

const INK = '#212B36';
const RAIL_LENGTH = 12;
const TURN_SECONDS = 5;

export const band = (componentTypeId: ComponentType, heading: string, tiles: Tile[], more?: Partial<Band>): Band => ({
  componentTypeId,
  displayName: heading,
  showDisplayName: heading !== '',
  viewAll: false,
  componentsToShow: tiles.length,
  autoScrollSeconds: 0,
  tiles,
  ...more,
});

/** A rail's heading is its component's. */
export const rail = (displayName: string, link: ComponentLink) =>
  band('product-carousel', '', [{ displayName, link }], { viewAll: true, componentsToShow: RAIL_LENGTH });

/** Posters are lettered, so their tiles show no title. */
export function posters(slot: Slot, heading: string, ...names: CampaignName[]): Band {
  const tiles = names.map((name) => ({
    displayName: campaigns[name].headline,
    showDisplayName: false,
    imageId: posterId(name, slot),
    link: campaigns[name].link,
  }));
  return band(slot, heading, tiles);
}

export const turning = (slides: Band): Band => ({ ...slides, componentsToShow: 1, autoScrollSeconds: TURN_SECONDS });

/** The test creative leads to the destination that its targeting names. */
export const adSlot = (slot: Exclude<Slot, 'square'>, adPosition: string, destination: string) =>
  band(slot, '', [
    {
      displayName: 'Advertisement',
      showDisplayName: false,
      mediaType: 'google-ad-component',
      adPosition,
      keyValuePairs: { destination },
      link: { linkType: 'deep-link-manual', webUrl: destination },
    },
  ]);

/** Ids hold no hyphen, since a link to a page is cut at its last one. */
export const page = (name: string, displayName: string, imageId: string, bands: Band[]): Page => ({
  name,
  displayName,
  displayNameFontColor: INK,
  showDisplayName: imageId !== '',
  imageId,
  sections: bands.map(({ tiles, ...section }, position) => ({
    id: `${name}-${position + 1}`,
    displayNameFontColor: INK,
    ...section,
    components: tiles.map((tile, index) => ({
      id: `${name}-${position + 1}-${index + 1}`,
      name: tile.displayName,
      displayNameFontColor: INK,
      showDisplayName: true,
      componentTypeId: section.componentTypeId,
      screenId: name,
      ...tile,
    })),
  })),
});
