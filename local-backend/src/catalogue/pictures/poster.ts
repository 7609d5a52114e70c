/*
 * Composes advertising posters as SVG in four fixed formats. A slot picks a layout, and the
 * poster's colour and paleness pick the inks. The picture is then built from back to front: the
 * ground with its rays and glow, the group of packs, and the lettering on top. The ground can also
 * be drawn alone, for other scenes that supply their own measures.
 */
import type { Product } from '../product';
import { type ColourName, colours, WHITE } from './colours';
import { block, text, widthOf } from './lettering';
import { packGroup } from './pack';
import { type Box, box, circle, path, picture, rect, sunburst } from './svg';

export interface Poster {
  headline: string;
  offer: string;
  colour: ColourName;
  /** The first one stands in front. */
  products: Product[];
  /** Lettered in the poster's colour on a pale ground, in place of the reverse. */
  isPale?: boolean;
  smallPrint?: string;
}

interface Layout {
  width: number;
  height: number;
  headline: Box;
  headlineSize: number;
  /**
   * With left alignment x is the left edge of the tag, with centre alignment its middle; y is the
   * middle of its height.
   */
  offer: { x: number; y: number; size: number; maxWidth: number };
  packs: Box;
  /** Where the table begins on which the packs stand. */
  horizon: number;
  align: 'left' | 'centre';
}

/**
 * Checked against Layout but not widened to it, so that the keys remain literal and Slot can be
 * derived from them.
 */
const layouts = {
  landscape: {
    width: 764,
    height: 400,
    align: 'left',
    horizon: 322,
    headline: box(40, 48, 320, 196),
    headlineSize: 62,
    offer: { x: 40, y: 282, size: 25, maxWidth: 310 },
    packs: box(368, 62, 376, 296),
  },
  banner: {
    width: 684,
    height: 132,
    align: 'left',
    horizon: 132,
    headline: box(28, 16, 390, 52),
    headlineSize: 38,
    offer: { x: 28, y: 94, size: 20, maxWidth: 380 },
    packs: box(432, 10, 232, 116),
  },
  portrait: {
    width: 366,
    height: 560,
    align: 'centre',
    horizon: 478,
    headline: box(24, 34, 318, 150),
    headlineSize: 56,
    offer: { x: 183, y: 220, size: 24, maxWidth: 318 },
    packs: box(12, 272, 342, 248),
  },
  square: {
    width: 400,
    height: 400,
    align: 'centre',
    horizon: 346,
    headline: box(24, 20, 352, 66),
    headlineSize: 46,
    offer: { x: 200, y: 114, size: 24, maxWidth: 344 },
    packs: box(24, 160, 352, 216),
  },
} satisfies Record<string, Layout>;

export type Slot = keyof typeof layouts;

/**
 * Object.keys is typed as plain strings, hence the cast.
 */
export const slots = Object.keys(layouts) as Slot[];

/** The ground of a poster: rays and a glow behind the packs, and a table under them. */
export function stage(
  { colour, isPale }: Pick<Poster, 'colour' | 'isPale'>,
  layout: Pick<Layout, 'width' | 'height' | 'packs' | 'horizon'>,
): string {
  const { main, dark, pale } = colours[colour];
  const { width, height, packs, horizon } = layout;
  // The rays and the glow share a centre 68% down the pack area. For landscape that is x = 368 +
  // 188 = 556 and y = 62 + 201.28 = 263.28, with a radius of 188, the smaller of the two
  // candidates.
  const [x, y] = [packs.x + packs.width / 2, packs.y + packs.height * 0.68];
  const radius = Math.min(packs.width * 0.5, packs.height * 0.68);
  // Order matters, as later shapes cover earlier ones. The table's edge curves from 22 below the
  // horizon on the left to the horizon on the right. Where the horizon equals the height, as in
  // the banner, the table gets opacity 0 and does not show.
  return (
    rect(box(0, 0, width, height), isPale ? pale : main) +
    sunburst(x, y, WHITE, isPale ? 0.4 : 0.06) +
    circle(x, y, radius * 1.12, WHITE, isPale ? 0.5 : 0.14) +
    circle(x, y, radius * 0.96, isPale ? WHITE : pale, isPale ? 0.8 : 0.92) +
    path(
      `M0 ${horizon + 22}Q${width * 0.5} ${horizon - 8} ${width} ${horizon}V${height + 30}H0z`,
      isPale ? main : dark,
      horizon < height ? 1 : 0,
    )
  );
}

export function posterPicture(poster: Poster, slot: Slot): string {
  const layout: Layout = layouts[slot];
  const { dark, onMain } = colours[poster.colour];
  const headline = block(poster.headline, layout.headline, {
    size: layout.headlineSize,
    fill: poster.isPale ? dark : onMain,
    align: layout.align,
    spacing: -0.03,
  });
  // Missing or empty small print adds nothing. The banner is only 132 high, so it gets smaller
  // letters closer to the lower edge.
  const smallPrint = poster.smallPrint
    ? text(poster.smallPrint, layout.headline.x, layout.height - (slot === 'banner' ? 9 : 20), {
        size: slot === 'banner' ? 11 : 19,
        fill: WHITE,
        face: 'semiBold',
        align: 'left',
      })
    : '';
  return picture(
    layout.width,
    layout.height,
    stage(poster, layout) + packGroup(poster.products, layout.packs) + headline + offerTag(poster, layout) + smallPrint,
  );
}

function offerTag({ offer, colour, isPale }: Poster, { offer: place, align }: Layout): string {
  const { dark, onMain } = colours[colour];
  const isOnDarkGround = !isPale && onMain === WHITE;
  // The tag must stand out from the ground: yellow with black ink where the ground takes white
  // lettering, otherwise the dark shade with white ink.
  const [fill, ink] = isOnDarkGround ? [colours.yellow.main, colours.black.dark] : [dark, WHITE];
  const { size, y, maxWidth } = place;
  // Padding is 0.8 of the size on both sides. At size 25 a text 100 wide gives a tag of 140 and
  // leaves the lettering 105; a text 300 wide would need 340, is cut to 310 in landscape, and
  // leaves 275.
  const width = Math.min(widthOf(offer, { size }) + size * 1.6, maxWidth);
  const left = align === 'left' ? place.x : place.x - width / 2;
  return (
    rect(box(left, y - size, width, size * 2), fill, size * 0.98) +
    text(offer, left + width / 2, y, { size, fill: ink, maxWidth: width - size * 1.4 })
  );
}
