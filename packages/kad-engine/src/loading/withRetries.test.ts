/*
 * Runs `withRetries` on fake timers and counts the calls of mocked loads, so hours of pauses pass
 * at once. Some loads answer straight away with an `ok` that the test can switch; others fail only
 * after 30 seconds, which counts as hung and makes their repeats take turns. The wrapped loads
 * register in a set shared by the module, so a sign-out after each test stops their timers.
 */
import { signOut } from '../customer/signOut';
import { awaitFirstPage, reportFirstPage } from './firstPage';
import { retryFailedLoads, withRetries } from './withRetries';

const FIVE_MINUTES = 5 * 60_000;

beforeEach(() => jest.useFakeTimers());
afterEach(signOut);

/** A load whose answers are good only while its service `isUp`. */
function unreliable(isUp = false) {
  const service = { isUp };
  const send = jest.fn(async (_page: string) => ({ ok: service.isUp }));
  return { service, send, load: withRetries(send) };
}
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

test('a failed load is repeated at growing pauses until it succeeds, and then rests', async () => {
  const { service, send, load } = unreliable();
  const late = jest.fn();
  load.untilLoaded().then(late);
  await load('home');
  await pass(30_000);
  // The repeats come at 2, 6, 14 and 30 seconds, as the pause doubles from 2 to 16 seconds; with
  // the first call that makes five.
  expect(send.mock.calls).toEqual(Array(5).fill(['home']));
  await pass(12 * 60 * 60_000);
  // The pause stops growing at five minutes, which gives 12 calls an hour; the 15 leave room for
  // the quicker ones at the start.
  expect(send.mock.calls.length).toBeLessThan(12 * 12 + 15);
  expect(late).not.toHaveBeenCalled();

  service.isUp = true;
  await pass(FIVE_MINUTES);
  expect(late).toHaveBeenCalled();
  send.mockClear();
  await pass(FIVE_MINUTES);
  // A success counts for any arguments: 'basket' was never loaded, yet nothing is sent.
  await load.ifMissing('basket');
  expect(send).not.toHaveBeenCalled();
});

test('it waits for the first page, and hurries when the app is back', async () => {
  const { send, load } = unreliable();
  awaitFirstPage();
  await load('home');
  await pass(4000);
  expect(send).toHaveBeenCalledTimes(1);
  reportFirstPage();
  expect(send).toHaveBeenCalledTimes(2);

  await pass(FIVE_MINUTES);
  send.mockClear();
  retryFailedLoads();
  // The next repeat was minutes away. The reset pause brings it after 2 seconds, and the one after
  // that 4 seconds later.
  await pass(2000);
  expect(send).toHaveBeenCalledTimes(1);
});

test('pages that need the value share one call, and wait only some seconds for it, once', async () => {
  const timeOut = () => new Promise<{ ok: boolean }>((resolve) => setTimeout(resolve, 30_000, { ok: false }));
  const send = jest.fn(timeOut);
  const load = withRetries(send);
  const shown = jest.fn();
  load.ifMissing().then(shown);
  load.ifMissing();
  await pass(4900);
  expect(shown).not.toHaveBeenCalled();
  await pass(100);
  expect(shown).toHaveBeenCalled();
  load.ifMissing().then(shown);
  await pass(0);
  expect(shown).toHaveBeenCalledTimes(2);
  expect(send).toHaveBeenCalledTimes(1);

  // The first call fails at 30 seconds and is repeated at 32, so at 35 the page joins that second
  // call. It returns at once because the wait was already used up.
  await pass(30_000);
  load.ifMissing().then(shown);
  await pass(0);
  expect(shown).toHaveBeenCalledTimes(3);
  expect(send).toHaveBeenCalledTimes(2);
});

test('loads that hang are repeated one after the other, and a page that needs one does not wait for its turn', async () => {
  const timeOut = () => new Promise<{ ok: boolean }>((resolve) => setTimeout(resolve, 30_000, { ok: false }));
  const sends = [jest.fn(timeOut), jest.fn(timeOut), jest.fn(timeOut)];
  const loads = sends.map((send) => withRetries(send));
  const sent = () => sends.map((send) => send.mock.calls.length);
  for (const load of loads) load();
  await pass(33_000);
  expect(sent()).toEqual([2, 1, 1]);
  loads[2]?.ifMissing();
  expect(sent()).toEqual([2, 1, 2]);
  // At 42 seconds the first repeat has used up its 10-second turn, so the second load's begins
  // although the first still hangs.
  await pass(9000);
  expect(sent()).toEqual([2, 2, 2]);
});

test('loads that are refused are repeated together', async () => {
  const services = [unreliable(), unreliable()];
  for (const { load } of services) load('home');
  await pass(2000);
  expect(services.map(({ send }) => send.mock.calls.length)).toEqual([2, 2]);
});

test('a sign-out ends it, and the next customer loads afresh', async () => {
  const { service, send, load } = unreliable();
  await load('home');
  signOut();
  await pass(FIVE_MINUTES);
  expect(send).toHaveBeenCalledTimes(1);

  service.isUp = true;
  await load('home');
  signOut();
  await load.ifMissing('home');
  expect(send).toHaveBeenCalledTimes(3);
});
