import type { WriteFailure } from './defineWrite';

/** For the customer. `couldNot` says that it was not done, so it stands only where that is known. */
export function writeFailureText(
  failure: WriteFailure,
  couldNot = 'Something went wrong. Please try again in a few moments.',
): string {
  const isKnown = failure.state === 'refused' || failure.isMissing;
  return isKnown ? couldNot : "We couldn't confirm this. You may have slow internet connectivity.";
}
