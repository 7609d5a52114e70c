import { whenSigningOut } from 'kad-engine';

/**
 * For a call that can be sent before it is certain to be needed. The answer serves the next caller who asks the same, and
 * only that one.
 */
export function withHeadStart<Question, Answer>(
  ask: (question: Question, options?: { signal?: AbortSignal }) => Promise<Answer>,
) {
  let ahead: { question: string; answer: Promise<Answer> } | undefined;
  whenSigningOut(() => {
    ahead = undefined;
  });
  return {
    askAhead(question: Question) {
      ahead = { question: JSON.stringify(question), answer: ask(question) };
    },
    ask(question: Question, options?: { signal?: AbortSignal }) {
      const answer = ahead?.question === JSON.stringify(question) ? ahead.answer : undefined;
      ahead = undefined;
      return answer ?? ask(question, options);
    },
  };
}
