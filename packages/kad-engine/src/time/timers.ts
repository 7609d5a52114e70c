const pending = new Map<string, ReturnType<typeof setTimeout>>();

/** One pending timer for each key in the whole app; a new start takes the place of the old. */
export function setTimeoutByKey(key: string, callback: () => void, ms: number) {
  clearTimeoutByKey(key);
  const timer = setTimeout(() => {
    // First, so that the callback can start the key again.
    pending.delete(key);
    callback();
  }, ms);
  pending.set(key, timer);
}

export function clearTimeoutByKey(key: string) {
  clearTimeout(pending.get(key));
  pending.delete(key);
}

/** For the sign-out: no timer of one customer may fire for the next. */
export function clearAllTimeouts() {
  for (const key of [...pending.keys()]) clearTimeoutByKey(key);
}
