import { shareText as openShareSheet } from 'kad-platform/sharing';
import { createTestStore } from '../testing';
import { shareText } from './shareText';

jest.mock('kad-platform/sharing');

test.each([
  ['shared', 'shared', []],
  ['dismissed', 'dismissed', []],
  ['copied', 'shared', ['Copied to the clipboard']],
  [undefined, 'failed', []],
] as const)('a text that the platform has %s counts as %s', async (outcome, result, toasts) => {
  const store = createTestStore();
  jest.mocked(openShareSheet).mockImplementation(async () => outcome ?? Promise.reject(new Error('No sheet')));
  await expect(shareText({ message: 'Milk' })).resolves.toBe(result);
  expect(store.getState().ui.toastyNotification.configs.map(({ message }) => message)).toEqual(toasts);
});
