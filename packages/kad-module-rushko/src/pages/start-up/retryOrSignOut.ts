import { ask, getErrorMessage, signOut, startLoaderTask } from 'kad-engine';
import { log, reportException } from './log';
import { isAbandoned, type StartUpRun } from './startUpRun';

/**
 * Repeats a step that failed for as long as the customer wants to; the other way out is to sign out. Returns undefined
 * when the run is abandoned.
 */
export async function retryOrSignOut<Result>(
  run: StartUpRun,
  name: string,
  step: (run: StartUpRun, isRetry: boolean) => Promise<Result | 'failed'>,
): Promise<Result | undefined> {
  for (let isRetry = false; !isAbandoned(run); isRetry = true) {
    if (isRetry) run.endLoaderTask = startLoaderTask();
    const result = await step(run, isRetry).catch((error: unknown) => {
      log.error(`${name}: Error during user authentication`, { errorMessage: getErrorMessage(error) });
      reportException(name, error);
      return 'failed' as const;
    });
    if (isAbandoned(run)) return undefined;
    if (result !== 'failed') return result;
    run.endLoaderTask?.();
    if (!(await wantsRetry(run))) signOut();
  }
  return undefined;
}

/** The screen under this dialog is empty, so only its buttons or the screen's unmounting close it. */
const wantsRetry = ({ signal }: StartUpRun) =>
  new Promise<boolean>((resolve) => {
    ask({
      title: 'Sorry, something has gone wrong',
      primary: ['Retry', () => resolve(true)],
      secondary: ['try again later', () => resolve(false)],
      dismissable: false,
      signal,
    });
    // That is no wish to sign out.
    signal.addEventListener('abort', () => resolve(true));
  });
