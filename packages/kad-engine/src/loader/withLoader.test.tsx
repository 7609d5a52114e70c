import { createTestStore } from '../testing';
import { startLoaderTask, withLoader } from './withLoader';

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

test("a call during the start-up leaves the start-up's loader in place, in its own look", async () => {
  const store = createTestStore();
  const endStartUp = startLoaderTask({ isHandshake: true });
  await withLoader(async () => {});
  expect(store.getState().ui.loader).toMatchObject({ isVisible: true, isTransparent: false });
  endStartUp();
  expect(store.getState().ui.loader.isVisible).toBe(false);
});

test('"back" is free only while nothing but pages load', async () => {
  const store = createTestStore();
  const endPage = startLoaderTask({ allowsBack: true });
  expect(store.getState().ui.loader).toMatchObject({ isVisible: true, allowsBack: true });
  await withLoader(async () => expect(store.getState().ui.loader.allowsBack).toBe(false));
  expect(store.getState().ui.loader.allowsBack).toBe(true);
  endPage();
});
