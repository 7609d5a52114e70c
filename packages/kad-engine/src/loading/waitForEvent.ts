interface WaitOptions {
  /** Milliseconds. */
  timeLimit: number;
  /** For giving up earlier, as when the screen closes. */
  signal?: AbortSignal;
}

/**
 * Waits until the back end reports something, most often over the socket. `listen` gets the function to call with the
 * event and returns the one that stops listening. Resolves to undefined when no event came in time.
 */
export function waitForEvent<Event>(
  listen: (report: (event: Event) => void) => () => void,
  { timeLimit, signal }: WaitOptions,
): Promise<Event | undefined> {
  return new Promise((resolve) => {
    const end = (event?: Event) => {
      clearTimeout(timer);
      signal?.removeEventListener('abort', giveUp);
      stopListening?.();
      stopListening = undefined;
      resolve(event);
    };
    const giveUp = () => end();
    const timer = setTimeout(giveUp, timeLimit);
    let stopListening: (() => void) | undefined;
    signal?.addEventListener('abort', giveUp);
    stopListening = listen(end);
    if (signal?.aborted) giveUp();
  });
}
