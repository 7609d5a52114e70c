/*
 * Checks roadBetween and the gazetteer against the street map, with one trip to each place. The
 * tests gather the offenders in a list and expect it to be empty, so a failure prints the houses
 * or points that are wrong.
 */
import { isBuilt, spotOf } from 'kad-platform/map/town';
import { pointAlong } from '../orders/progress/driving';
import { distance, places } from './places';
import { roadBetween } from './roads';

const trips = places.map(({ point }) => ({
  store: { latitude: point.latitude + 0.008, longitude: point.longitude + 0.006 },
  door: point,
}));

const isWhole = (value: number) => Math.abs(value - Math.round(value)) < 0.001;

test('each house stands on its own beside a street, where the driver stops', () => {
  // A road ends at the kerb, so its last point gives the distance from door to street. The
  // fallback line ends at the door itself, which gives 0 and fails the lower limit of 10 metres.
  const metres = places.map(({ point }, index) => ({
    toKerb: 1000 * distance(roadBetween(trips[index]?.store ?? point, point).at(-1) ?? point, point),
    toNeighbour:
      1000 * Math.min(...places.flatMap((other, place) => (place === index ? [] : distance(point, other.point)))),
  }));
  expect(metres.filter(({ toKerb, toNeighbour }) => toKerb < 10 || toKerb > 40 || toNeighbour < 50)).toEqual([]);
});

test('between its two doors a road stays on streets that the map draws, and skips none', () => {
  for (const { store, door } of trips) {
    // The first point is the store itself, which may lie off the street; the rest begins at its
    // kerb.
    const spots = roadBetween(store, door).slice(1).map(spotOf);
    expect(spots.length).toBeGreaterThan(40);
    const astray = spots.filter((spot, index) => {
      const [column, row] = [Math.round(spot.column), Math.round(spot.row)];
      const former = spots[index - 1] ?? spot;
      // Roads are cut into eight pieces to a block, so neighbours lie at most 0.125 apart; a
      // missing piece would make it 0.25.
      if (Math.hypot(spot.column - former.column, spot.row - former.row) > 0.2) return true;
      // Both whole means a crossing. With one whole, the point lies on the street between the two
      // crossings around it.
      if (isWhole(spot.column) && isWhole(spot.row)) return false;
      if (isWhole(spot.row))
        return !isBuilt([
          { column: Math.floor(spot.column), row },
          { column: Math.ceil(spot.column), row },
        ]);
      return (
        !isWhole(spot.column) ||
        !isBuilt([
          { column, row: Math.floor(spot.row) },
          { column, row: Math.ceil(spot.row) },
        ])
      );
    });
    expect(astray).toEqual([]);
  }
});

test('directions asked on the way give the road that the driver goes on to take', () => {
  for (const { store, door } of trips) {
    const road = roadBetween(store, door);
    const rest = roadBetween(pointAlong(road, 0.4) ?? store, door);
    // Points count as on the road within 20 metres of one of its points, as the two ways are cut
    // into pieces at different spots.
    const offRoad = rest.filter((point) => road.every((each) => distance(each, point) > 0.02));
    expect(offRoad).toEqual([]);
  }
});

test('another town is a straight line away', () => {
  const [capeTown, durban] = [
    { latitude: -33.92, longitude: 18.42 },
    { latitude: -29.85, longitude: 31 },
  ];
  expect(roadBetween(capeTown, durban)).toEqual([capeTown, durban]);
});
