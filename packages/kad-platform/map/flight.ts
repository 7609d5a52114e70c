import type { Point, Projection, Size } from './projection';
import type { Coordinate } from './types';

/** A projection as four numbers, so that the pictures between two of them can be worked out. */
export interface Camera {
  origin: Point;
  /** Pixels for a degree east and a degree north. */
  scale: Point;
}

/** What moves from one picture to the next: the camera, and each marker along its way. */
export interface Flight {
  from: Camera;
  to: Camera;
  ways: Coordinate[][];
}

const mix = (from: number, to: number, share: number) => from + (to - from) * share;
const mixPoints = (from: Point, to: Point, share: number) => ({
  x: mix(from.x, to.x, share),
  y: mix(from.y, to.y, share),
});
const distance = (a: Coordinate, b: Coordinate) => Math.hypot(a.latitude - b.latitude, a.longitude - b.longitude);

export function cameraOf({ toPoint }: Projection): Camera {
  const [origin, unit] = [toPoint({ latitude: 0, longitude: 0 }), toPoint({ latitude: 1, longitude: 1 })];
  return { origin, scale: { x: unit.x - origin.x, y: unit.y - origin.y } };
}

export const cameraAt = ({ from, to }: Flight, share: number): Camera => ({
  origin: mixPoints(from.origin, to.origin, share),
  scale: mixPoints(from.scale, to.scale, share),
});

export const pointIn = ({ origin, scale }: Camera, { latitude, longitude }: Coordinate): Point => ({
  x: origin.x + longitude * scale.x,
  y: origin.y + latitude * scale.y,
});

/** How a picture drawn for `to` must be moved and scaled to look like `from`, and how far it then falls short of an edge. */
export function differenceOf(from: Camera, to: Camera, { width, height }: Size) {
  const scale = { x: from.scale.x / to.scale.x, y: from.scale.y / to.scale.y };
  const shift = { x: from.origin.x - to.origin.x * scale.x, y: from.origin.y - to.origin.y * scale.y };
  const gap = Math.max(shift.x, shift.y, width * (1 - scale.x) - shift.x, height * (1 - scale.y) - shift.y);
  return { shift, scale, gap: gap / scale.x };
}

/** What is left of a way after this share of its length; it begins at the point reached. */
export function restOf(way: Coordinate[], share: number): Coordinate[] {
  const legs = way.slice(1).map((to, index) => ({ from: way[index] ?? to, to }));
  let left = share * legs.reduce((length, { from, to }) => length + distance(from, to), 0);
  for (const [index, { from, to }] of legs.entries()) {
    const part = left / distance(from, to);
    if (part < 1) {
      const reached = {
        latitude: mix(from.latitude, to.latitude, part),
        longitude: mix(from.longitude, to.longitude, part),
      };
      return [reached, ...way.slice(index + 1)];
    }
    left -= distance(from, to);
  }
  return way.slice(-1);
}

const STEPS = 16;

/** The rest of a way from where it first comes into view; its end at least. */
export function seenPartOf(way: Coordinate[], isSeen: (point: Coordinate) => boolean): Coordinate[] {
  for (let step = 0; step < STEPS; step++) {
    const rest = restOf(way, step / STEPS);
    if (rest.slice(0, 1).some(isSeen)) return rest;
  }
  return way.slice(-1);
}

/** Leads a way on to a new position: round the corners of the route when that begins where the way ends, else straight. */
export function extend(way: Coordinate[], to: Coordinate, route: Coordinate[]): Coordinate[] {
  const [end, start] = [way.at(-1), route[0]];
  if (end && distance(end, to) === 0) return way;
  if (!end || !start || distance(start, end) > 0) return [...way, to];
  const distances = route.map((point) => distance(point, to));
  // The route's points nearest to either position may lie just behind the one or beyond the other.
  return [...way, ...route.slice(2, distances.indexOf(Math.min(...distances))), to];
}
