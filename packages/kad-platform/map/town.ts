import type { Coordinate } from './types';

// A made-up town that covers the earth and is the same at every visit. The browser's map draws it, and the local back
// end's drivers follow its streets. It is a grid of blocks, turned and bent so that it doesn't look like one.

/** In blocks. Streets cross at whole numbers. */
export interface Spot {
  column: number;
  row: number;
}

/** From one crossing to the next. */
export type Street = readonly [from: Spot, to: Spot];

/** Every so many streets is a main road; they frame the districts. */
export const DISTRICT = 5;
export const PARK_SIZE = 2;

export const RIVER_EVERY = 3 * DISTRICT;
export const RIVER_OFFSET = 2;

/** About 130 metres, in degrees. */
const BLOCK = { latitude: 0.0012, longitude: 0.0014 };
const [SIN, COS] = [Math.sin(0.28), Math.cos(0.28)];

const bendAt = ({ column, row }: Spot): Spot => ({
  column: 0.55 * Math.sin(row / 2.7) + 0.22 * Math.sin(column / 1.3),
  row: 0.5 * Math.sin(column / 2.3) + 0.22 * Math.sin(row / 1.1),
});

export function coordinateOf(spot: Spot): Coordinate {
  const bend = bendAt(spot);
  const [x, y] = [spot.column + bend.column, spot.row + bend.row];
  return { latitude: (x * SIN + y * COS) * BLOCK.latitude, longitude: (x * COS - y * SIN) * BLOCK.longitude };
}

export function spotOf({ latitude, longitude }: Coordinate): Spot {
  const [east, north] = [longitude / BLOCK.longitude, latitude / BLOCK.latitude];
  const [x, y] = [east * COS + north * SIN, north * COS - east * SIN];
  let spot = { column: x, row: y };
  // The bend has no inverse, but it is gentle: each round more than halves the error.
  for (let round = 0; round < 20; round++) {
    const bend = bendAt(spot);
    spot = { column: x - bend.column, row: y - bend.row };
  }
  return spot;
}

/** Looks random, from 0 to 1. Whole-number arithmetic, so that every script engine builds the same town. */
export function chance({ column, row }: Spot, subject: number) {
  let bits = Math.imul(column, 0x27d4eb2d) ^ Math.imul(row, 0x165667b1) ^ Math.imul(subject, 0x9e3779b9);
  bits = Math.imul(bits ^ (bits >>> 15), 0x85ebca6b);
  bits = Math.imul(bits ^ (bits >>> 13), 0xc2b2ae35);
  return ((bits ^ (bits >>> 16)) >>> 0) / 2 ** 32;
}

/** A river runs through the blocks between this row and the next. */
export const isRiverRow = (row: number) => (row - RIVER_OFFSET) % RIVER_EVERY === 0;

/** The first corner of the park in the district of this spot, if it has one. */
export function parkNear({ column, row }: Spot): Spot | undefined {
  const district = { column: Math.floor(column / DISTRICT), row: Math.floor(row / DISTRICT) };
  const offset = (subject: number) => Math.floor(chance(district, subject) * (DISTRICT - PARK_SIZE + 1));
  const park = { column: district.column * DISTRICT + offset(1), row: district.row * DISTRICT + offset(2) };
  const isFlooded = isRiverRow(park.row) || isRiverRow(park.row + 1);
  return chance(district, 3) < 0.7 && !isFlooded ? park : undefined;
}

export function isInPark(spot: Spot) {
  const park = parkNear(spot);
  const isInside = (axis: keyof Spot) => !!park && spot[axis] > park[axis] && spot[axis] < park[axis] + PARK_SIZE;
  return isInside('column') && isInside('row');
}

export const between = ([from, to]: Street, share: number): Spot => ({
  column: from.column + (to.column - from.column) * share,
  row: from.row + (to.row - from.row) * share,
});

/** With a larger `every`, only the more important ones. */
export const isMainRoad = ([from, to]: Street, every = DISTRICT) =>
  (from.row === to.row ? from.row : from.column) % every === 0;

/** No street runs through a park, only main roads have bridges, and here and there two blocks are one. */
export function isBuilt(street: Street) {
  if (isMainRoad(street)) return true;
  const middle = between(street, 0.5);
  if (isRiverRow(middle.row - 0.5) || isInPark(middle)) return false;
  return chance({ column: middle.column * 2, row: middle.row * 2 }, 4) > 0.16;
}

/** Every `step`th crossing from one corner to the other, with one more on each side. */
export function crossingsAround(corners: Spot[], step = 1): Spot[] {
  const along = (axis: keyof Spot) => {
    const values = corners.map((corner) => corner[axis] / step);
    const [first, last] = [Math.floor(Math.min(...values)) - 1, Math.ceil(Math.max(...values)) + 1];
    return Array.from({ length: last - first + 1 }, (_, index) => (first + index) * step);
  };
  const columns = along('column');
  return along('row').flatMap((row) => columns.map((column) => ({ column, row })));
}

/** The two that lead on from a crossing; the other two belong to its neighbours. */
export const streetsFrom = (from: Spot, length = 1): Street[] => [
  [from, { ...from, column: from.column + length }],
  [from, { ...from, row: from.row + length }],
];

/** Points along a street, both ends included, close enough to follow its bend. */
export const pointsAlong = (street: Street, pieces: number): Spot[] =>
  Array.from({ length: pieces + 1 }, (_, index) => between(street, index / pieces));
