import { getErrorMessage, getStore, signOut } from 'kad-engine';
import { log, reportException } from './log';
import { isOver, type Visit } from './visit';

/** Repeats a step that failed for as long as the customer wants to; the other way out is to sign out. */
export async function untilDone<Result>(
  visit: Visit,
  name: string,
  step: (isRetry: boolean) => Promise<Result | 'failed'>,
): Promise<Result | 'stopped'> {
  for (let isRetry = false; ; isRetry = true) {
    const result = await step(isRetry).catch((error: unknown) => {
      log.error(`${name}: Error during user authentication`, { errorMessage: getErrorMessage(error) });
      reportException(name, error);
      return 'failed' as const;
    });
    if (isOver(visit)) return 'stopped';
    if (result !== 'failed') return result;

    const wantsRetry = await showAuthenticationFailure(visit.signal);
    if (isOver(visit)) return 'stopped';
    if (!wantsRetry) {
      signOut();
      return 'stopped';
    }
    getStore()?.getActions().ui.toggleLoader(true);
  }
}

/** Behind this dialog there is nothing: it closes by its buttons only, or together with the screen. */
function showAuthenticationFailure(signal: AbortSignal): Promise<boolean> {
  const store = getStore();
  const ui = store?.getActions().ui;
  return new Promise((resolve) => {
    const close = (wantsRetry: boolean) => {
      signal.removeEventListener('abort', tryLater);
      if (store?.getState().ui.modal.config.secondaryAction === tryLater) ui?.modal.hideModal();
      resolve(wantsRetry);
    };
    const tryLater = () => close(false);
    signal.addEventListener('abort', tryLater);
    ui?.toggleLoader(false);
    ui?.modal.showModal({
      title: 'Sorry, something has gone wrong',
      primaryActionText: 'Retry',
      primaryAction: () => close(true),
      secondaryActionText: 'try again later',
      secondaryAction: tryLater,
      dismissable: false,
    });
  });
}
