import { getDistanceInKm } from './distance';

test.each([
  [-34, 18, '0.0 km'],
  [-33, 18, '111.2 km'],
  [-34, 19, '92.2 km'],
])('from -34, 18 to %d, %d: %s', (latitude, longitude, distance) => {
  expect(getDistanceInKm(-34, 18, latitude, longitude)).toBe(distance);
});
