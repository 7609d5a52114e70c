import type { UserExistsResponse } from 'kad-contracts/gateway';
import { type APIResponse, ask, ToastyType, useStoreActions } from 'kad-engine';

const TOAST = 'account-lookup';

interface Lookup {
  call: () => Promise<APIResponse<UserExistsResponse>>;
  /** What the customer reads beside "Retry". */
  advice: string;
  retry: () => void;
}

/** Looks an account up. When the call fails, tells the customer and returns undefined. */
export function useAccountLookup() {
  const { showToasty, hideToastyById } = useStoreActions((actions) => actions.ui.toastyNotification);

  return async ({ call, advice, retry }: Lookup) => {
    hideToastyById(TOAST);
    const response = await call();
    if (response.ok) {
      const { result: isKnown = false, uid = '' } = response.result.response ?? {};
      return { isKnown, uid };
    }
    if (response.warning) {
      showToasty({
        id: TOAST,
        message: response.warning,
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
