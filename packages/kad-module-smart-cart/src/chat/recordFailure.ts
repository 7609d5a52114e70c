import { addBreadcrumb, getErrorMessage } from 'kad-engine';
import { Screens } from '../constants';

/** For crash reporting only: the chat opens no dialog about a failure. */
export function recordFailure(message: string, failure: unknown) {
  addBreadcrumb(message, Screens.NimbiChat, { error: getErrorMessage(failure) });
}
