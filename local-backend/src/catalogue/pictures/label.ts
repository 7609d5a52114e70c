/*
 * Draws the printed part of a pack as a string of SVG shapes, fitted to the area the pack leaves
 * for it. Colours come from the product's look, and the brand decides how they are used. `label`
 * paints ground, pattern and wave, then hands over to an upright or a wide layout; `sticker` is
 * the smaller variant. SVG paints in order, so each later string lies over the earlier ones.
 */
import type { Product } from '../product';
import { brandNamed, logo } from './brands';
import { colours, PAPER, WHITE } from './colours';
import { block, type Style, text, widthOf } from './lettering';
import { motif } from './motifs';
import { type Box, box, circle, clipped, outlineOf, path, rect, repeated, sunburst } from './svg';

export const colourOf = ({ look }: Product) => colours[look.colour];

/** The colours of a product's label, by its brand's habit. */
export function inksOf(product: Product) {
  const { main, dark, pale, onMain } = colourOf(product);
  // The cases cover the whole union, so there is no default; a new kind of ground needs its own
  // case here.
  switch (brandNamed(product.brand).ground) {
    case 'paper':
      return { ground: PAPER, title: dark, sweep: main, trim: dark, halo: WHITE };
    case 'dark':
      // Black's own main tone is almost the same as this ground and the wave would vanish, so it
      // gets an orange sweep.
      return {
        ground: '#332d2b',
        title: WHITE,
        sweep: product.look.colour === 'black' ? '#c9711f' : main,
        trim: '#f3b85a',
        halo: PAPER,
      };
    case 'colour':
      return { ground: main, title: onMain, sweep: dark, trim: pale, halo: pale };
  }
}

const patterns = {
  // The rays start at 0.72 of the height, close to the motif's centre in the upright layout: for a
  // height of 300 that is 216 against 217.5, so they seem to come from behind it.
  rays: ({ x, y, width, height }: Box, fill: string) => sunburst(x + width / 2, y + height * 0.72, fill, 0.1),
  stripes: (_: Box, fill: string) =>
    path(
      repeated(20, (index) => `M${index * 20 + 5} 0h9v400h-9z`),
      fill,
      0.07,
    ),
  // Because 399 is ten and a half steps of 38, rows are staggered: dot 11 falls at 418 % 399 = 19
  // in the second row, and dot 21 is back at 0 in the third.
  dots: (_: Box, fill: string) =>
    path(
      repeated(110, (index) => `M${(index * 38) % 399} ${40 + Math.floor((index * 38) / 399) * 26}a5 5 0 1 0 .1 0z`),
      fill,
      0.11,
    ),
};

/**
 * Brand, title, motif and size within `area`. The ground runs on to the sides, and by `bleed` above and below:
 * the pack's outline cuts it to shape.
 */
export function label(product: Product, area: Box, bleed = 400): string {
  const { ground, sweep, trim } = inksOf(product);
  const { x, y, width, height } = area;
  const { pattern } = brandNamed(product.brand);
  const whole = box(0, y - bleed, 400, height + 2 * bleed);
  const isWide = width > height * 1.15;
  // The top of the coloured wave, and the lower edge of the ground down to which it is filled.
  const [crest, end] = [y + height * (isWide ? 0.8 : 0.76), y + height + bleed];
  const wave = (top: number) =>
    `M0 ${top + 8}H${x - 30}Q${x + width * 0.25} ${top + height * 0.07} ${x + width * 0.55} ${top - height * 0.02}T${x + width + 30} ${top - height * 0.06}H400V${end}H0z`;
  // The trim wave starts 4 units higher than the sweep, which covers the rest of it and leaves a
  // thin line along the crest.
  return (
    rect(whole, ground) +
    (pattern && !product.look.isSmall
      ? clipped(outlineOf(whole), patterns[pattern](area, ground === PAPER ? sweep : WHITE))
      : '') +
    path(wave(crest - 4), trim) +
    path(wave(crest), sweep) +
    (isWide ? sideBySide(product, area) : stacked(product, area))
  );
}

/**
 * `size` is an upper limit, as `block` shrinks the title until it fits.
 */
