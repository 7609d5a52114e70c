import { ask } from 'kad-engine';

/** Tells of a failed call, and offers to make it again. `step` names the call, where a save makes several. */
export function showListFailure(retry: () => void, step?: string) {
  ask({
    title: step ? `We're having a slight issue ${step}.` : "We're having a slight issue.",
    message: 'Sorry about that. Please try again in a few minutes.',
    primary: ['Retry', retry],
    secondary: ['Cancel'],
  });
}
