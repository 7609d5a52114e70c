/*
 * Turns products into SVG pack pictures, singly or in a group. The shape named in a product's look
 * comes from one merged table, and a soft shadow is laid on the baseline before the pack is drawn
 * over it. That drawing is then either wrapped as a square picture of its own, or scaled and
 * placed in an area of a larger picture.
 */
import type { Product } from '../product';
import type { Look } from './look';
import { bottles } from './shapes/bottles';
import { cards } from './shapes/cards';
import { packets } from './shapes/packets';
import { seeThrough } from './shapes/seeThrough';
import { BASELINE, type Shape, SQUARE } from './shapes/shape';
import { type Box, ellipse, light, picture, placed } from './svg';

const shapes: Record<Look['shape'], Shape> = { ...bottles, ...cards, ...packets, ...seeThrough };

/** The height of the tallest pack. */
const TALLEST = 328;
const OVERLAP = 0.07;

const shapeOf = ({ look }: Product) => shapes[look.shape];

const pack = (product: Product) =>
  ellipse(SQUARE / 2, BASELINE, shapeOf(product).width * 0.6 + 12, 14, light.shadow) + shapeOf(product).draw(product);

export const packPicture = (product: Product) => picture(SQUARE, SQUARE, pack(product));

/**
 * Copies both the product and its look, so the shared product keeps its own look.
 */
export const smallPackPicture = (product: Product) =>
  packPicture({ ...product, look: { ...product.look, isSmall: true } });

/** Packs side by side, standing on the lower edge of the area; the first of them is in the middle and in front. */
export function packGroup([first, ...others]: Product[], area: Box): string {
  if (!first) return '';
  // Places alternate left and right of the first, nearest first: A B C D E becomes D B A C E.
  const row = [
    ...others.filter((_, index) => index % 2 === 0).reverse(),
    first,
    ...others.filter((_, index) => index % 2 === 1),
  ];
  const sizeOf = (product: Product) => (product === first ? 1 : 0.84);
  const widthOf = (product: Product) => shapeOf(product).width * sizeOf(product);

  let right = 0;
  const spots = row.map((product, index) => {
    const before = row[index - 1];
    // Neighbours overlap by 7% of the narrower: after a pack of 128 × 0.84 = 107.52, the next
    // starts at about 100.
    const left = before ? right - Math.min(widthOf(before), widthOf(product)) * OVERLAP : 0;
    right = left + widthOf(product);
    return { product, centre: left + widthOf(product) / 2, depth: Math.abs(index - row.indexOf(first)) };
  });
  const scale = Math.min(area.width / right, area.height / TALLEST);
  const left = area.x + (area.width - right * scale) / 2;
  // The deepest packs are drawn first, so the first product ends up on top.
  return spots
    .sort((one, other) => other.depth - one.depth)
    .map(({ product, centre, depth }) => {
      const own = scale * sizeOf(product);
      // A step of depth raises the pack by 12 scaled units, as if it stood further back on the
      // table.
      const floor = area.y + area.height - depth * 12 * scale;
      return placed(left + centre * scale - (SQUARE / 2) * own, floor - BASELINE * own, own, pack(product));
    })
    .join('');
}
