/*
 * Supplies hand-drawn motifs as ready SVG strings, keyed by name. They are built once, when the
 * module loads, from the shape helpers and a few pieces shared between drawings. `motif` looks
 * here before it turns to the emoji set, so a name in this map wins over an emoji of the same
 * name. It also shifts a drawing by -16 both ways to centre it, so each has to be laid out around
 * 16, 16.
 */
import { box, circle, ellipse, line, path, placed, rect, repeated } from './svg';

/**
 * A spiral of half circles whose radius grows by 2.4 each time, from 2.4 to 9.6, before a last,
 * wider arc. The sausage strokes it three times, each thinner than the one before: dark edge,
 * meat, and a highlight moved slightly up and left.
 */
const COIL =
  'M16 16a2.4 2.4 0 0 1 4.8 0a4.8 4.8 0 0 1-9.6 0a7.2 7.2 0 0 1 14.4 0a9.6 9.6 0 0 1-19.2 0a12 12 0 0 1 23.2-4.3';
/**
 * Filled twice, first as the fat and then smaller as the meat. Scaling works from the corner of
 * the grid, so the small one is moved by 1.9 and 1.7 to bring it back: 16 becomes 16 × 0.87 + 1.9
 * = 15.82, and a rim of fat stays visible.
 */
const CHOP = 'M5 15c-1-7 6-11 12-10s11 6 10 12c-.6 4-3 5-4 8s-5 3-7 0S6 22 5 15z';

/**
 * Drawn around the origin rather than on the grid, because `heap` turns and places it. The outline
 * is repeated as a thin stroke for the edge, and the four ridges start 3.4 apart, from -6 to 4.2.
 */
const crisp =
  path('M-9 1c0-6 6-9 11-8s8 5 7 9-6 6-11 5-7-2-7-6z', '#f6cd62') +
  line('M-9 1c0-6 6-9 11-8s8 5 7 9-6 6-11 5-7-2-7-6z', '#dba23a', 0.6) +
  repeated(4, (index) => line(`M${index * 3.4 - 6} 4q1-4 3.4-8`, '#e5b045', 0.9));

/**
 * Also around the origin. The tilted ellipse comes last, as the dark opening at the slanted end.
 */
const tube =
  path('M-9-3H6l3 6H-6z', '#f3c556') +
  line('M-6.5-1.3H5.5M-5.5 1.2H6.5', '#dba637', 0.7) +
  placed(7.5, 0, 1, ellipse(0, 0, 1.2, 3.2, '#c98f27'), -27);

/**
 * Three copies at different angles, the last one in front and slightly larger. The piece must be
 * centred on the origin, or the turns would swing it away from its place.
 */
const heap = (piece: string) =>
  placed(11, 11, 0.95, piece, -30) + placed(22, 15, 0.95, piece, 50) + placed(14, 22, 1, piece, 8);

