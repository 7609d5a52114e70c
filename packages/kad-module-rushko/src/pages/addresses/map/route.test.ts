/*
 * Checks the route geometry on a small route with one corner, including routes too short to have a
 * direction.
 */
import { decodePolyline, hasDeviated, trimRoute } from './route';

const at = (latitude: number, longitude: number) => ({ latitude, longitude });
/**
 * East for 0.01 degrees, then north for 0.01.
 */
const route = [at(0, 0), at(0, 0.01), at(0.01, 0.01)];

test('decodes a polyline', () => {
  expect(decodePolyline('_p~iF~ps|U_ulLnnqC_mqNvxq`@')).toEqual([
    at(38.5, -120.2),
    at(40.7, -120.95),
    at(43.252, -126.453),
  ]);
});

// The limit is 0.001 degrees: 0.0005 beside the route is still on it, while 0.002 beside it or
// past the corner is not.
test.each([
  ['beside the middle of a stretch', route, at(0.0005, 0.005), false],
  ['a street further', route, at(0.002, 0.005), true],
  ['straight on, past the corner', route, at(0, 0.012), true],
  ['on a stretch without length', [at(1, 1), at(1, 1)], at(1, 1.0005), false],
  ['on a route of one point', [at(0, 0)], at(0, 0), true],
])('a driver %s', (_where, points, position, deviated) => {
  expect(hasDeviated(points, position)).toBe(deviated);
});

test('the part of the route behind the driver is cut off', () => {
  expect(trimRoute(route, at(0, 0.008))).toEqual([at(0, 0.008), at(0, 0.01), at(0.01, 0.01)]);
  expect(trimRoute([], at(0, 0))).toEqual([]);
});
