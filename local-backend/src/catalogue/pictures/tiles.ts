import { categoryId, type Product } from '../product';
import { brandNamed, inBrandLettering } from './brands';
import { type ColourName, colours } from './colours';
import { motif } from './motifs';
import { packGroup } from './pack';
import { box, circle, picture, rect } from './svg';

/** A file id, and how its picture is drawn. */
export type Artwork = [id: string, draw: () => string];

/** A shelf is shown by two of its products that look unlike each other. */
export function shelfPicture(shelf: Product[]): string {
  const packed = shelf.filter(({ look }) => !['loose', 'stickered'].includes(look.shape));
  const [first] = packed.length ? packed : shelf;
  const second = packed.find(({ look }) => look.shape !== first?.look.shape && look.colour !== first?.look.colour);
  const shown = [first, second ?? packed[1]].filter((product) => product !== undefined);
  return picture(240, 240, packGroup(shown, box(6, 22, 228, 180)));
}

export const wordmarkId = (brand: string) => `brand-${categoryId(brand)}`;

/** Fits a round tile as well as a square one. */
export function wordmarkPicture(name: string): string {
  const brand = brandNamed(name);
  const { colour, emblem } = brand;
  const words = name.split(/(?<!&) /);
  const lines = words.map((word, index) =>
    inBrandLettering(brand, word, 120, words.length > 1 ? 134 + index * 42 : 150, {
      size: 40,
      maxWidth: index ? 156 : 190,
    }),
  );
  return picture(
    240,
    240,
    rect(box(0, 0, 240, 240), colour) + circle(120, 66, 36, '#fff') + motif(emblem, 120, 66, 50) + lines.join(''),
  );
}

export const emblemPicture = (name: string, colour: ColourName) =>
  picture(240, 240, rect(box(0, 0, 240, 240), colours[colour].pale) + motif(name, 120, 120, 144));
