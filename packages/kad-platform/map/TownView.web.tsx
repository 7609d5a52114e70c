import type { Point, Projection } from './projection';
import {
  chance,
  coordinateOf,
  crossingsAround,
  DISTRICT,
  isBuilt,
  isInPark,
  isMainRoad,
  isRiverRow,
  PARK_SIZE,
  parkNear,
  pointsAlong,
  RIVER_EVERY,
  RIVER_OFFSET,
  type Spot,
  type Street,
  spotOf,
  streetsFrom,
} from './town';

export const LAND = '#f0eee8';
const WATER = '#aed8ee';

/** Below these sizes of a block, in pixels, a kind of detail is left out. */
const SMALLEST = { buildings: 22, sideStreets: 9 };

/** The part of the made-up town between the given corners of the picture. */
export function TownView({ projection, corners }: { projection: Projection; corners: Point[] }) {
  const toPoint = (spot: Spot) => projection.toPoint(coordinateOf(spot));
  const line = (spots: Spot[]) => `M${spots.map(toPoint).map(({ x, y }) => `${x.toFixed(1)} ${y.toFixed(1)}`)}`;
  const lines = (shapes: Spot[][]) => shapes.map(line).join('');

  const [near, far] = [toPoint({ column: 0, row: 0 }), toPoint({ column: 1000, row: 0 })];
  const block = Math.hypot(far.x - near.x, far.y - near.y) / 1000;
  // Seen from afar, only some of the main roads are left.
  const step = block >= SMALLEST.sideStreets ? 1 : DISTRICT * 2 ** Math.floor(Math.log2(SMALLEST.sideStreets / block));
  const inView = corners.map((corner) => spotOf(projection.toCoordinate(corner)));
  const crossings = crossingsAround(inView, step);
  const isFar = step > 1;
  /** From further still, fewer parks and rivers stand for all, and the parks are drawn larger. */
  const scale = Math.max(1, step / DISTRICT);
  const streets = crossings.flatMap((crossing) => streetsFrom(crossing, step)).filter(isBuilt);
  const isWide = (street: Street) => isMainRoad(street, isFar ? 3 * step : DISTRICT);
  const mainRoads = lines(streets.filter(isWide).map((street) => pointsAlong(street, 4)));
  const sideStreets = lines(streets.filter((street) => !isWide(street)).map((street) => pointsAlong(street, 4)));
  const parks = crossingsAround(inView, DISTRICT * scale)
    .flatMap((corner) => parkNear(corner) ?? [])
    .filter((park) => !isFar || chance(park, 7) < 0.3);
  const rivers = isFar ? riversFromAfar(inView, scale) : crossings.flatMap(riverOf);
  const buildings = block >= SMALLEST.buildings ? crossings.flatMap(buildingsOf) : [];
  const width = Math.min(14, Math.max(2, block * 0.13));

  return (
    <g fill="none" strokeLinecap="round" strokeLinejoin="round">
      <path d={lines(buildings)} fill="#e3e0d8" />
      <path d={lines(parks.map((park) => outlineOf(park, PARK_SIZE * scale)))} fill="#c9e6c0" />
      {!isFar && <path d={lines(parks.flatMap(treesOf))} stroke="#a9d6a0" strokeWidth={block * 0.17} />}
      {!isFar && <path d={lines(parks.map(pondOf))} fill={WATER} />}
      <path d={lines(rivers)} stroke={WATER} strokeWidth={Math.max(4, block * 0.4)} />
      <path d={sideStreets} stroke="#dcd9d0" strokeWidth={width + 1.5} />
      <path d={sideStreets} stroke="#ffffff" strokeWidth={width} />
      <path d={mainRoads} stroke="#ecd08c" strokeWidth={width * 1.6 + 2} />
      <path d={mainRoads} stroke="#fdeebb" strokeWidth={width * 1.6} />
    </g>
  );
}

const moved = ({ column, row }: Spot, columns: number, rows: number) => ({ column: column + columns, row: row + rows });

const rectangle = (corner: Spot, width: number, height: number) => [
  corner,
  moved(corner, width, 0),
  moved(corner, width, height),
  moved(corner, 0, height),
];

function buildingsOf(block: Spot): Spot[][] {
  if (isRiverRow(block.row) || isInPark(moved(block, 0.5, 0.5))) return [];
  return rectangle(moved(block, 0.17, 0.17), 0.36, 0.36)
    .map((plot, index) =>
      rectangle(plot, 0.18 + 0.12 * chance(block, 10 + index), 0.18 + 0.12 * chance(block, 20 + index)),
    )
    .filter((_, index) => chance(block, 30 + index) > 0.15);
}

const outlineOf = (park: Spot, size: number) =>
  rectangle(park, size, size).flatMap((corner, index, all) => pointsAlong([corner, all[index + 1] ?? park], 8));

/** Lines without length, which their round ends make dots. */
const treesOf = (park: Spot) =>
  Array.from({ length: 14 }, (_, index) => {
    const tree = moved(park, 0.25 + 1.5 * chance(park, 40 + index), 0.25 + 1.5 * chance(park, 60 + index));
    return [tree, tree];
  });

const pondOf = (park: Spot) =>
  Array.from({ length: 24 }, (_, index) => {
    const angle = (index / 24) * 2 * Math.PI;
    const radius = (0.2 + 0.3 * chance(park, 5)) * (1 + 0.25 * Math.sin(2 * angle + 6 * chance(park, 6)));
    return moved(park, 1 + radius * Math.cos(angle), 1 + radius * Math.sin(angle));
  });

function riverOf(block: Spot): Spot[][] {
  if (!isRiverRow(block.row)) return [];
  const course = pointsAlong([block, moved(block, 1, 0)], 5);
  return [course.map((spot) => moved(spot, 0, 0.5 + 0.12 * Math.sin(spot.column * 1.9)))];
}

/** Some of them, without their small bends. */
function riversFromAfar(inView: Spot[], scale: number) {
  const length = 2 * RIVER_EVERY * scale;
  // One that runs between two of the roads that are left.
  const offset = RIVER_OFFSET + 0.5 + RIVER_EVERY * Math.floor(scale / 2);
  return crossingsAround(inView, length).map((crossing) => {
    const source = moved(crossing, 0, offset);
    return pointsAlong([source, moved(source, length, 0)], 30);
  });
}
