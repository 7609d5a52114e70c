import { frameOf } from './frame';

const limits = { compressImageMaxWidth: 800, compressImageMaxHeight: 800 };

test.each([
  ['a small picture stays', { width: 400, height: 300 }, limits, [400, 300], [0, 0], [400, 300]],
  ['a large one shrinks', { width: 4000, height: 3000 }, limits, [4000, 3000], [0, 0], [800, 600]],
  [
    'a wide one loses its sides',
    { width: 4000, height: 2000 },
    { ...limits, cropping: true, width: 300, height: 400 },
    [1500, 2000],
    [1250, 0],
    [600, 800],
  ],
  [
    'a free cut keeps its proportions',
    { width: 1000, height: 500 },
    { cropping: true, width: 300, height: 400, freeStyleCropEnabled: true },
    [1000, 500],
    [0, 0],
    [1000, 500],
  ],
])('%s', (_case, picture, options, kept, origin, size) => {
  const frame = frameOf(picture, options);
  expect([frame.crop.width, frame.crop.height]).toEqual(kept);
  expect([frame.crop.originX, frame.crop.originY]).toEqual(origin);
  expect([frame.size.width, frame.size.height]).toEqual(size);
});

test('a picture whose size is inherited, as that of a bitmap is, is kept whole', () => {
  const bitmap = Object.create({ width: 40, height: 30 });
  expect(frameOf(bitmap, {}).crop).toEqual({ width: 40, height: 30, originX: 0, originY: 0 });
});
