/*
 * Builds a small vector animation in code and plays it one time in place of the Basket's icon. The
 * helpers wrap plain numbers in the player's format, two layers are made from them when the module
 * loads, and the component scales the shared result to the asked size.
 */
import { VectorAnimation } from 'kad-platform/vector-animation';
import { theme } from 'kad-ui-library';
import { BasketIcon } from '../../../icons/tabIcons';

type Point = [x: number, y: number];

const FRAMES = 30;
const DARK = [0.13, 0.17, 0.21, 1];
const SALMON = [0.95, 0.5, 0.44, 1];

// The player's format: `k` holds a value or, with `a: 1`, its key frames.
const still = <Value,>(k: Value) => ({ a: 0, k });
const moving = (...frames: [frame: number, value: Point][]) => ({
  a: 1,
  k: frames.map(([t, s]) => ({ t, s, o: { x: 0.5, y: 0 }, i: { x: 0.7, y: 1 } })),
});

/**
 * Zero-length handles at each point keep the strokes straight, and `c: false` leaves the path
 * open.
 */
function path(points: Point[]) {
  const corners = points.map(() => [0, 0]);
  return { ty: 'sh', ks: still({ v: points, i: corners, o: corners, c: false }) };
}

function layer(shapes: object[], position: object) {
  const ks = { p: position, a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) };
  return { ty: 4, ip: 0, op: FRAMES + 1, st: 0, ks, shapes };
}

// biome-ignore format: one stroke in each line
const basket = layer(
  [
    path([[2, 10], [22, 10]]),
    path([[3.5, 10], [6, 21], [18, 21], [20.5, 10]]),
    path([[5, 10], [9, 3]]),
    path([[19, 10], [15, 3]]),
    { ty: 'st', c: still(DARK), o: still(100), w: still(2), lc: 2, lj: 2 },
  ],
  moving([14, [0, 0]], [19, [0, 1.5]], [26, [0, 0]]),
);

/**
 * It starts at y -4, above the 24-unit box, reaches 17 at frame 16 and settles at 15.5. The basket
 * starts to sink at frame 14, so the two movements overlap.
 */
const product = layer(
  [
    { ty: 'el', p: still([0, 0]), s: still([7, 7]) },
    { ty: 'fl', c: still(SALMON), o: still(100) },
  ],
  moving([0, [12, -4]], [16, [12, 17]], [26, [12, 15.5]]),
);

/**
 * 30 frames at 30 a second last one second.
 */
const source = { v: '5.7.0', fr: FRAMES, ip: 0, op: FRAMES, w: 24, h: 24, layers: [basket, product] };

/** A product drops into the basket, once. */
export function BasketAnimation({ size }: { size: number }) {
  const box = { width: size, height: size };
  const icon = <BasketIcon {...box} color={theme.colors.charcoalbase} />;
  return <VectorAnimation source={source} loop={false} placeholder={icon} style={box} />;
}