/** Goods that the emoji set lacks, or shows as a live animal. On the same 32 × 32 grid. */
export const ownMotifs = new Map([
  [
    'boerewors',
    line(COIL, '#7c2f2a', 4.7) + line(COIL, '#b9584a', 3.7) + placed(-0.3, -0.6, 1, line(COIL, '#e29a86', 0.8, 0.8)),
  ],
  [
    'mince',
    rect(box(2, 5, 28, 22), '#a32c33', 5) +
      repeated(9, (row) =>
        line(
          `M4 ${7.4 + row * 2.15}q2-${1 + (row % 3) * 0.4} 4 0t4 0t4 0t4 0t4 0t4 0`,
          row % 3 === 1 ? '#ee8e8a' : '#d9504f',
          1.4,
        ),
      ),
  ],
  [
    'patty',
    circle(16, 17, 13.5, '#952c30') +
      circle(16, 16, 13.2, '#cf5350') +
      repeated(46, (index) => {
        // A turn of 2.4 radians is close to the golden angle, so the flecks never line up in
        // spokes, and the square root spreads them evenly instead of crowding the middle. The
        // last, index 45, lies about 11.4 from the centre, inside the patty's radius of 13.2.
        const [angle, reach] = [index * 2.4, Math.sqrt(index) * 1.7];
        return ellipse(
          16 + Math.cos(angle) * reach,
          16 + Math.sin(angle) * reach,
          0.9,
          0.5,
          index % 2 ? '#f0a59b' : '#ad383b',
        );
      }),
  ],
  [
    'chop',
    path(CHOP, '#fbe3d2') +
      placed(1.9, 1.7, 0.87, path(CHOP, '#c8403f')) +
      line('M11 9.5l10 2M16.5 10.8l2.5 12', '#fbe9dc', 1.7),
  ],
  [
    'fillet',
    path('M2 22C4 12 14 6 23 7c6 1 8 6 6 10-4 8-17 9-27 5z', '#e5a48c') +
      path('M2 21C4 11 14 5 23 6c6 1 8 6 6 10-4 8-17 9-27 5z', '#f9cdb6') +
      repeated(4, (index) =>
        line(`M${9 + index * 4.6} ${14 - index * 1.6}q3 3 1.5 ${6.5 + index * 0.4}`, '#fff0e4', 0.8),
      ),
  ],
  [
    'roast-chicken',
    path('M2 20C2 11 9 7 16 7s11 5 11 12c0 5-4 7-12 7S2 25 2 20z', '#eeb981') +
      line('M6 15q2-5 8-5.5', '#fbdcb4', 1.4) +
      line('M23 17l5.5-5', '#fff3e0', 2) +
      circle(28.2, 10.8, 1.4, '#fff3e0') +
      circle(29.8, 12.4, 1.4, '#fff3e0') +
      path('M12 21c0-5 6-7 12-6 2 5-1 10-7 10-3 0-5-1-5-4z', '#d9995a') +
      line('M5 20q2 3.5 5 2', '#d9995a', 1.6),
  ],
  [
    'cereal',
    ellipse(16, 14, 14, 4.5, '#e9edf0') +
      repeated(30, (index) => {
        // The same spiral, but with the reach as a share from 0 to just under 1, so that it can be
        // stretched differently across and down.
        const [angle, reach] = [index * 2.4, Math.sqrt(index / 30)];
        // Every third flake, starting with the first, is the darker one.
        const flake = ellipse(0, 0, 2.3, 1.5, index % 3 ? '#e9ad4c' : '#c9822a');
        // The spiral is flattened to 11 across and 4 down, to look like a bowl seen at an angle.
        // Outer flakes sink by up to 2, which makes a mound, and the front of the bowl is painted
        // later and covers the lowest. Steps of 47 degrees keep neighbours from lying alike.
        return placed(
          16 + Math.cos(angle) * reach * 11,
          10.5 + reach * 2 + Math.sin(angle) * reach * 4,
          1,
          flake,
          index * 47,
        );
      }) +
      circle(19, 8.5, 1.6, '#d42a2f') +
      circle(11, 11, 1.3, '#4a4fa3') +
      path('M2 14q14 7 28 0c0 7-4 11-9 13v1.5H11V27c-5-2-9-6-9-13z', '#3aa5dd') +
      line('M4.5 19.5q11.5 5 23 0', '#fff', 0.9),
  ],
  [
    'cola',
    line('M19 14l3-12h4', '#d42a2f', 1.4) +
      path('M8 6h16l-2 24H10z', '#cfe3ea') +
      path('M9.2 10h13.6l-1.6 18.5H10.8z', '#4a2012') +
      placed(13.5, 12.5, 1, rect(box(-2.5, -2.5, 5, 5), '#fff', 1, 0.55), 20) +
      placed(18.5, 16, 1, rect(box(-2.5, -2.5, 5, 5), '#fff', 1, 0.4), -15) +
      repeated(5, (index) => circle(13 + ((index * 7) % 6.5), 20 + index * 1.5, 0.55, '#e0a97a')),
  ],
  [
    'almonds',
    heap(
      path('M-8 0c3-6 12-6 16 0-4 5-13 6-16 0z', '#b9743a') +
        line('M-5-1q5-2.5 10 0M-5 1.5q5 1.5 10-.5', '#8f5222', 0.6),
    ),
  ],
  [
    'bananas',
    repeated(4, (index) =>
      placed(
        24,
        5,
        1,
        path('M0 0c1 11-6 19-19 20l-1.5 1.5C-7 27 6 17 2.5 0z', index % 2 ? '#f3c230' : '#fbd648') +
          line('M1.3 2C3 14-6 23-19 21.5', '#d9a520', 0.35) +
          circle(-20, 21.2, 0.7, '#5d4320'),
        22 - index * 12,
      ),
    ) + line('M25.2 6l.6-3.5', '#6f7a2a', 2.8),
  ],
  [
    'long-cucumber',
    line('M5 28Q19 22 28 4', '#1f6b30', 6) +
      line('M4.5 26.5Q18 20.5 26.6 4', '#58a84c', 1, 0.8) +
      line('M7 28.5Q20 23 28.5 7', '#164f24', 0.6),
  ],
  ['crisps', heap(crisp)],
  ['penne', heap(tube)],
  [
    'camping-chair',
    line('M8 31L24 19M24 31L8 19M6 31l1-17M26 31l-1-17M9 19V3M23 19V3', '#4a4f57', 0.9) +
      path('M8.5 2q7.5 2 15 0v16h-15z', '#2c9147') +
      path('M12.5 2.8q3.5.4 7 0V18h-7z', '#22763a') +
      path('M8.5 17h15l3 4q-10.5 3.5-21 0z', '#165a2b') +
      line('M8.5 11.5l-4 3M23.5 11.5l4 3', '#165a2b', 2),
  ],
  [
    'flat-screen',
    line('M7 28.5l-1.5 2.7M25 28.5l1.5 2.7', '#2b2a2e', 0.8) +
      rect(box(0, 10, 32, 19), '#1c1b1f', 0.6) +
      rect(box(0.6, 10.6, 30.8, 17.4), '#ffb65c') +
      rect(box(0.6, 10.6, 30.8, 5), '#ff9a5c') +
      circle(22, 18, 3, '#fff1c2') +
      path('M.6 24l6-6.5h10l4 4.5 3-2 7.8 4v4H.6z', '#6d3a7c') +
      rect(box(0.6, 24.4, 30.8, 3.6), '#1d3f7a'),
  ],
]);
