import { getErrorMessage, getStore, signOut } from 'kad-engine';
import { log, reportException } from './log';
import { isOver, type Visit } from './visit';

/**
 * Repeats a step that failed for as long as the customer wants to; the other way out is to sign out. Gives nothing when
 * nobody waits for the start-up any more.
 */
export async function untilDone<Result>(
  visit: Visit,
  name: string,
  step: (visit: Visit, isRetry: boolean) => Promise<Result | 'failed'>,
): Promise<Result | undefined> {
  for (let isRetry = false; !isOver(visit); isRetry = true) {
    if (isRetry) getStore()?.getActions().ui.toggleLoader(true);
    const result = await step(visit, isRetry).catch((error: unknown) => {
      log.error(`${name}: Error during user authentication`, { errorMessage: getErrorMessage(error) });
      reportException(name, error);
      return 'failed' as const;
    });
    if (isOver(visit)) return undefined;
    if (result !== 'failed') return result;
    if (!(await wantsRetry(visit))) signOut();
  }
  return undefined;
}

/** Behind this dialog there is nothing: it closes by its buttons only, or together with the screen. */
function wantsRetry({ signal }: Visit): Promise<boolean> {
  const store = getStore();
  const ui = store?.getActions().ui;
  ui?.toggleLoader(false);
  return new Promise((resolve) => {
    const close = (isRetry: boolean) => {
      signal.removeEventListener('abort', retry);
      // Another dialog may have taken its place.
      if (store?.getState().ui.modal.config.primaryAction === retry) ui?.modal.hideModal();
      resolve(isRetry);
    };
    const retry = () => close(true);
    signal.addEventListener('abort', retry);
    ui?.modal.showModal({
      title: 'Sorry, something has gone wrong',
      primaryActionText: 'Retry',
      primaryAction: retry,
      secondaryActionText: 'try again later',
      secondaryAction: () => close(false),
      dismissable: false,
    });
  });
}
