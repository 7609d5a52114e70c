/*
 * Checks the three ways a wait can end: a reported event, the time limit and an abort. Each wait
 * has its own listener set, so a listener left behind would show as a size above zero.
 */
import { waitForEvent } from './waitForEvent';

function setUp(options: { timeLimit: number; signal?: AbortSignal }) {
  const listeners = new Set<(event: string) => void>();
  const event = waitForEvent<string>((report) => {
    listeners.add(report);
    return () => listeners.delete(report);
  }, options);
  return { event, listeners, report: (text: string) => [...listeners].forEach((listener) => void listener(text)) };
}

test('ends with what was reported, with the time limit, or when given up, and stops listening each time', async () => {
  const reported = setUp({ timeLimit: 60_000 });
  reported.report('approved');
  expect(await reported.event).toBe('approved');

  const late = setUp({ timeLimit: 5 });
  expect(await late.event).toBeUndefined();

  const screen = new AbortController();
  const givenUp = setUp({ timeLimit: 60_000, signal: screen.signal });
  // Aborts after the wait has begun, so the abort listener ends it, not the check that follows
  // `listen`.
  screen.abort();
  expect(await givenUp.event).toBeUndefined();

  expect([reported, late, givenUp].map(({ listeners }) => listeners.size)).toEqual([0, 0, 0]);
});
