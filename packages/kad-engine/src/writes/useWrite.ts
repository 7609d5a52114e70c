import { showFailure } from '../dialogs/showFailure';
import { useSendOnce } from '../loading/useSendOnce';
import type { WriteFailure, WriteOutcome } from './defineWrite';

/** After an ending that gives true, no later press sends again. */
interface Endings<Args extends unknown[], Result> {
  done(result: Result, ...args: Args): unknown;
  /** Without it, a dialog offers "Retry". */
  failed?(failure: WriteFailure, retry: () => void): unknown;
}

/** A button's write: pressed once, told once. `write` may put a loader around it, or build what is sent. */
export function useWrite<Args extends unknown[], Result>(
  write: (...args: Args) => Promise<WriteOutcome<Result>>,
  { done, failed }: Endings<Args, Result>,
) {
  return useSendOnce(async ({ retry }, ...args: Args) => {
    const outcome = await write(...args);
    if (outcome === 'signed out') return undefined;
    if (outcome.state === 'done') return done(outcome.result, ...args);
    return failed ? failed(outcome, retry) : showFailure(outcome, { retry });
  });
}
