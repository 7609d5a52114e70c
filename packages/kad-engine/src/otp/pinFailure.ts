import type { WriteFailure } from '../writes/defineWrite';
import { writeFailureText } from '../writes/writeFailureText';

/** For a PIN that could not be sent or checked. */
export function pinFailureText(failure: WriteFailure): string {
  const ourFault = 'Something went wrong on our side. Please try again in a few moments.';
  return (failure.error?.status ?? 0) >= 500 ? ourFault : writeFailureText(failure, ourFault);
}
