import { type APIResponse, ask, failureText, useSendOnce, withLoader } from 'kad-engine';
import { Keyboard } from 'react-native';
import type { PinSent } from './api';

export const OUR_FAULT = 'Something went wrong on our side. Please try again in a few moments.';

/** Requests a PIN. `onSent` gets its reference, also when only a "Retry" succeeds. */
export function usePinRequest(failureTitle: string) {
  const { send: requestPin, isSending } = useSendOnce(
    async ({ retry }, request: () => Promise<APIResponse<PinSent>>, onSent: (reference: string) => void) => {
      const response = await withLoader(request);
      const reference = response.result?.response?.reference ?? response.result?.reference;
      if (reference) onSent(reference);
      else {
        Keyboard.dismiss();
        ask({
          title: failureTitle,
          message: requestFailure(response),
          primary: ['Retry', retry],
          secondary: ['Cancel'],
        });
      }
    },
  );
  return { requestPin, isSending };
}

function requestFailure(response: APIResponse) {
  if (response.ok || (response.error?.response?.status ?? 0) >= 500) return OUR_FAULT;
  return response.error?.response?.data?.exception ?? failureText(response);
}
