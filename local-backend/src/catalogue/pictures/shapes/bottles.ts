/*
 * Draws bottles, jars, cans and tubs as layered SVG on the 400 square. A typical body is an
 * outline that clips its contents and label, so fills may be far larger than the pack and still
 * stop at its edge. Caps, rims and lids are separate surfaces added afterwards to cover the
 * joints. A shape's width should match its outline, because shadows and group spacing are worked
 * out from it.
 */
import type { Product } from '../../product';
import { logo } from '../brands';
import { colours, PAPER, WHITE } from '../colours';
import { colourOf, label } from '../label';
import { box, ellipse, light, line, outlineOf, path, rect, repeated } from '../svg';
import { type Shape, surface } from './shape';

const WATER = '#dff0f8';
const GOLD = '#d2a94e';

/**
 * Lays a pale ground and then the fill from the given level down. Level 96 leaves the part above y
 * = 96 looking empty; level 0 covers the ground completely. It must be used inside a surface,
 * since it paints far beyond a pack.
 */
const filledWith = (fill: string, level = 0) =>
  rect(box(0, 0, 400, 400), '#eef4f6') + rect(box(0, level, 400, 400), fill);

function cap(x: number, y: number, width: number, height: number, fill: string): string {
  // Ridges stand 7 apart and stop 4 short of the top and bottom, so a cap must be more than 8
  // high. A width of 46 gives 6 ridges, the last at x + 40.
  const ridges = repeated(Math.floor(width / 7), (index) => `M${x + 5 + index * 7} ${y + 4}v${height - 8}`);
  return surface(
    outlineOf(box(x, y, width, height), 4),
    rect(box(x, y, width, height), fill) + line(ridges, '#000', 1, 0.14),
  );
}

/** The colour of a drink or sauce, seen through the bottle. */
const contentsOf = (product: Product) => (product.look.colour === 'black' ? '#2e1710' : colourOf(product).main);

/** Paler than the label, so that the label stands out from it. */
function drinkOf(product: Product): string {
  if (product.kind === 'Water') return filledWith(WATER, 96);
  // A 22% cream wash lightens the drink. Black drinks go without it and stay dark.
  const tint = product.look.colour === 'black' ? '' : rect(box(0, 96, 400, 400), '#ffe9a8', 0, 0.22);
  return filledWith(contentsOf(product), 96) + tint;
}

/**
 * The handle is a faint dark stroke 19 wide under a white one of 13, which leaves a soft edge of
 * about 3 on either side.
 */
const jug: Shape = {
  width: 180,
  draw: (product) =>
    surface(
      'M160 66h48v14c10 16 60 22 74 52 6 12 8 24 8 38v172q0 20-20 20H130q-20 0-20-20V160c0-40 44-56 50-80z',
      filledWith(product.kind === 'Milk' ? '#fdfdfa' : colourOf(product).pale) +
        line('M243 122q22 8 25 38', '#000', 19, 0.1) +
        line('M244 123q21 8 24 37', WHITE, 13) +
        label(product, box(122, 190, 156, 146), 9),
    ) + cap(154, 42, 60, 26, colourOf(product).main),
};

const bottle: Shape = {
  width: 128,
  draw: (product) =>
    surface(
      'M181 62h38v16c2 22 45 40 45 84v172c0 18-6 28-18 28-10 0-12-6-20-6s-12 6-26 6-18-6-26-6-10 6-20 6c-12 0-18-10-18-28V162c0-44 43-62 45-84z',
      drinkOf(product) +
        line('M140 140q60 10 120 0M136 332q64 8 128 0', WHITE, 2, 0.35) +
        rect(box(0, 153, 400, 170), WHITE) +
        label(product, box(144, 163, 112, 150), 7),
    ) +
    rect(box(174, 64, 52, 5), '#d5dde1', 2) +
    cap(177, 40, 46, 23, product.look.colour === 'black' ? colours.red.main : colourOf(product).dark),
};

/**
 * The contents are darkened by a 28% brown layer before the paper goes on, so that the neck band
 * and the label keep their own colour.
 */
const sauce: Shape = {
  width: 124,
  draw: (product) =>
    surface(
      'M180 68h40l4 54c2 22 38 30 38 62v162q0 16-16 16h-92q-16 0-16-16V184c0-32 36-40 38-62z',
      filledWith(contentsOf(product), 84) +
        rect(box(0, 84, 400, 400), '#2b1400', 0, 0.28) +
        rect(box(0, 98, 400, 24), PAPER) +
        logo(product.brand, 200, 110, 44) +
        rect(box(0, 177, 400, 170), PAPER) +
        label(product, box(146, 187, 108, 150), 7),
    ) + cap(176, 40, 48, 32, GOLD),
};

/**
 * The product's colour picks the glass; colours not listed here get the dark glass given as the
 * fallback in the drawing.
 */
const WINE_GLASS: Record<string, string> = { lime: '#b9bd5a', pink: '#f2a99a', gold: '#24402a' };

/**
 * The outline starts at y = 34, which is 328 above the baseline and so fits the tallest height
 * used for scaling groups. The gold panel is larger than the label and shows round it as a border.
 */
const wine: Shape = {
  width: 104,
  draw: (product) =>
    surface(
      'M184 34h32v10l1 66c0 24 35 26 35 66v176q0 10-10 10h-84q-10 0-10-10V176c0-40 35-42 35-66l1-66z',
      filledWith(WINE_GLASS[product.look.colour] ?? '#2a1219') +
        rect(box(0, 30, 400, 72), product.look.colour === 'gold' ? GOLD : colourOf(product).dark) +
        rect(box(0, 94, 400, 4), GOLD) +
        rect(box(0, 186, 400, 158), GOLD) +
        label(product, box(155, 196, 90, 138), 8),
    ),
};

