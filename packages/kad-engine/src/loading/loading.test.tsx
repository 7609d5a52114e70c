import { act, renderHook } from '@testing-library/react-native';
import { makeApiCall } from '../calls/makeApiCall';
import { isRequestCanceled } from '../calls/results';
import { signOut } from '../customer/signOut';
import { createTestStore, inStore, playServices, signInAs, slowService } from '../testing';
import { joinLoads } from './joinLoads';
import { latestOnly } from './latestOnly';
import type { LoadOptions } from './queries';
import { useDebounced } from './useDebounced';
import { useLoad } from './useLoad';
import { usePagedLoad } from './usePagedLoad';
import { useSendOnce } from './useSendOnce';

interface Reply {
  names: string[];
  isLast?: boolean;
}

const get = (path: string, signal?: AbortSignal) =>
  makeApiCall<Reply>({ url: `https://shop/search/${path}`, moduleId: 'test', signal });
const found = (...names: string[]) => ({ data: { names } });

let wrapper: ReturnType<typeof inStore>;
let slow: ReturnType<typeof slowService>;
let services: ReturnType<typeof playServices>;

beforeEach(() => {
  jest.useFakeTimers();
  wrapper = inStore(createTestStore());
  signInAs('thandi');
  slow = slowService();
  services = playServices({ '/search/': slow.service });
});

/** Does something without awaiting it, and lets calls and renders follow. */
async function step(action?: () => unknown, ms = 10) {
  await act(async () => void action?.());
  await act(() => jest.advanceTimersByTimeAsync(ms));
}
const answer = (...args: Parameters<typeof slow.answer>) => step(() => slow.answer(...args));
const requested = () => services.callsTo('/search/').map(({ url }) => url.split('/').at(-1));

describe('useLoad', () => {
  async function search(options?: LoadOptions) {
    const useSearch = (term: string) => useLoad(['search', term], ({ signal }) => get(term, signal), options);
    const hook = renderHook(useSearch, { wrapper, initialProps: 'mi' });
    await step();
    return hook;
  }

  test('a time-out is a failure, told once; the retry loads again', async () => {
    const onFailure = jest.fn();
    const { result, rerender } = await search({ onFailure });
    expect(result.current.isLoading).toBe(true);
    await answer(0, 'late');
    rerender('mi');
    expect(result.current).toMatchObject({ isLoading: false, failure: { ok: false } });

    await step(result.current.reload);
    expect(result.current).toMatchObject({ isLoading: true, failure: undefined });
    await answer(1, found('Milk'));
    expect(result.current).toMatchObject({ isLoading: false, data: { names: ['Milk'] } });
    expect(onFailure).toHaveBeenCalledTimes(1);
  });

  test.each(['a new key', 'a reload'])('after %s the newest response wins', async (cause) => {
    const { result, rerender } = await search();
    await step(() => (cause === 'a reload' ? result.current.reload() : rerender('milk')));
    await answer(1, found('Milk'));
    await answer(0, found('Mince'));
    expect(result.current.data?.names).toEqual(['Milk']);
  });

  test('a failed reload keeps the data', async () => {
    const { result } = await search();
    await answer(0, found('Milk'));
    await step(result.current.reload);
    expect(result.current.isRefreshing).toBe(true);
    await answer(1, { status: 503 });
    expect(result.current).toMatchObject({ data: { names: ['Milk'] }, failure: { error: { status: 503 } } });
  });

  test('a screen that has closed hears of no failure, and the next one loads afresh', async () => {
    const onFailure = jest.fn();
    (await search({ onFailure })).unmount();
    await answer(0, { status: 500 });
    const { result } = await search({ onFailure });
    expect([result.current.isLoading, requested().length]).toEqual([true, 2]);
    expect(onFailure).not.toHaveBeenCalled();
  });

  test("former data may stay for a new key, but never for the next customer's", async () => {
    const onFailure = jest.fn();
    const { result, rerender } = await search({ keepPrevious: true, onFailure });
    await answer(0, found('Mince'));
    await step(() => rerender('milk'));
    expect(result.current).toMatchObject({ data: { names: ['Mince'] }, isRefreshing: true });

    await step(() => {
      signOut();
      signInAs('sipho');
    });
    await answer(1, found('Milk'));
    expect(result.current).toMatchObject({ data: undefined, failure: undefined });
    expect(onFailure).not.toHaveBeenCalled();
  });
});

