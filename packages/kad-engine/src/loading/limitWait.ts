import { withTimeLimit } from './withTimeLimit';

const LONGEST_WAIT_MS = 5000;

/**
 * For loads that a page can open without. The customer waits only some seconds for a slow one, and not again while the
 * service hangs. The load itself goes on. `hangsAfterMs` is for a load that may take longer than that on a slow network.
 *
 *     const waitFor = limitWait();
 *     await withLoader(() => waitFor(refreshCarts()));
 */
export function limitWait(longestWaitMs = LONGEST_WAIT_MS, hangsAfterMs = longestWaitMs) {
  let hangsAt: number | undefined;
  return <Result>(load: Promise<Result>, startedAt = Date.now()): Promise<Result | undefined> => {
    const allowNextWait = () => {
      if (Date.now() - startedAt < hangsAfterMs) hangsAt = undefined;
    };
    load.then(allowNextWait, allowNextWait);
    hangsAt ??= Date.now() + hangsAfterMs;
    return withTimeLimit(load, Math.min(longestWaitMs, hangsAt - Date.now()));
  };
}
