import { ask } from 'kad-engine';

export const SLIGHT_ISSUE = "We're having a slight issue.";

/** The package's dialog for a failure that has no words of its own. */
export function showSlightIssue(retry?: () => void) {
  ask({
    title: SLIGHT_ISSUE,
    message: 'Sorry about that. Please try again in a few minutes.',
    primary: retry ? ['Retry', retry] : ['Got It'],
    secondary: retry && ['Cancel'],
  });
}
