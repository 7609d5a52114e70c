import { type APIResponse, ask, failureText, useSendOnce, withLoader } from 'kad-engine';
import { Keyboard } from 'react-native';

export const OUR_FAULT = 'Something went wrong on our side. Please try again in a few moments.';

/** The services put the reference at different places. */
export type PinSent = { reference?: string; response?: { reference?: string } };

/** Has a PIN sent. `onSent` gets its reference, also when only a "Retry" succeeds. */
export function usePinRequest(failureTitle: string) {
  const { send: requestPin, isSending } = useSendOnce(
    async (request: () => Promise<APIResponse<PinSent>>, onSent: (reference: string) => void) => {
      const answer = await withLoader(request);
      const reference = answer.result?.response?.reference ?? answer.result?.reference;
      if (reference) onSent(reference);
      else {
        Keyboard.dismiss();
        ask({
          title: failureTitle,
          message: requestFailure(answer),
          primary: ['Retry', () => requestPin(request, onSent)],
          secondary: ['Cancel'],
        });
      }
    },
  );
  return { requestPin, isSending };
}

function requestFailure(answer: APIResponse) {
  if (answer.ok || (answer.error?.response?.status ?? 0) >= 500) return OUR_FAULT;
  return answer.error?.response?.data?.exception ?? failureText(answer);
}
