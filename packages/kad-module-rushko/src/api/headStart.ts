import { whenSigningOut } from 'kad-engine';

/** What nobody has asked for by then, such as a price, may have changed. */
const GOOD_FOR_MS = 60_000;

/**
 * For a call that can be sent before it is certain to be needed. The answer serves the next caller who asks the same, and
 * only that one.
 */
export function withHeadStart<Question, Answer>(
  ask: (question: Question, options?: { signal?: AbortSignal }) => Promise<Answer>,
) {
  const ahead = new Map<string, { answer: Promise<Answer>; askedAt: number }>();
  whenSigningOut(() => ahead.clear());
  return {
    askAhead(question: Question) {
      const answer = ask(question);
      ahead.set(JSON.stringify(question), { answer, askedAt: Date.now() });
      return answer;
    },
    ask(question: Question, options?: { signal?: AbortSignal }) {
      const key = JSON.stringify(question);
      const early = ahead.get(key);
      ahead.delete(key);
      return early && Date.now() - early.askedAt < GOOD_FOR_MS ? early.answer : ask(question, options);
    },
  };
}
