/*
 * Checks the name, the type and the number of shares that come out of shareDocument, and what
 * happens when the download fails. The platform's file and sharing modules are mocked while the
 * engine's code between them runs, so the expected names show the work of both the engine and
 * shareDocument.
 */
import { createTestStore, signInAs } from 'kad-engine/testing';
import { files } from 'kad-platform/files';
import { shareFile } from 'kad-platform/sharing';
import { shareDocument } from './shareDocument';

jest.mock('kad-platform/sharing');
jest.mock('kad-platform/files');

const source = { uri: 'https://example.com/1', headers: { Authorization: 'Bearer old', Userid: '1', channel: 'app' } };
const answers = (status: number) => jest.mocked(files.download).mockResolvedValue({ uri: 'file', status, headers: {} });

let store: ReturnType<typeof createTestStore>;

beforeEach(() => {
  store = createTestStore();
  signInAs('naledi');
  // The mock outlives a test, so without this the calls of earlier rows would be counted again.
  jest.mocked(shareFile).mockClear();
  jest.mocked(files.removeOlderThan).mockResolvedValue();
  answers(200);
});

// For '...' nothing is left before an extension, so the base name becomes prescription and the
// type supplies .pdf. For 'scans/.png' the .png is kept, although the type says PDF.
test.each([
  ['Scan 01:02.PDF', 'Scan 01-02.pdf'],
  ['folder/report.final.pdf', 'report.final.pdf'],
  ['document-0', 'document-0.pdf'],
  ['...', 'prescription.pdf'],
  ['scans/.png', 'prescription.png'],
  [undefined, 'prescription.pdf'],
])('%s is shared as %s, once for two presses', async (fileName, shared) => {
  const share = () => shareDocument(source, { fileName, mimeType: 'Application/PDF; version=1.7' });
  // Both calls start before either ends, so the second finds a share running and returns.
  await Promise.all([share(), share()]);
  expect(jest.mocked(shareFile).mock.calls).toEqual([[{ url: 'file', fileName: shared, mimeType: 'application/pdf' }]]);
});

test('a failed download shares nothing, and its dialog closes the viewer', async () => {
  answers(404);
  const [onShareResult, onErrorModalDismiss] = [jest.fn(), jest.fn()];
  await shareDocument(source, { mimeType: 'application/pdf', onShareResult, onErrorModalDismiss });
  // Stands for a press on the dialog's button, which is what should call onErrorModalDismiss.
  store.getState().ui.modal.config.primaryAction?.();

  expect(shareFile).not.toHaveBeenCalled();
  expect(onShareResult).not.toHaveBeenCalled();
  expect(onErrorModalDismiss).toHaveBeenCalledTimes(1);
});
