import { ask, pinFailureText, useWrite, withLoader } from 'kad-engine';
import { Keyboard } from 'react-native';
import { type PinRoad, referenceOf, requestPin } from './api';

/** Requests a PIN. `onSent` gets its reference, also when only a "Retry" succeeds. */
export function usePinRequest(failureTitle: string) {
  const { send, isSending } = useWrite(
    (road: PinRoad, _onSent: (reference: string) => void) => withLoader(() => requestPin(road)),
    {
      done: (sent, _road, onSent) => onSent(referenceOf(sent)),
      failed(failure, retry) {
        const reason = failure.state === 'refused' && failure.error.response?.data?.exception;
        Keyboard.dismiss();
        ask({
          title: failureTitle,
          message: reason || pinFailureText(failure),
          primary: ['Retry', retry],
          secondary: ['Cancel'],
        });
      },
    },
  );
  return { requestPin: send, isSending };
}
