// No screen uses this yet.

/** Calls the function once, with the last arguments, when it has been left alone for the wait. */
export function debounce<This, Arguments extends unknown[]>(
  call: (this: This, ...args: Arguments) => unknown,
  waitMs: number,
) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return function debounced(this: This, ...args: Arguments) {
    clearTimeout(timer);
    timer = setTimeout(() => call.apply(this, args), waitMs);
  };
}
