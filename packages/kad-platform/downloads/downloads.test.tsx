import { PermissionsAndroid, Platform } from 'react-native';
import { downloadFile } from '.';

const mockFetch = jest.fn(async () => {});
jest.mock('react-native-blob-util', () => ({
  __esModule: true,
  default: { fs: { dirs: {} }, config: () => ({ fetch: mockFetch }) },
}));

test.each([
  ['an older Android saves nothing without the permission', 28, 'denied', 0],
  ['and saves the file with it', 28, 'granted', 1],
  ['a later Android knows no such permission', 29, 'never_ask_again', 1],
] as const)('%s', async (_title, version, answer, downloads) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  Object.defineProperty(Platform, 'Version', { value: version, configurable: true });
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue(answer);
  await downloadFile({ url: 'https://shop.example/a.pdf', fileName: 'a.pdf', mimeType: 'application/pdf' }).catch(
    () => {},
  );
  expect(mockFetch).toHaveBeenCalledTimes(downloads);
  mockFetch.mockClear();
});
