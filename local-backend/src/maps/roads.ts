import type { Coordinates } from 'kad-contracts/common';
import {
  between,
  coordinateOf,
  crossingsAround,
  DISTRICT,
  isBuilt,
  isMainRoad,
  pointsAlong,
  type Spot,
  type Street,
  spotOf,
  streetsFrom,
} from 'kad-platform/map/town';

/** In blocks; some 25 km. Beyond it nobody delivers, and the search would take too long. */
const FARTHEST = 200;
const PIECES_PER_BLOCK = 8;

/** Where a door is reached from its street. */
interface Kerb {
  street: Street;
  spot: Spot;
}

const keyOf = ({ column, row }: Spot) => `${column},${row}`;
const blocksBetween = (a: Spot, b: Spot) => Math.hypot(a.column - b.column, a.row - b.row);
const timeOn = (street: Street, from: Spot, to: Spot) => blocksBetween(from, to) * (isMainRoad(street) ? 3 : 4);

/**
 * The quickest way along the streets that the browser's map draws, to the kerb before the door. Directions and
 * drivers share it: asked from any point on the way, it gives the rest of that same way.
 */
export function roadBetween(from: Coordinates, to: Coordinates): Coordinates[] {
  const [origin, destination] = [spotOf(from), spotOf(to)];
  const [start, end] = [kerbOf(origin), kerbOf(destination)];
  if (!start || !end || blocksBetween(origin, destination) > FARTHEST) return [from, to];
  if (blocksBetween(start.spot, end.spot) < 0.01) return [from, coordinateOf(end.spot)];

  const isSameStreet = String(start.street.map(keyOf)) === String(end.street.map(keyOf));
  const corners = [start.spot, ...(isSameStreet ? [] : crossingsBetween(start, end)), end.spot];
  const spots = corners.slice(1).flatMap((corner, index) => {
    const former = corners[index] ?? corner;
    return pointsAlong([former, corner], Math.ceil(blocksBetween(former, corner) * PIECES_PER_BLOCK) || 1).slice(1);
  });
  return [from, ...[start.spot, ...spots].map(coordinateOf)];
}

function kerbOf(door: Spot): Kerb | undefined {
  const kerbs = crossingsAround([door])
    .flatMap((crossing) => streetsFrom(crossing))
    .filter(isBuilt)
    .map((street) => {
      const [from, to] = street;
      const share = from.row === to.row ? door.column - from.column : door.row - from.row;
      return { street, spot: between(street, Math.min(1, Math.max(0, share))) };
    });
  return kerbs.sort((one, other) => blocksBetween(door, one.spot) - blocksBetween(door, other.spot))[0];
}

/** Spreads out from the end, so that the turn to take at a crossing doesn't depend on where the way began. */
function crossingsBetween(start: Kerb, end: Kerb): Spot[] {
  const times = new Map(end.street.map((crossing) => [keyOf(crossing), timeOn(end.street, crossing, end.spot)]));
  const timeFrom = (crossing: Spot) => times.get(keyOf(crossing)) ?? Number.POSITIVE_INFINITY;
  const reach = blocksBetween(start.spot, end.spot) + 2 * DISTRICT;

  const queue = [...end.street];
  for (const crossing of queue) {
    for (const street of streetsAt(crossing)) {
      const time = timeFrom(crossing) + timeOn(street, ...street);
      if (time >= timeFrom(street[1]) || blocksBetween(street[1], end.spot) > reach) continue;
      times.set(keyOf(street[1]), time);
      queue.push(street[1]);
    }
  }

  const [one, other] = start.street;
  const timeVia = (crossing: Spot) => timeOn(start.street, start.spot, crossing) + timeFrom(crossing);
  const nextAfter = (crossing: Spot) =>
    streetsAt(crossing).find(
      (street) => timeFrom(street[1]) + timeOn(street, ...street) <= timeFrom(crossing) + 1e-6,
    )?.[1];

  const way: Spot[] = [];
  let crossing: Spot | undefined = timeVia(one) <= timeVia(other) ? one : other;
  for (; crossing && times.has(keyOf(crossing)); crossing = nextAfter(crossing)) way.push(crossing);
  return way;
}

const streetsAt = (crossing: Spot) => [...streetsFrom(crossing), ...streetsFrom(crossing, -1)].filter(isBuilt);
