/*
 * Covers both ways to an answer: the stored permission alone, or opening the camera, whose track
 * must then be stopped.
 */
import { checkScannerPermission } from './index.web';

jest.mock('./LazyCodeScanner.web', () => ({}));

const browser = (permissions: unknown, getUserMedia = jest.fn()) => {
  // `configurable` lets the next test define `navigator` again; without it the second call would
  // throw.
  Object.defineProperty(globalThis, 'navigator', {
    configurable: true,
    value: { mediaDevices: { getUserMedia }, permissions },
  });
  return getUserMedia;
};

test('a browser that knows the answer does not open the camera', async () => {
  const getUserMedia = browser({ query: async () => ({ state: 'prompt' }) });
  expect(await checkScannerPermission()).toBe('denied');
  expect(getUserMedia).not.toHaveBeenCalled();
});

test.each([
  ['has no permissions to look up', undefined],
  ['does not know the camera as a permission', { query: () => Promise.reject(new TypeError()) }],
])('a browser that %s opens the camera to find out', async (_, permissions) => {
  const stop = jest.fn();
  browser(
    permissions,
    jest.fn(async () => ({ getTracks: () => [{ stop }] })),
  );
  expect(await checkScannerPermission()).toBe('granted');
  expect(stop).toHaveBeenCalled();
});
