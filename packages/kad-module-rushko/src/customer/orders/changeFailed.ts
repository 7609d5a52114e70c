import { showToast, ToastyType, type WriteFailure, writeFailureText } from 'kad-engine';
import { getIsAuthenticated } from '../../session/signedIn';

const COULD_NOT = 'Something went wrong. Please try again.';

/** A call that a sign-out has cancelled is not told. */
export function tellChangeFailed(failure?: WriteFailure) {
  const message = failure ? writeFailureText(failure, COULD_NOT) : COULD_NOT;
  if (getIsAuthenticated()) showToast({ type: ToastyType.Error, message });
}