/**
 * Stem and spout come first and the cap last: the cap spans y 82 to 107 and hides both the foot of
 * the stem at 90 and the top of the body at 104.
 */
const pump: Shape = {
  width: 136,
  draw: (product) =>
    rect(box(194, 54, 12, 36), '#d9dee2') +
    surface('M150 50q4-10 22-10h48q6 0 6 6v12h-56l-18 4z', filledWith('#f4f6f7')) +
    surface(
      'M176 104h48c26 4 44 20 44 52v180q0 26-26 26h-84q-26 0-26-26V156c0-32 18-48 44-52z',
      label(product, box(144, 134, 112, 206)),
    ) +
    cap(175, 82, 50, 25, colourOf(product).dark),
};

/**
 * With the egg motif the contents are pale and the colour layer gets opacity 0; otherwise the main
 * colour lies at 40% over the dark one.
 */
const jar: Shape = {
  width: 216,
  draw: (product) =>
    surface(
      'M112 108h176v12c0 12 20 16 20 44v168q0 30-30 30H122q-30 0-30-30V164c0-28 20-32 20-44z',
      filledWith(product.look.motif === 'egg' ? '#f8eec9' : colourOf(product).dark, 128) +
        rect(box(0, 128, 400, 400), colourOf(product).main, 0, product.look.motif === 'egg' ? 0 : 0.4) +
        rect(box(0, 160, 400, 176), PAPER) +
        label(product, box(106, 175, 188, 146), 11),
    ) + cap(104, 72, 192, 40, GOLD),
};

const pills: Shape = {
  width: 176,
  draw: (product) =>
    surface(
      'M140 104h120v12c18 2 28 14 28 30v196q0 20-20 20H132q-20 0-20-20V146c0-16 10-28 28-30z',
      filledWith(WHITE) + label(product, box(128, 152, 144, 184), 8),
    ) + cap(130, 62, 140, 44, colourOf(product).main),
};

const STEEL = '#c6ccd2';

/**
 * Centred on x = 200, like the packs it closes.
 */
const rim = (y: number, width: number) => {
  const edge = box(200 - width / 2, y, width, 11);
  return surface(outlineOf(edge, 5), rect(edge, STEEL));
};

/**
 * Both tins end at the same height whatever their top. The label runs from top + 24 to 340: 240
 * high for a top of 76, 130 for a top of 186. The control point 20 below the sides makes the base
 * dip by 10, to y = 360.
 */
function tinCan(width: number, top: number): Shape {
  const left = 200 - width / 2;
  return {
    width,
    // The lid's ellipses go from large to small, so the inner ones stay visible. The last arc ends
    // 0.1 away from its start, because an SVG arc with identical ends is not drawn.
    draw: (product) =>
      surface(
        `M${left} ${top}h${width}V350q-${width / 2} 20-${width} 0z`,
        label(product, box(left + 16, top + 24, width - 32, 316 - top)),
      ) +
      line(`M${left + 1} 350q${width / 2 - 1} 20 ${width - 2} 0`, '#aab1b8', 7) +
      ellipse(200, top, width / 2 + 3, 14, '#aab1b8') +
      ellipse(200, top - 1, width / 2 - 3, 11, '#e3e7ea') +
      ellipse(200, top, width / 2 - 16, 7, STEEL) +
      line(`M186 ${top - 1}a14 3.5 0 1 0 0-.1`, '#8d959d', 2),
  };
}

const DRINK_CAN = 'M142 62h116l14 26v248l-12 20H140l-12-20V88z';

/**
 * The rims come after the body and cover its cut ends at y 62 and 356.
 */
const drinkcan: Shape = {
  width: 144,
  draw: (product) => surface(DRINK_CAN, label(product, box(140, 98, 120, 228))) + rim(54, 124) + rim(352, 124),
};

/**
 * Cans 98 wide start at x 50, 151 and 252. The carton is drawn over them, so just their tops and
 * feet show.
 */
const multipack: Shape = {
  width: 312,
  draw: (product) =>
    repeated(3, (index) => {
      const left = 50 + index * 101;
      const top = box(left + 7, 104, 84, 9);
      return (
        surface(`M${left + 10} 110h78l10 20v220l-8 12H${left + 8}l-8-12V130z`, filledWith(colourOf(product).dark)) +
        surface(outlineOf(top, 4), rect(top, STEEL))
      );
    }) + surface(outlineOf(box(44, 156, 312, 192), 6), label(product, box(60, 170, 280, 162)), light.flat),
};

/**
 * The lid ends at y = 150 and the shade inside the body at 158, which leaves a strip of 8 as the
 * lid's shadow.
 */
const tub: Shape = {
  width: 290,
  draw: (product) =>
    surface(
      'M68 142h264l-20 204q-2 16-20 16H108q-18 0-20-16z',
      label(product, box(96, 170, 212, 168)) + path('M0 140h400v18H0z', '#000', 0.12),
    ) +
    surface(outlineOf(box(56, 120, 288, 30), 7), filledWith(WHITE) + rect(box(0, 141, 400, 9), colourOf(product).dark)),
};

export const bottles = {
  jug,
  bottle,
  sauce,
  wine,
  pump,
  jar,
  pills,
  can: tinCan(204, 76),
  tin: tinCan(280, 186),
  drinkcan,
  multipack,
  tub,
};
