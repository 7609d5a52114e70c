/*
 * Asks the customer whether to repeat a failed call, and stays silent when the request was
 * canceled.
 */
import { type APIResponse, ask, isRequestCanceled } from 'kad-engine';

export function offerTryAgain(what: 'stores' | 'leaflets', { error }: APIResponse<unknown>, tryAgain: () => void) {
  if (isRequestCanceled(error)) return;
  ask({
    title: `Could not retrieve any ${what}`,
    message: `We could not return any ${what} at this time. Please try again.`,
    primary: ['Try Again', tryAgain],
    secondary: ['Cancel'],
  });
}
