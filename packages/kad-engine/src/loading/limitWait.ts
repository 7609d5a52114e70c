import { withTimeLimit } from './withTimeLimit';

const LONGEST_WAIT_MS = 5000;
/** On a slow network a load may well take longer than the customer waits. */
const HANGS_AFTER_MS = 20_000;

/**
 * For loads that a page can open without. The customer waits only some seconds for a slow one, and not again while the
 * service hangs. The load itself goes on.
 *
 *     const waitFor = limitWait();
 *     await withLoader(() => waitFor(refreshCarts()));
 */
export function limitWait(longestWaitMs = LONGEST_WAIT_MS, hangsAfterMs = HANGS_AFTER_MS) {
  let waitEndsAt: number | undefined;
  return <Result>(load: Promise<Result>, startedAt = Date.now()): Promise<Result | undefined> => {
    const allowNextWait = () => {
      if (Date.now() - startedAt < hangsAfterMs) waitEndsAt = undefined;
    };
    load.then(allowNextWait, allowNextWait);
    waitEndsAt ??= Date.now() + longestWaitMs;
    return withTimeLimit(load, waitEndsAt - Date.now());
  };
}
