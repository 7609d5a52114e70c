import { type WriteFailure, writeFailureText } from 'kad-engine';

const SORRY = 'Sorry about that. Please try again in a few minutes.';

/** What the customer reads when a step failed that can be tried again. */
export const slightIssue = (failure?: WriteFailure) => ({
  title: "We're having a slight issue.",
  message: failure ? writeFailureText(failure, SORRY) : SORRY,
});
