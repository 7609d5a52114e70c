import { projectionOf, regionAround } from './projection';

const phone = { width: 390, height: 600 };
const store = { latitude: -33.92, longitude: 18.42 };
const home = { latitude: -33.97, longitude: 18.47 };

test('a point leads back to its coordinate', () => {
  const projection = projectionOf({ ...store, latitudeDelta: 0.1, longitudeDelta: 0.1 }, phone);
  expect(projection.toPoint(store)).toEqual({ x: 195, y: 300 });
  const back = projection.toCoordinate(projection.toPoint(home));
  expect(back.latitude).toBeCloseTo(home.latitude, 9);
  expect(back.longitude).toBeCloseTo(home.longitude, 9);
});

test('a route is shown whole, clear of a sheet that covers the lower half', () => {
  const edgePadding = { top: 40, right: 40, bottom: 300, left: 40 };
  const { toPoint } = projectionOf(regionAround([store, home], phone, edgePadding), phone);
  for (const { x, y } of [toPoint(store), toPoint(home)]) {
    expect(x).toBeGreaterThanOrEqual(39);
    expect(x).toBeLessThanOrEqual(351);
    expect(y).toBeGreaterThanOrEqual(39);
    expect(y).toBeLessThanOrEqual(301);
  }
});
