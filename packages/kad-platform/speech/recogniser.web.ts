import type { Recogniser } from './types';

/** The part of the Web Speech API that is used here; TypeScript's own types lack it. */
interface BrowserRecogniser {
  lang: string;
  interimResults: boolean;
  onstart: (() => void) | null;
  onresult: ((event: { results: SpeechRecognitionResultList }) => void) | null;
  onerror: ((event: { error: string }) => void) | null;
  onend: (() => void) | null;
  start(): void;
  abort(): void;
}

type Speech = Partial<Record<'SpeechRecognition' | 'webkitSpeechRecognition', new () => BrowserRecogniser>>;

/** Undefined in a browser without speech recognition. */
export async function loadRecogniser(): Promise<Recogniser | undefined> {
  const Recognition = (window as Speech).SpeechRecognition ?? (window as Speech).webkitSpeechRecognition;
  if (!Recognition) return undefined;
  return {
    // The browser asks when the recogniser starts, and reports a refusal as an error.
    requestPermission: async () => true,
    start(lang, events) {
      const browser = new Recognition();
      browser.lang = lang;
      browser.interimResults = true;
      browser.onstart = events.start;
      browser.onresult = (event) => {
        const results = Array.from(event.results);
        const text = results.map((result) => result[0]?.transcript ?? '').join('');
        events.result(
          text,
          results.every((result) => result.isFinal),
        );
      };
      browser.onerror = ({ error }) => events.error(error);
      browser.onend = events.end;
      browser.start();
      return {
        abort: () => browser.abort(),
        removeListeners: () => Object.assign(browser, { onstart: null, onresult: null, onerror: null, onend: null }),
      };
    },
  };
}
