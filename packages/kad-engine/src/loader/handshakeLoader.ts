// No screen uses this yet.

import { theme } from 'kad-ui-library';

// The outlines on their 24 grid: a start, then two handles and an end for each curve; x|y.
const apple = [
  '12|6.53 12|6.53 12|3 12|3 12|2.45 12.45|2 13|2',
  '18.24|21 20.68|18.24 22.02|14.68 22|11 22|8.63 20.61|6.49 18.45|5.52 16.29|4.56 13.76|4.95 12|6.53 10.24|4.95 7.71|4.56 5.55|5.52 3.39|6.49 2|8.63 2|11 1.98|14.68 3.32|18.24 5.76|21 6.68|22.03 8.19|22.3 9.41|21.65 11.03|20.79 12.97|20.79 14.59|21.65 15.81|22.3 17.32|22.03 18.24|21',
];
const bottle = [
  '10|3 10|2.45 10.45|2 11|2 11|2 13|2 13|2 13.55|2 14|2.45 14|3 14|3 14|5 14|5 14|6.3 14.42|7.56 15.2|8.6 15.2|8.6 15.8|9.4 15.8|9.4 16.58|10.44 17|11.7 17|13 17|13 17|21 17|21 17|21.55 16.55|22 16|22 16|22 8|22 8|22 7.45|22 7|21.55 7|21 7|21 7|13 7|13 7|11.7 7.42|10.44 8.2|9.4 8.2|9.4 8.8|8.6 8.8|8.6 9.58|7.56 10|6.3 10|5 10|5 10|3 10|3',
  '17|13 17|13 13|13 13|13 12.45|13 12|13.45 12|14 12|14 12|17 12|17 12|17.55 12.45|18 13|18 13|18 17|18 17|18',
];
const basket = [
  '15|11 15|11 14|20 14|20',
  '19|11 19|11 15|4 15|4',
  '2|11 2|11 22|11 22|11',
  '3.5|11 3.5|11 5.1|18.4 5.1|18.4 5.29|19.35 6.13|20.02 7.1|20 7.1|20 16.9|20 16.9|20 17.87|20.02 18.71|19.35 18.9|18.4 18.9|18.4 20.6|11 20.6|11',
  '5|11 5|11 9|4 9|4',
  '9|11 9|11 10|20 10|20',
];
const leaf = [
  '11|20 16.52|20 21|15.52 21|10 21|7.54 20.65|5.09 19.96|2.72 19.85|2.36 19.56|2.09 19.19|2.02 18.82|1.95 18.44|2.09 18.21|2.39 15.83|5.5 13|5.5 9.8|6.1 6.21|6.71 3.69|9.97 4|13.6 4.32|17.23 7.36|20.01 11|20',
  '2|21 2|19.05 3.14|17.28 4.91|16.46 7.61|15.2 8.35|15.24 11|13',
];

const FRAMES = 84;
const WIDTH = 390;
const HEIGHT = 844;
const SIDE = 40;
const GAP = 14;

const stroke = { ty: 'st', c: still(colorOf(theme.colors.brindleTeal)), o: still(100), w: still(1.6), lc: 2, lj: 2 };

/** What `LoadingDrawing` shows on a white page, as a document for the vector-animation player. */
export const handshakeLoader = {
  v: '5.7.0',
  fr: 60,
  ip: 0,
  op: FRAMES,
  w: WIDTH,
  h: HEIGHT,
  assets: [],
  layers: [apple, bottle, basket, leaf].map(layer),
};

function layer(outlines: string[], index: number, { length }: string[][]) {
  const x = (WIDTH - length * SIDE - (length - 1) * GAP) / 2 + index * (SIDE + GAP);
  const start = index * 0.15;
  const heights: [time: number, height: number][] = [
    [0, 0],
    [start + 0.001, 0],
    [start + 0.05, 14],
    [start + 0.14, 24],
    [start + 0.23, 14],
    [start + 0.28, 0],
  ];
  const hop = heights.map(([time, height]) => ({
    t: time * FRAMES,
    s: [x, (HEIGHT - SIDE) / 2 - height, 0],
    i: { x: 1, y: 1 },
    o: { x: 0, y: 0 },
  }));
  const scale = (100 * SIDE) / 24;
  return {
    ty: 4,
    ind: index + 1,
    ip: 0,
    op: FRAMES,
    st: 0,
    ks: { o: still(100), r: still(0), a: still([0, 0, 0]), s: still([scale, scale, 100]), p: { a: 1, k: hop } },
    shapes: [...outlines.map((outline) => ({ ty: 'sh', ks: still(curves(outline)) })), stroke],
  };
}

function still<Value>(value: Value) {
  return { a: 0, k: value };
}

/** Red, green and blue between 0 and 1. */
function colorOf(hex: string) {
  return [1, 3, 5].map((place) => Number.parseInt(hex.slice(place, place + 2), 16) / 255);
}

/** Players want each point with its handles relative to it. */
function curves(outline: string) {
  const points = outline.split(' ').map((point) => point.split('|').map(Number));
  const handles = (offset: number) =>
    points.flatMap(([x = 0, y = 0], place) => {
      const [handleX = x, handleY = y] = points[place + offset] ?? [];
      return place % 3 ? [] : [[handleX - x, handleY - y]];
    });
  return { c: false, v: points.filter((_, place) => place % 3 === 0), i: handles(-1), o: handles(1) };
}
