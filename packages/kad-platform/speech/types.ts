export type SpeechFailure = 'unavailable' | 'not-allowed' | 'failed';

/** Every attempt that is not cancelled ends with exactly one call of `onResult` or `onError`. */
export interface SpeechListener {
  /** The microphone is open. */
  onStart?(): void;
  onPartialResult?(text: string): void;
  /** The empty text when nothing was heard. */
  onResult(text: string): void;
  onError(failure: SpeechFailure): void;
}

interface RecogniserEvents {
  start(): void;
  result(text: string, isFinal: boolean): void;
  /** A code of the Web Speech API, which the phones' library uses too. */
  error(code: string): void;
  /** The recogniser is free again. */
  end(): void;
}

export interface Recogniser {
  requestPermission(): Promise<boolean>;
  start(locale: string, events: RecogniserEvents): { abort(): void; removeListeners(): void };
}
