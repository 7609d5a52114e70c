import { failureText } from '../calls/results';
import type { APIResponse } from '../calls/types';
import type { WriteFailure } from '../writes/defineWrite';
import { writeFailureText } from '../writes/writeFailureText';
import { ask } from './ask';

interface FailureOptions {
  title?: string;
  /** Offers "Retry"; without it the dialog only has "Okay". */
  retry?: () => void;
}

/** Tells the customer that a call has failed, time-outs included, or has not brought what was asked for. */
export function showFailure(
  answer: APIResponse | WriteFailure,
  { title = 'Something went wrong', retry }: FailureOptions = {},
) {
  // A cancelled call is no failure to the customer.
  if ('error' in answer && answer.error?.code === 'ERR_CANCELED') return;
  ask({
    title,
    message: 'state' in answer ? writeFailureText(answer) : failureText(answer),
    primary: [retry ? 'Retry' : 'Okay', retry],
    secondary: retry && ['Cancel'],
  });
}