const titleStyle = (product: Product, size: number): Style => ({
  size,
  fill: inksOf(product).title,
  face: brandNamed(product.brand).face === 'italic' ? 'italic' : 'heavy',
  isLive: product.look.isSmall,
});

function stacked(product: Product, { x, y, width, height }: Box): string {
  const middle = x + width / 2;
  // Both sizes are held by width and height, so neither a slim nor a low pack overflows. At 200 by
  // 300 the logo is 168 wide and the radius 64.5; the title gets the 93 units or so left between
  // them.
  const logoWidth = Math.min(width * 0.92, height * 0.56);
  const radius = Math.min(width * 0.42, height * 0.215);
  const top = y + logoWidth * 0.34;
  const centre = y + height * 0.94 - radius;
  return (
    brandMark(product, middle, y + logoWidth * 0.17, logoWidth) +
    block(product.title, box(x, top, width, centre - radius - top - 3), titleStyle(product, width * 0.27)) +
    vignette(product, middle, centre, radius) +
    sizeTag(product, middle, y + height * 0.96, Math.min(15, width * 0.12))
  );
}

function sideBySide(product: Product, { x, y, width, height }: Box): string {
  const radius = Math.min(height * 0.43, width * 0.215);
  // What remains beside the motif, less a gap of 8: at 300 by 200 the radius is 64.5 and the
  // column 163.
  const column = width - radius * 2 - 8;
  const logoWidth = Math.min(column * 0.92, height * 0.85);
  const top = y + logoWidth * 0.33;
  return (
    brandMark(product, x + column / 2, y + logoWidth * 0.16, logoWidth) +
    block(product.title, box(x, top, column, y + height * 0.76 - top), titleStyle(product, height * 0.27)) +
    vignette(product, x + width - radius, y + height * 0.52, radius) +
    sizeTag(product, x + column / 2, y + height * 0.95, Math.min(15, height * 0.12))
  );
}

const brandMark = (product: Product, x: number, y: number, width: number) =>
  product.look.isSmall ? '' : logo(product.brand, x, y, width);

/**
 * A soft shadow, the halo, then the motif at 1.6 times the radius, so a circle 100 across holds a
 * drawing 80 wide.
 */
const vignette = (product: Product, x: number, y: number, radius: number) =>
  circle(x, y + 2, radius + 2, '#000', 0.1) +
  circle(x, y, radius, inksOf(product).halo) +
  motif(product.look.motif, x, y - radius * 0.04, radius * 1.6);

/**
 * Draws nothing for a product without a size. The tag grows with its text, with 0.6 of the letter
 * size spare at each end.
 */
function sizeTag(product: Product, x: number, y: number, size: number): string {
  if (!product.size || product.look.isSmall) return '';
  const width = widthOf(product.size, { size }) + size * 1.2;
  return (
    rect(box(x - width / 2, y - size * 0.75, width, size * 1.5), WHITE, size * 0.74) +
    text(product.size, x, y, { size, fill: colourOf(product).dark })
  );
}

/** A small label without a motif, for packs whose goods can be seen. */
export function sticker(product: Product, area: Box): string {
  const { x, y, width, height } = area;
  const { ground, sweep } = inksOf(product);
  // The ground stops 24 units above the bottom, where the sweep shows as a strip with the size tag
  // in its middle. The logo is centred 4 below the top edge, so its upper part sticks out over the
  // sticker.
  const logoWidth = Math.min(width * 0.74, height * 1.05);
  return (
    rect({ ...area, y: y + 3 }, '#000', 10, 0.16) +
    rect(area, sweep, 10) +
    path(`M${x} ${y + height - 24}V${y + 10}q0-10 10-10h${width - 20}q10 0 10 10V${y + height - 24}z`, ground) +
    brandMark(product, x + width / 2, y + 4, logoWidth) +
    block(
      product.title,
      box(x + 10, y + logoWidth * 0.18 + 4, width - 20, height - logoWidth * 0.18 - 32),
      titleStyle(product, 32),
    ) +
    sizeTag(product, x + width / 2, y + height - 12, 12)
  );
}
