import { cameraOf, differenceOf, extend, pointIn, restOf, seenPartOf } from './flight';
import { projectionOf } from './projection';

const at = (latitude: number, longitude: number) => ({ latitude, longitude });
const roundTheCorner = [at(0, 0), at(0, 0), at(0, 1), at(0, 2), at(1, 2), at(2, 2), at(3, 2)];

test('a marker takes the corners of its route, also when a new position comes on the way', () => {
  const way = extend([at(0, 0)], at(2, 2), roundTheCorner);
  expect(restOf(way, 0.5)[0]).toEqual(at(0, 2));
  expect(extend(restOf(way, 0.75), at(3, 2), [at(2, 2), at(2, 2), at(3, 2)])).toEqual([at(1, 2), at(2, 2), at(3, 2)]);
});

test('a marker that is not at the start of the route goes straight', () => {
  expect(extend([at(5, 5)], at(2, 2), roundTheCorner)).toEqual([at(5, 5), at(2, 2)]);
});

test('after a jump of the view a marker starts where it comes into view', () => {
  const way = [at(0, 0), at(0, 4), at(4, 4)];
  expect(seenPartOf(way, ({ longitude }) => longitude >= 2)).toEqual([at(0, 2), at(0, 4), at(4, 4)]);
  expect(seenPartOf(way, () => false)).toEqual([at(4, 4)]);
});

test('the new picture, moved and scaled, begins exactly where the old one was', () => {
  const size = { width: 390, height: 500 };
  const cameraOver = (latitude: number, span: number) =>
    cameraOf(projectionOf({ latitude, longitude: 18.42, latitudeDelta: span, longitudeDelta: span }, size));
  const [from, to] = [cameraOver(-33.92, 0.01), cameraOver(-33.921, 0.009)];
  const { shift, scale } = differenceOf(from, to, size);
  const [before, after] = [pointIn(from, at(-33.923, 18.417)), pointIn(to, at(-33.923, 18.417))];
  expect(shift.x + after.x * scale.x).toBeCloseTo(before.x);
  expect(shift.y + after.y * scale.y).toBeCloseTo(before.y);
});
