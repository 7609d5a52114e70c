import type { Coordinates } from 'kad-contracts/common';
import {
  coordinateOf,
  crossingsAround,
  isBuilt,
  isInPark,
  isRiverRow,
  type Spot,
  type Street,
  spotOf,
} from 'kad-platform/map/town';

const moved = ({ column, row }: Spot, columns: number, rows: number): Spot => ({
  column: column + columns,
  row: row + rows,
});

/** One on each side of the block, with the street that it faces. */
function plotsOf(block: Spot): { street: Street; plot: Spot }[] {
  const [east, north, opposite] = [moved(block, 1, 0), moved(block, 0, 1), moved(block, 1, 1)];
  return [
    { street: [block, east], plot: moved(block, 0.3, 0.2) },
    { street: [north, opposite], plot: moved(block, 0.7, 0.8) },
    { street: [block, north], plot: moved(block, 0.2, 0.7) },
    { street: [east, opposite], plot: moved(block, 0.8, 0.3) },
  ];
}

/** The nearest place for a house on the drawn map: beside a street, and neither in the river nor in a park. */
export function plotNear(point: Coordinates): Coordinates {
  const wanted = spotOf(point);
  const distance = ({ column, row }: Spot) => Math.hypot(column - wanted.column, row - wanted.row);
  const [nearest] = crossingsAround([wanted])
    .filter((block) => !isRiverRow(block.row) && !isInPark(moved(block, 0.5, 0.5)))
    .flatMap(plotsOf)
    .filter(({ street }) => isBuilt(street))
    .toSorted((one, other) => distance(one.plot) - distance(other.plot));
  const { latitude, longitude } = nearest ? coordinateOf(nearest.plot) : point;
  return { latitude: Number(latitude.toFixed(5)), longitude: Number(longitude.toFixed(5)) };
}
