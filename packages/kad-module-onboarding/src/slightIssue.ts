/** What the customer reads when a step failed that can be tried again. */
export const slightIssue = {
  title: "We're having a slight issue.",
  message: 'Sorry about that. Please try again in a few minutes.',
};
