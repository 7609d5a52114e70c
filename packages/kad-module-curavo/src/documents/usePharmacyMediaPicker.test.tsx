/*
 * Runs the picker hook against mocked platform pickers and checks two things after each case: what
 * is held and which toasts the customer saw. The limits, the replacing and the messages are thus
 * tested together with the engine's hooks.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createTestStore } from 'kad-engine/testing';
import { pickPdfs } from 'kad-platform/document-picker';
import { files } from 'kad-platform/files';
import { imagePicker } from 'kad-platform/image-picker';
import { usePharmacyMediaPicker } from './usePharmacyMediaPicker';

jest.mock('kad-platform/document-picker');
jest.mock('kad-platform/files');
jest.mock('kad-platform/image-picker');

let store: ReturnType<typeof createTestStore>;
const toasts = () => store.getState().ui.toastyNotification.configs.map(({ message }) => message);

beforeEach(() => {
  store = createTestStore();
  // Handing back the same uri lets the picked files pass through the engine without a real copy.
  jest.mocked(files.keep).mockImplementation(async (uri) => uri);
  jest.mocked(files.remove).mockResolvedValue();
});

/**
 * The huge file has 6,000,000 bytes, which is above the 5 MB limit; the others have one byte.
 */
const pdf = (name: string) => ({ uri: name, name, mimeType: 'application/pdf', size: name === 'huge' ? 6e6 : 1 });

// In the first row a is held, so of b and c only b fits and the limit is announced. In the second,
// huge is refused but a from the same pick is kept. In the last, an empty pick leaves a in place
// even though picks replace.
test.each([
  [2, false, [['a'], ['b', 'c']], ['a', 'b'], ['You can only upload a maximum of 2 files.']],
  [2, false, [['huge', 'a']], ['a'], ['Please select files smaller than 5MB.']],
  [1, true, [['a'], ['b']], ['b'], []],
  [1, true, [['a'], []], ['a'], ['No files were selected.']],
])('at most %i, replacing %s: the picks %j leave %j', async (maxFiles, replaces, picks, held, messages) => {
  const { result } = await renderHook(() => usePharmacyMediaPicker(maxFiles, replaces));
  // The picks run one after another, each in its own act, so the next one sees the updated list.
  for (const names of picks) {
    jest.mocked(pickPdfs).mockResolvedValue(names.map(pdf));
    await act(() => result.current.onChooseFile());
  }
  expect(result.current.pickedFilesAndPhotos.map(({ name }) => name)).toEqual(held);
  expect(toasts()).toEqual(messages);
});

test('a camera that is blocked for good gives the overlay and no toast', async () => {
  jest.mocked(imagePicker.checkCameraPermission).mockResolvedValue('blocked');
  const { result } = await renderHook(() => usePharmacyMediaPicker());
  await act(() => result.current.onChoosePhoto('camera'));

  expect(result.current.showPermissionBlockedOverlay).toBe(true);
  expect(result.current.permissionBlockedContent.title).toBe('Camera Access Denied');
  expect(toasts()).toEqual([]);
});
