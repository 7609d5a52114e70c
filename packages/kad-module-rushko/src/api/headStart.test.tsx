/*
 * Checks when ask uses an answer fetched by askAhead and when it sends the call again. The first
 * table varies what happens in between, the second how the early call fails.
 */
import { handleApiError, handleApiSuccess, signOut } from 'kad-engine';
import { withHeadStart } from './headStart';

/**
 * Two minutes are 120,000 ms, past the 60,000 for which an early answer is good. Needs the fake
 * timers to be on.
 */
const later = (minutes: number) => () => jest.setSystemTime(Date.now() + minutes * 60_000);

test.each([
  ['serves who asks the same', { id: 'milk' }, () => {}, 'answer 1'],
  ['serves nobody else', { id: 'bread' }, () => {}, 'answer 2'],
  ['is out of date after a while, as prices may be', { id: 'milk' }, later(2), 'answer 2'],
  ["is not the next customer's", { id: 'milk' }, signOut, 'answer 2'],
])('an answer that was asked for ahead %s', async (_case, question, meanwhile, expected) => {
  jest.useFakeTimers();
  let calls = 0;
  // The number tells the calls apart: 1 is the early one.
  const products = withHeadStart(async (_question: { id: string }) => handleApiSuccess(`answer ${++calls}`));
  products.askAhead({ id: 'milk' });
  meanwhile();
  expect((await products.ask(question)).result).toBe(expected);
  // An early answer serves one caller only, so the second is never given it.
  expect((await products.ask(question)).result).not.toBe('answer 1');
  jest.useRealTimers();
});

const timedOut = handleApiError(null);

test.each([
  ['failed is sent again when it is needed', handleApiError({ message: 'lost' }), false, 'milk'],
  ['timed out is not, for who has waited for it', timedOut, false, null],
  ['timed out before is sent again', timedOut, true, 'milk'],
])('a call that %s', async (_case, failure, isOver, expected) => {
  const answers = [failure, handleApiSuccess('milk')];
  const products = withHeadStart(async () => answers.shift() ?? handleApiSuccess('too many calls'));
  const early = products.askAhead({});
  // Waiting lets the failure be removed first, so ask finds nothing and sends anew.
  if (isOver) await early;
  expect((await products.ask({})).result).toBe(expected);
});
