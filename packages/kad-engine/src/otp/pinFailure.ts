import type { WriteFailure } from '../writes/defineWrite';
import { writeFailureText } from '../writes/writeFailureText';

/** For a PIN that could not be sent or checked. */
export function pinFailureText(failure: WriteFailure): string {
  const ourFault = 'Something went wrong on our side. Please try again in a few moments.';
  const { status = 0 } = failure.error ?? {};
  if (status === 429) return 'Too many attempts. Please try again later.';
  return status >= 500 ? ourFault : writeFailureText(failure, ourFault);
}
