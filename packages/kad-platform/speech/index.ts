import { loadRecogniser } from './recogniser';
import type { SpeechListener } from './types';

export type { SpeechFailure, SpeechListener } from './types';

/** Not every recogniser reports its end after an abort. */
const END_TIME_LIMIT_MS = 1000;
const SILENCE = ['no-speech', 'speech-timeout'];
const REFUSALS = ['not-allowed', 'service-not-allowed'];

let current: { attempt: AbortController; ended: Promise<void> } | undefined;

/**
 * Asks for the microphone and listens for one phrase; the returned function cancels. A phone has one recogniser, so a
 * new attempt cancels the former one and waits for its end, whose late events would otherwise end the new one.
 */
export function listenForSpeech(locale: string, listener: SpeechListener): () => void {
  const former = current;
  former?.attempt.abort();
  const attempt = new AbortController();
  const ended = Promise.resolve(former?.ended).then(() => listen(locale, listener, attempt));
  current = { attempt, ended };
  return () => attempt.abort();
}

/** Resolves when the recogniser is free again. */
async function listen(locale: string, listener: SpeechListener, attempt: AbortController): Promise<void> {
  const { signal } = attempt;
  const finish = (report: () => void) => {
    if (signal.aborted) return;
    attempt.abort();
    report();
  };

  try {
    const recogniser = await loadRecogniser().catch(() => undefined);
    if (!recogniser || signal.aborted) return finish(() => listener.onError('unavailable'));
    const isAllowed = await recogniser.requestPermission();
    if (!isAllowed || signal.aborted) return finish(() => listener.onError('not-allowed'));

    await new Promise<void>((resolve) => {
      let timeLimit: ReturnType<typeof setTimeout> | undefined;
      const abort = () => {
        timeLimit = setTimeout(release, END_TIME_LIMIT_MS);
        recognition.abort();
      };
      const release = () => {
        clearTimeout(timeLimit);
        signal.removeEventListener('abort', abort);
        recognition.removeListeners();
        resolve();
      };
      const recognition = recogniser.start(locale, {
        start: () => signal.aborted || listener.onStart?.(),
        result: (text, isFinal) => {
          if (isFinal) finish(() => listener.onResult(text.trim()));
          else if (!signal.aborted) listener.onPartialResult?.(text.trim());
        },
        error: (code) =>
          finish(() => {
            if (SILENCE.includes(code)) listener.onResult('');
            else listener.onError(REFUSALS.includes(code) ? 'not-allowed' : 'failed');
          }),
        end: () => {
          release();
          finish(() => listener.onResult(''));
        },
      });
      signal.addEventListener('abort', abort);
    });
  } catch {
    finish(() => listener.onError('failed'));
  }
}
