import type { WriteFailure } from './defineWrite';

/** Else it may have been carried out, and nothing may say that it was not. */
export const wasNotDone = (failure: WriteFailure) => failure.state === 'refused' || failure.isMissing;

/** For the customer. `couldNot` says that it was not done, so it stands only where that is known. */
export function writeFailureText(
  failure: WriteFailure,
  couldNot = 'Something went wrong. Please try again in a few moments.',
): string {
  return wasNotDone(failure) ? couldNot : "We couldn't confirm this. You may have slow internet connectivity.";
}
