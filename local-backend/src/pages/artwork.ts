/*
 * Lists the pictures that the pages use, pairing each id with a function that draws it.
 * Destinations get one emblem each, and campaigns one poster for every slot. Drawing waits until
 * the function is called, so building the list stays cheap.
 */
import type { ColourName } from '../catalogue/pictures/colours';
import { posterPicture, type Slot, slots } from '../catalogue/pictures/poster';
import { type Artwork, emblemPicture } from '../catalogue/pictures/tiles';
import { type CampaignName, campaigns } from './campaigns';

/** The motif and colour of each destination, by its id. */
const emblems: [string, string, ColourName][] = [
  ['braai', 'fire', 'orange'],
  ['breakfast', 'croissant', 'yellow'],
  ['wellness', 'avocado', 'green'],
  ['baking', 'shortcake', 'pink'],
  ['liquor', 'wine-glass', 'purple'],
  ['baby', 'baby-bottle', 'sky'],
  ['pets', 'paw-prints', 'gold'],
  ['curavo', 'pill', 'teal'],
  ['deals', 'wrapped-gift', 'orange'],
  ['partners', 'glowing-star', 'teal'],
];

/**
 * Gives 'emblem-braai' for 'braai'. Whatever refers to a picture should build its id here, so that
 * it matches the list below.
 */
export const emblemId = (destinationId: string) => `emblem-${destinationId}`;

export const posterId = (campaign: CampaignName, slot: Slot) => `${slot}-${campaign}`;

/** The pages' pictures, which the catalogue serves among its files. */
export const pageArtwork: Artwork[] = [
  ...emblems.map(([id, motif, colour]): Artwork => [emblemId(id), () => emblemPicture(motif, colour)]),
  ...(Object.keys(campaigns) as CampaignName[]).flatMap((name) =>
    slots.map((slot): Artwork => [posterId(name, slot), () => posterPicture(campaigns[name], slot)]),
  ),
];
