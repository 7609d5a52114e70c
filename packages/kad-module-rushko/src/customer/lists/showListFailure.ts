import { ask, type WriteFailure, writeFailureText } from 'kad-engine';

interface Details {
  /** Names the call, where a save makes several. */
  step?: string;
  /** Of a write, which may have been carried out all the same. */
  failure?: WriteFailure;
}

/** Tells of a failed call, and offers to make it again. */
export function showListFailure(retry: () => void, { step, failure }: Details = {}) {
  const sorry = 'Sorry about that. Please try again in a few minutes.';
  ask({
    title: step ? `We're having a slight issue ${step}.` : "We're having a slight issue.",
    message: failure ? writeFailureText(failure, sorry) : sorry,
    primary: ['Retry', retry],
    secondary: ['Cancel'],
  });
}
