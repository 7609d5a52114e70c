import { useRef } from 'react';
import type { WriteFailure } from '../writes/defineWrite';

/** These refuse the app's token or key, or the request itself, before anyone has looked at the PIN. */
const NOT_ABOUT_THE_PIN = [401, 403, 404, 408, 429];

/** Only a wrong PIN costs the customer an attempt. After one that is used up, only a new one helps. */
type PinVerdict = 'wrong' | 'used up' | 'not checked';

/** Tells what a failed check says about the PIN that was typed. */
export function usePinVerdict() {
  const lastUnanswered = useRef('');
  return (otp: string, failure: WriteFailure): PinVerdict => {
    if (failure.state === 'unknown') {
      lastUnanswered.current = otp;
      return 'not checked';
    }
    const { status = 0 } = failure.error;
    if (status < 400 || NOT_ABOUT_THE_PIN.includes(status)) return 'not checked';
    // The service takes a right PIN once, also when the answer to it was lost.
    return otp === lastUnanswered.current ? 'used up' : 'wrong';
  };
}
