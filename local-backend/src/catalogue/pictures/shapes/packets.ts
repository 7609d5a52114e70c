/*
 * Draws boxes, bags and wrapped goods, with depth suggested by shaded faces and folds. Prints are
 * painted larger than needed and cut to an outline, and then creases, seals or lids are laid over
 * them. Folded board gets no gradient, because its faces are flat, while soft packs are lit across
 * their width. The drawing order within a shape decides which part hides another.
 */
import { WHITE } from '../colours';
import { colourOf, inksOf, label } from '../label';
import { type Box, box, ellipse, light, line, outlineOf, path, rect, repeated } from '../svg';
import { BASELINE, plain, type Shape, surface } from './shape';

/** Seen a little from the right and from above. */
function cardboard(width: number, height: number, depth: number): Shape {
  // Front and side together are centred on x = 200. For 200 by 304 with depth 34 the front starts
  // at x = 83 and y = 58, its right edge is at 283, and the back edge rises by 17.
  const front = box(200 - (width + depth) / 2, BASELINE - height, width, height);
  const [right, rise] = [front.x + width, depth * 0.5];
  // The side's back edge is 4 shorter than the front, so the lower edge climbs by rise + 4 and
  // ends back on the baseline: 58 - 17 + 300 + 21 = 362.
  const side = `M${right} ${front.y}l${depth} -${rise}v${height - 4}l-${depth} ${rise + 4}z`;
  const top = `M${front.x} ${front.y}l${depth} -${rise}h${width}l-${depth} ${rise}z`;
  return {
    width: width + depth,
    draw: (product) =>
      path(side, inksOf(product).sweep) +
      path(side, '#000', 0.22) +
      surface(top, plain(inksOf(product).ground) + path(top, WHITE, 0.3), 'none') +
      surface(outlineOf(front), label(product, inset(front, 14)), 'none') +
      line(`M${front.x + 1} ${front.y + 1}H${right - 1}V${BASELINE - 1}`, WHITE, 1.5, 0.4),
  };
}

/**
 * Takes the margin off both sides: a front of 200 by 304 inset by 14 leaves 172 by 276.
 */
const inset = ({ x, y, width, height }: Box, by: number) => box(x + by, y + by, width - 2 * by, height - 2 * by);

/**
 * The side is painted and then shaded by 20%; its upper triangle is shaded once more, so that the
 * fold shows. The three ellipses climb by 4 each time, which gives the screw cap its thickness.
 */
const carton: Shape = {
  width: 176,
  draw: (product) => {
    const { ground, sweep } = inksOf(product);
    const everywhere = plain(ground);
    return (
      path('M254 112l18-54 16 44v246l-34 14z', sweep) +
      path('M254 112l18-54 16 44v246l-34 14z', '#000', 0.2) +
      path('M254 112l18-54 16 44z', '#000', 0.2) +
      surface('M130 40h142v18H130z', everywhere + line('M136 49h130', '#000', 1, 0.15), 'none') +
      surface('M112 112l18-54h142l-18 54z', everywhere + plain(WHITE, 0.28), 'none') +
      ellipse(192, 88, 21, 15, '#000', 0.18) +
      ellipse(192, 84, 20, 15, '#dfe4e8') +
      ellipse(192, 80, 20, 13, WHITE) +
      surface('M112 112h142v250H112z', label(product, box(122, 124, 122, 222)), 'none')
    );
  },
};

/**
 * The band is 400 wide and relies on the surface around it to cut it to the bag. A width of 250
 * gives 35 ridges, from left + 4 to left + 242.
 */
const crimp = (left: number, y: number, width: number) =>
  rect(box(0, y, 400, 20), '#000', 0, 0.1) +
  line(
    repeated(Math.floor(width / 7), (index) => `M${left + 4 + index * 7} ${y}v20`),
    '#000',
    1.4,
    0.13,
  );

/**
 * The label goes under the crimped ends and the pale folds, so that these appear to run over the
 * print.
 */
const bag: Shape = {
  width: 250,
  draw: (product) =>
    surface(
      'M78 42h244v20c-12 30-2 80-2 140s-10 110 4 140v20H76v-20c14-30 4-80 4-140S90 92 78 62z',
      label(product, box(104, 80, 192, 246)) +
        crimp(76, 42, 250) +
        crimp(76, 342, 250) +
        path(
          'M80 62q20 14 30 44-16-24-30-30zM322 62q-20 14-28 46 14-26 28-32zM78 342q22-10 32-36-14 18-30 24z',
          WHITE,
          0.25,
        ),
      light.round,
    ),
};

/**
 * The small nicks in the outline have their points at y = 75, exactly where the coloured seal
 * ends.
 */
