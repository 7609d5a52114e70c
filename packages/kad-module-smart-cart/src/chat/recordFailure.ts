import { addBreadcrumb, getErrorMessage } from 'kad-engine';

/** For crash reporting only: the chat opens no dialog about a failure. */
export function recordFailure(message: string, failure: unknown) {
  addBreadcrumb(message, 'NimbiChat', { error: getErrorMessage(failure) });
}
