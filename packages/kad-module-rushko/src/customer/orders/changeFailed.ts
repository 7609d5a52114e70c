import { showToast, ToastyType } from 'kad-engine';
import { getIsAuthenticated } from '../../session/signedIn';

/** A call that a sign-out has cancelled is not told. */
export function tellChangeFailed() {
  if (getIsAuthenticated()) showToast({ type: ToastyType.Error, message: 'Something went wrong. Please try again.' });
}
