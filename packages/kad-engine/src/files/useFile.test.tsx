import { renderHook } from '@testing-library/react-native';
import { pickPdfs } from 'kad-platform/document-picker';
import { files } from 'kad-platform/files';
import { type FileConfig, useFile } from './useFile';

jest.mock('kad-platform/document-picker', () => ({ pickPdfs: jest.fn() }));
jest.mock('kad-platform/files', () => ({ files: { keep: jest.fn(), remove: jest.fn(), readBase64: jest.fn() } }));

const onError = jest.fn();
const start = (config: Partial<FileConfig> = {}) => renderHook(() => useFile({ fileType: 'pdf', onError, ...config }));

beforeEach(() => {
  jest.resetAllMocks();
  jest.mocked(pickPdfs).mockResolvedValue([{ uri: 'picked://1', name: 'scan.pdf' }]);
  jest.mocked(files.keep).mockResolvedValue('cache://1');
  jest.mocked(files.remove).mockResolvedValue();
  jest.mocked(files.readBase64).mockResolvedValue('UERG');
});

test('a document can be read until it is removed, and nothing else is deleted', async () => {
  const { result, unmount } = start();
  await expect(result.current.pickFile()).resolves.toMatchObject({
    ok: true,
    value: { results: [{ uri: 'cache://1' }] },
  });
  await expect(result.current.readBase64('cache://1')).resolves.toEqual({ ok: true, value: 'UERG' });
  result.current.removeFile('file:///databases/store');
  result.current.removeFile('cache://1');
  await expect(result.current.readBase64('cache://1')).resolves.toMatchObject({ error: { code: 'NO_RESULTS' } });
  unmount();
  expect(jest.mocked(files.remove).mock.calls).toEqual([['cache://1']]);
});

test('a document that arrives after its view has gone is deleted', async () => {
  const { result, unmount } = start();
  const picking = result.current.pickFile();
  unmount();
  await expect(picking).resolves.toMatchObject({ ok: false });
  expect(files.remove).toHaveBeenCalledWith('cache://1');
});

test('nothing of a refused choice stays on the phone', async () => {
  jest.mocked(pickPdfs).mockResolvedValue([{ uri: 'picked://small' }, { uri: 'picked://large', size: 9e6 }]);
  await start({ maxFileSizeMB: 5 }).result.current.pickFile();
  expect(jest.mocked(files.remove).mock.calls).toEqual([['picked://small'], ['picked://large']]);
  jest.mocked(files.remove).mockClear();
  const lenient = start({ maxFileSizeMB: 5, multiple: true, strict: false });
  await expect(lenient.result.current.pickFile()).resolves.toMatchObject({ ok: true });
  expect(jest.mocked(files.remove).mock.calls).toEqual([['picked://large']]);
});

test('a closed picker is no failure to tell of', async () => {
  jest.mocked(pickPdfs).mockResolvedValue([]);
  await expect(start().result.current.pickFile()).resolves.toMatchObject({ ok: false, error: { code: 'CANCELLED' } });
  expect(onError).not.toHaveBeenCalled();
});

test('only one pick at a time, and only of documents', async () => {
  const { result } = start();
  const first = result.current.pickFile();
  await expect(result.current.pickFile()).resolves.toMatchObject({ ok: false, error: { code: 'IN_PROGRESS' } });
  await expect(first).resolves.toMatchObject({ ok: true });
  await expect(start({ fileType: 'photo' }).result.current.pickFile()).resolves.toMatchObject({
    error: { code: 'UNSUPPORTED_FILE_TYPE', message: 'Unsupported fileType: photo' },
  });
  expect(pickPdfs).toHaveBeenCalledTimes(1);
  expect(onError).toHaveBeenCalledTimes(2);
});
