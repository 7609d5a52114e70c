import { checkCount, jpegName } from './prepareAll';

test('only a choice of several is counted', () => {
  expect(() => checkCount(4, { multiple: true, maxFiles: 3 })).toThrow('Choose at most 3 photos.');
  expect(() => checkCount(1, { multiple: true, minFiles: 2 })).toThrow('Choose at least 2 photos.');
  expect(() => checkCount(1, { minFiles: 2 })).not.toThrow();
});

test.each([
  ['IMG_0001.HEIC', 'IMG_0001.jpg'],
  ['my.list.png', 'my.list.jpg'],
  ['photo.JPEG', 'photo.JPEG'],
  ['photo', 'photo'],
  [null, undefined],
])('a picture called %s is handed on as %s', (name, expected) => expect(jpegName(name)).toBe(expected));
