import { ask, type WriteFailure, writeFailureText } from 'kad-engine';

export const SLIGHT_ISSUE = "We're having a slight issue.";

/** The package's dialog for a failure that has no words of its own. */
export function showSlightIssue(retry?: () => void, failure?: WriteFailure) {
  const sorry = 'Sorry about that. Please try again in a few minutes.';
  ask({
    title: SLIGHT_ISSUE,
    message: failure ? writeFailureText(failure, sorry) : sorry,
    primary: retry ? ['Retry', retry] : ['Got It'],
    secondary: retry && ['Cancel'],
  });
}
