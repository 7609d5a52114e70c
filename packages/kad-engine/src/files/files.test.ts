import { files } from 'kad-platform/files';
import { shareFile } from 'kad-platform/sharing';
import { fileNameFor } from './fileName';
import { exceedsSizeLimitMB } from './megabytes';
import { copyAllOrRollback, type PickedFile, validatePickedFiles } from './pickedFiles';
import { shareAuthedFile } from './shareAuthedFile';

jest.mock('kad-platform/files', () => ({
  files: { keep: jest.fn(), remove: jest.fn(), download: jest.fn(), removeOlderThan: jest.fn() },
}));
jest.mock('kad-platform/device', () => ({}));
jest.mock('kad-platform/key-exchange', () => ({}));
jest.mock('kad-platform/sharing', () => ({ shareFile: jest.fn() }));

const pdf = (name: string | null, size: number | null = 1): PickedFile => ({
  uri: `picked://${name}`,
  name,
  mimeType: 'application/pdf',
  size,
});

beforeEach(() => {
  jest.resetAllMocks();
  jest.mocked(files.remove).mockResolvedValue();
  jest.mocked(files.removeOlderThan).mockRejectedValue(new Error('no folder yet'));
});

test.each([
  ['scan.PDF', 'image/png', 'scan.pdf'],
  ['../../app/../slip', 'image/jpeg', 'slip.jpg'],
  ['my  script\tof: "today".pdf', '', 'my script-of- -today-.pdf'],
  ['notes', 'text/html', 'notes.bin'],
])('%j of type "%s" is saved as %s', (name, type, saved) => expect(fileNameFor(name, type)).toBe(saved));

test.each(['...', 'folder/', '', ' .pdf'])('%j is no name for a file', (name) => {
  expect(() => fileNameFor(name, 'application/pdf')).toThrow('A valid fileName is required');
});

test('a size at the limit passes, one byte more does not', () => {
  expect([5_000_000, 5_000_001].map((size) => exceedsSizeLimitMB(size, 5))).toEqual([false, true]);
});

test.each([
  [{ maxFiles: 1 }, 'TOO_MANY_FILES', 'Selecting these files would exceed the limit of 1'],
  [{ maxFileSizeMB: 5 }, 'FILE_TOO_LARGE', 'FILE_TOO_LARGE'],
  [{ maxFileSizeMB: 2.5, strict: false }, 'FILE_TOO_LARGE', 'All 2 selected file(s) exceed the 2.5 MB limit.'],
])('documents of 6 and 3 MB checked with %j', (limits, code, message) => {
  const checked = validatePickedFiles({ picked: [pdf('a', 6e6), pdf('b', 3e6)], strict: true, ...limits });
  expect(checked).toMatchObject({ ok: false, error: { code, message } });
});

test('a lenient check leaves out only what is too large, and says so', () => {
  const onFailures = jest.fn();
  const picked = [pdf('a'), pdf('big', 6e6), pdf('unknown', null)];
  const checked = validatePickedFiles({ picked, maxFileSizeMB: 5, strict: false, onFailures });
  expect(checked).toEqual({
    ok: true,
    value: { results: [picked[0], picked[2]], failures: [{ file: picked[1], sizeMB: 6, maxSizeMB: 5 }] },
  });
  expect(onFailures).toHaveBeenCalledWith(
    expect.objectContaining({ message: '1 file(s) exceeded the 5 MB limit and were excluded.' }),
  );
});

test('one copy that fails takes the others with it', async () => {
  jest.mocked(files.keep).mockImplementation(async (uri) => {
    if (uri.endsWith('b')) throw new Error('disk full');
    return `cache://${uri.at(-1)}`;
  });
  const copied = await copyAllOrRollback([pdf('a'), pdf('b'), pdf('c')]);
  expect(copied).toMatchObject({ ok: false, error: { code: 'UNKNOWN', message: 'Failed to copy file to cache' } });
  expect(jest.mocked(files.remove).mock.calls).toEqual([['cache://a'], ['cache://c']]);
});

test.each([
  ['../../databases/store.pdf', 'store.pdf'],
  ['..\\..\\x\u0000.pdf', 'x.pdf'],
  ['..', /^picked-\d+\.pdf$/],
  [null, /^picked-\d+\.pdf$/],
])('a document that another app calls %j never leaves its folder', async (name, copy) => {
  jest.mocked(files.keep).mockResolvedValue('cache://1');
  await expect(copyAllOrRollback([pdf(name)])).resolves.toMatchObject({ ok: true, value: [{ name }] });
  expect(jest.mocked(files.keep).mock.calls[0]?.[1]).toMatch(copy);
});

test.each([
  [{ status: 404, headers: {} }, 'File download failed with status 404'],
  [
    { status: 200, headers: { 'Content-Type': 'text/html' } },
    'File response type text/html did not match application/pdf',
  ],
])('a download that answers %j is not shared', async (answer, message) => {
  jest.mocked(files.download).mockResolvedValue({ uri: 'file:///slip.pdf', ...answer });
  await expect(
    shareAuthedFile({ uri: 'https://shop/slip' }, { mimeType: 'application/pdf', fileName: 'slip' }),
  ).rejects.toThrow(message);
  expect(shareFile).not.toHaveBeenCalled();
});

test('a file of the expected type reaches the share sheet', async () => {
  const headers = { 'CONTENT-TYPE': 'Application/PDF; charset=binary' };
  jest.mocked(files.download).mockResolvedValue({ uri: 'file:///slip.pdf', status: 200, headers });
  await shareAuthedFile({ uri: 'https://shop/slip' }, { mimeType: 'application/pdf', fileName: 'slip' });
  expect(shareFile).toHaveBeenCalledWith({
    url: 'file:///slip.pdf',
    fileName: 'slip.pdf',
    mimeType: 'application/pdf',
  });
});
