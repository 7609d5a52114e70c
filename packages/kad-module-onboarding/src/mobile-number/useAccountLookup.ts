import { type APIResponse, ask, ToastyType, useStoreActions } from 'kad-engine';
import type { Existence } from '../api/useAuthAPI';

const TOAST = 'account-lookup';

interface Lookup {
  call: () => Promise<APIResponse<Existence>>;
  /** What the customer reads beside "Retry". */
  advice: string;
  retry: () => void;
}

/** Finds out whether there is an account. Nothing when that failed, which the customer has then been told. */
export function useAccountLookup() {
  const { showToasty, hideToastyById } = useStoreActions((actions) => actions.ui.toastyNotification);

  return async ({ call, advice, retry }: Lookup) => {
    hideToastyById(TOAST);
    const answer = await call();
    if (answer.ok) {
      const { result: isKnown = false, uid = '' } = answer.result.response ?? {};
      return { isKnown, uid };
    }
    if (answer.warning) {
      showToasty({
        id: TOAST,
        message: answer.warning,
        type: ToastyType.Warning,
        isPersisted: true,
        hasDismissButton: true,
      });
    } else {
      ask({
        title: "We couldn't verify your number.",
        message: advice,
        primary: ['Retry', retry],
        secondary: ['Cancel'],
      });
    }
    return undefined;
  };
}
