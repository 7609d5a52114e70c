import { createTestStore } from '../testing';
import { withLoader } from './withLoader';

test('the loader stays until the last of several tasks has ended, also when one fails', async () => {
  const store = createTestStore();
  const isCovered = () => store.getState().ui.loader.isVisible;
  let endFirst = () => {};
  const first = withLoader(
    () =>
      new Promise<void>((resolve) => {
        endFirst = resolve;
      }),
  );
  await withLoader(() => Promise.reject(new Error('lost'))).catch(() => {});
  expect(isCovered()).toBe(true);
  endFirst();
  await first;
  expect(isCovered()).toBe(false);
});