const pouch: Shape = {
  width: 226,
  draw: (product) =>
    surface(
      'M96 44h208q8 0 8 8v20l-5 3 5 3c0 90-4 190-16 268q-2 12-16 13-80 7-160 0-14-1-16-13C92 268 88 168 88 78l5-3-5-3V52q0-8 8-8z',
      label(product, box(114, 100, 172, 238)) +
        rect(box(0, 44, 400, 31), inksOf(product).sweep) +
        line('M88 84h224', '#000', 3, 0.14) +
        line('M88 87h224', WHITE, 1.5, 0.35),
      light.flat,
    ),
};

/**
 * The hem reaches down to y = 70 and covers the body's top edge at 62. Its 17 stitches, 6 long and
 * 12 apart, run from x = 101 to 299.
 */
const sack: Shape = {
  width: 236,
  draw: (product) =>
    surface(
      'M98 62h204c6 18 14 30 16 52v226q0 22-20 22H102q-20 0-20-22V114c2-22 10-34 16-52z',
      label(product, box(106, 94, 188, 250)) + path('M98 62l4 50-8 250H70V62zM302 62l-4 50 8 250h24V62z', '#000', 0.08),
      light.flat,
    ) +
    surface('M94 42h212l-2 28H96z', plain(inksOf(product).sweep), light.flat) +
    line(
      repeated(17, (index) => `M${101 + index * 12} 56h6`),
      WHITE,
      2,
      0.8,
    ),
};

/**
 * The ridges at both ends are 7 apart, from y = 196 to 357, and the toothless outline trims
 * whatever passes it.
 */
const bar: Shape = {
  width: 344,
  draw: (product) =>
    surface(
      'M28 192l22 8q4-6 14-6h272q10 0 14 6l22-8v170l-22-6q-4 6-14 6H64q-10 0-14-6l-22 6z',
      label(product, box(64, 206, 272, 142)) +
        path('M28 180h22v190H28zM350 180h22v190h-22z', '#000', 0.14) +
        line(
          repeated(24, (index) => `M28 ${196 + index * 7}h16M356 ${196 + index * 7}h16`),
          '#000',
          1.2,
          0.14,
        ) +
        rect(box(50, 194, 300, 8), WHITE, 0, 0.22),
      light.flat,
    ),
};

/**
 * The gathered top is drawn first, then the bag, and last the clip, which hides where the two meet
 * near y = 90. Blue packs show a lighter bread than the others.
 */
const loaf: Shape = {
  width: 200,
  draw: (product) => {
    const { main, dark } = colourOf(product);
    return (
      surface(
        'M190 92l-38-42 26 4 20-16 20 14 30-6-38 46z',
        plain(main) + line('M196 90l-16-34M204 90l14-36', dark, 2, 0.5),
      ) +
      surface(
        'M188 90h24c20 18 88 16 88 62v188q0 22-22 22H122q-22 0-22-22V152c0-46 68-44 88-62z',
        plain('#f2ebdd') +
          rect(box(104, 116, 192, 242), product.look.colour === 'blue' ? '#dfa861' : '#a96d3a', 30) +
          line(
            repeated(14, (index) => `M106 ${134 + index * 16}q94-9 188 0`),
            '#6b3d17',
            1.6,
            0.4,
          ) +
          label(product, box(114, 176, 172, 152), 9),
      ) +
      rect(box(180, 84, 40, 13), dark, 3)
    );
  },
};

/**
 * Built from back to front. The eggs reach from y = 124 to 192, but the lid starts at 160 and
 * hides their lower halves. The strip at 300 to 311 comes last, to cover the gap between the lid's
 * edge at 302 and the cups at 306.
 */
const eggbox: Shape = {
  width: 330,
  draw: (product) =>
    repeated(5, (index) => surface(`M${44 + index * 63} 306h60l-9 48q-2 8-10 8h-22q-8 0-10-8z`, plain('#cfc4ad'))) +
    repeated(
      5,
      (index) => ellipse(80 + index * 60, 158, 26, 34, '#dca06b') + ellipse(72 + index * 60, 142, 7, 10, WHITE, 0.35),
    ) +
    surface('M66 160h268q12 0 14 12l14 130H38l14-130q2-12 14-12z', plain('#ded4bf'), light.flat) +
    surface('M74 160h252l12 142H62z', label(product, box(84, 170, 232, 120)), 'none') +
    rect(box(32, 300, 336, 11), '#c3b79d', 5),
};

export const packets = {
  box: cardboard(200, 304, 34),
  flatbox: cardboard(304, 206, 26),
  carton,
  bag,
  pouch,
  sack,
  bar,
  loaf,
  eggbox,
};
