import { act, renderHook } from '@testing-library/react-native';
import { imagePicker } from 'kad-platform/image-picker';
import type { PickedImage } from 'kad-platform/image-picker/types';
import type { CameraConfig } from './pickerOptions';
import { useCamera } from './useCamera';

jest.mock('kad-platform/image-picker', () => ({
  imagePicker: {
    checkCameraPermission: jest.fn(),
    requestCameraPermission: jest.fn(),
    openCamera: jest.fn(),
    openLibrary: jest.fn(),
  },
}));
const picker = jest.mocked(imagePicker);

const photo = (filename: string, size: number): PickedImage => ({
  path: `file:///${filename}`,
  mime: 'image/jpeg',
  size,
  width: 800,
  height: 600,
  filename,
});

const callbacks = { onPermissionDenied: jest.fn(), onError: jest.fn() };
const start = (config?: CameraConfig) => renderHook(() => useCamera(config, callbacks)).result.current;

beforeEach(() => {
  jest.resetAllMocks();
  picker.checkCameraPermission.mockResolvedValue('granted');
});

test('a second photo is refused while the first is being taken, and nobody is told', async () => {
  const camera = start();
  let shoot = (_photos: PickedImage[]) => {};
  picker.openCamera.mockReturnValue(
    new Promise((resolve) => {
      shoot = resolve;
    }),
  );
  const first = camera.takePhoto();
  await expect(camera.selectFromLibrary()).resolves.toMatchObject({ ok: false, error: { code: 'IN_PROGRESS' } });
  expect(callbacks.onError).not.toHaveBeenCalled();
  await act(async () => shoot([photo('list.jpg', 5_000_000)]));
  await expect(first).resolves.toMatchObject({ ok: true, value: [{ filename: 'list.jpg', base64: null }] });
});

test.each([
  [
    'blocked' as const,
    'blocked' as const,
    'PERMISSION_BLOCKED',
    'camera permission is blocked. Redirect the user to OS settings.',
  ],
  ['denied' as const, 'denied' as const, 'PERMISSION_DENIED', 'camera permission was denied.'],
])('a permission that is %s never opens the camera', async (known, answer, code, message) => {
  picker.checkCameraPermission.mockResolvedValue(known);
  picker.requestCameraPermission.mockResolvedValue(answer);
  await expect(start().takePhoto()).resolves.toMatchObject({ ok: false, error: { code, message } });
  expect(callbacks.onPermissionDenied).toHaveBeenCalledTimes(1);
  expect(picker.openCamera).not.toHaveBeenCalled();
});

test.each([
  [{}, [photo('big.jpg', 5_000_001)], 'FILE_TOO_LARGE', 'File "big.jpg" size (5.00 MB) exceeds the 5 MB limit.'],
  [
    { strict: false },
    [photo('a', 1), photo('big.jpg', 6e6)],
    'FILE_TOO_LARGE',
    'File "big.jpg" size (6.00 MB) exceeds the 5 MB limit.',
  ],
  [
    { strict: false, multiple: true },
    [photo('a', 6e6), photo('b', 6e6)],
    'FILE_TOO_LARGE',
    'All 2 selected file(s) exceed the 5 MB limit.',
  ],
  [{}, [], 'NO_RESULTS', 'Picker resolved without any selected files.'],
  [{}, new Error('User CANCELLED it'), 'CANCELLED', 'User CANCELLED it'],
  [{}, new Error('No permission'), 'PERMISSION_DENIED', 'No permission'],
  [{}, new Error('Broken'), 'UNKNOWN', 'Broken'],
])('with %j the answer %j ends in %s', async (config, answer, code, message) => {
  picker.openLibrary.mockImplementation(async () => {
    if (answer instanceof Error) throw answer;
    return answer;
  });
  await expect(start(config).selectFromLibrary()).resolves.toMatchObject({ ok: false, error: { code, message } });
  expect(picker.checkCameraPermission).not.toHaveBeenCalled();
  expect(callbacks.onError.mock.calls.length + callbacks.onPermissionDenied.mock.calls.length).toBe(1);
});

test('of several photos only the large one is left out', async () => {
  picker.openLibrary.mockResolvedValue([photo('a.jpg', 1), photo('big.jpg', 6e6), photo('c.jpg', 1)]);
  const chosen = await start({ multiple: true, strict: false, maxFiles: 3 }).selectFromLibrary();
  expect(chosen).toMatchObject({ ok: true, value: [{ filename: 'a.jpg' }, { filename: 'c.jpg' }] });
  expect(callbacks.onError).toHaveBeenCalledWith(
    expect.objectContaining({ message: '1 file(s) exceeded the 5 MB limit: big.jpg' }),
  );
  expect(picker.openLibrary).toHaveBeenCalledWith(expect.objectContaining({ multiple: true, maxFiles: 3 }));
});
