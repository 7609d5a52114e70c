import { withTimeLimit } from './withTimeLimit';

const LONGEST_WAIT_MS = 5000;

/**
 * For loads that a page can open without. The customer waits only some seconds for a slow one, and not again while the
 * service hangs. The load itself goes on.
 *
 *     const waitFor = limitWait();
 *     await withLoader(() => waitFor(refreshCarts()));
 */
export function limitWait() {
  let waitEndsAt: number | undefined;
  return <Result>(load: Promise<Result>, startedAt = Date.now()): Promise<Result | undefined> => {
    const allowNextWait = () => {
      if (Date.now() - startedAt < LONGEST_WAIT_MS) waitEndsAt = undefined;
    };
    load.then(allowNextWait, allowNextWait);
    waitEndsAt ??= Date.now() + LONGEST_WAIT_MS;
    return withTimeLimit(load, waitEndsAt - Date.now());
  };
}
