import { type APIResponse, hasTimedOut, whenSigningOut } from 'kad-engine';

/** What nobody has asked for by then, such as a price, may have changed. */
const GOOD_FOR_MS = 60_000;

/**
 * For a call that can be sent before it is certain to be needed. A good answer serves the next caller who asks the same,
 * and only that one. After a failure the call is sent again, but nobody waits for two time-outs.
 */
export function withHeadStart<Question, Result>(
  ask: (question: Question, options?: { signal?: AbortSignal }) => Promise<APIResponse<Result>>,
) {
  const ahead = new Map<string, { answer: Promise<APIResponse<Result>>; askedAt: number }>();
  whenSigningOut(() => ahead.clear());
  return {
    askAhead(question: Question) {
      const key = JSON.stringify(question);
      const early = { answer: ask(question), askedAt: Date.now() };
      ahead.set(key, early);
      // Whoever asks after a failure has not waited for it.
      early.answer.then(({ ok }) => !ok && ahead.get(key) === early && ahead.delete(key));
      return early.answer;
    },
    async ask(question: Question, options?: { signal?: AbortSignal }) {
      const key = JSON.stringify(question);
      const early = ahead.get(key);
      ahead.delete(key);
      const answer = early && Date.now() - early.askedAt < GOOD_FOR_MS ? await early.answer : undefined;
      return answer && (answer.ok || hasTimedOut(answer)) ? answer : ask(question, options);
    },
  };
}