test('joined loads fail as one, once all have ended, and repeat only what failed', async () => {
  const usePage = () =>
    joinLoads(
      useLoad(['milk'], () => get('milk')),
      useLoad(['bread'], () => get('bread')),
      useLoad(['eggs'], () => get('eggs')),
    );
  const { result } = renderHook(usePage, { wrapper });
  await step();
  await answer(0, { status: 500 });
  await answer(1, found('Bread'));
  expect(result.current).toMatchObject({ isLoading: true, failure: undefined });
  await answer(2, { status: 503 });
  expect(result.current).toMatchObject({ isLoading: false, failure: { ok: false } });

  await step(result.current.reload);
  expect(requested()).toEqual(['milk', 'bread', 'eggs', 'milk', 'eggs']);
  await answer(3, found('Milk'));
  await answer(4, found('Eggs'));
  expect(result.current).toMatchObject({ isLoading: false, failure: undefined });
});

test('usePagedLoad asks for each page once, and for a failed one only at the retry', async () => {
  const useNames = () =>
    usePagedLoad(['names'], ({ page, signal }) => get(`${page}`, signal), {
      firstPage: 0,
      nextPage: ({ isLast }, page) => (isLast ? undefined : page + 1),
      itemsOf: ({ names }) => names,
    });
  const { result } = renderHook(useNames, { wrapper });
  const reachEnd = () => step(() => [result.current.loadMore(), result.current.loadMore()]);
  await step();
  await answer(0, found('Milk'));
  await reachEnd();
  expect(result.current.isLoadingMore).toBe(true);
  await answer(1, 'lost');
  await reachEnd();
  expect(result.current).toMatchObject({ items: ['Milk'], failure: { ok: false } });
  expect(requested()).toEqual(['0', '1']);

  await step(result.current.retry);
  await answer(2, { data: { names: ['Mince'], isLast: true } });
  await reachEnd();
  expect(result.current).toMatchObject({ items: ['Milk', 'Mince'], hasMore: false, failure: undefined });
  expect(requested()).toEqual(['0', '1', '1']);
});

test('useDebounced gives only the value at which the typing rests', async () => {
  const { result, rerender } = renderHook((term: string) => useDebounced(term, 300), { initialProps: '' });
  await step(() => rerender('mi'), 200);
  await step(() => rerender('milk'), 200);
  expect(result.current).toBe('');
  await step(undefined, 100);
  expect(result.current).toBe('milk');
});

test('latestOnly cancels the earlier run, even one that ignores its signal', async () => {
  const load = latestOnly((_signal, term: string) => get(term));
  const [earlier, later] = [load('mi'), load('milk')];
  await step();
  await answer(1, found('Milk'));
  await answer(0, found('Mince'));
  expect(isRequestCanceled((await earlier).error)).toBe(true);
  expect((await later).result?.names).toEqual(['Milk']);
});

describe('useSendOnce', () => {
  async function failOnce() {
    const retries: (() => void)[] = [];
    const { result } = renderHook(() =>
      useSendOnce(async ({ retry }, name: string) => {
        retries.push(retry);
        return (await get(name)).ok;
      }),
    );
    await step(() => [result.current.send('milk'), result.current.send('milk')]);
    expect(result.current.isSending).toBe(true);
    await answer(0, { status: 503 });
    return { result, retry: () => retries[0]?.() };
  }

  test('presses and retries share one guard, which a success closes for good', async () => {
    const { result, retry } = await failOnce();
    await step(() => [retry(), retry(), result.current.send('bread')]);
    await answer(1, found());
    await step(() => [retry(), result.current.send('bread')]);
    expect(requested()).toEqual(['milk', 'milk']);
    expect(result.current.isSent).toBe(true);
  });

  test('a sign-out ends a sender at its next step, and sets the button free', async () => {
    const told: string[] = [];
    const { result } = renderHook(() =>
      useSendOnce(async (attempt, name: string) => {
        await attempt.step(get(name));
        told.push(name);
      }),
    );
    await step(() => result.current.send('milk'));
    await answer(0, found());
    let ending: Promise<void> | undefined;
    await step(() => {
      ending = result.current.send('bread');
    });
    expect([told, result.current.isSending]).toEqual([['milk'], true]);

    signOut();
    signInAs('sipho');
    await step();
    await expect(ending).resolves.toBeUndefined();
    expect([told, result.current.isSending]).toEqual([['milk'], false]);
  });

  test('a retry sends nothing once the customer has signed out', async () => {
    const { retry } = await failOnce();
    signOut();
    signInAs('thandi');
    await step(retry);
    expect(requested()).toEqual(['milk']);
  });
});
