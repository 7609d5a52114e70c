/** Who asks while the task runs gets the outcome of that run. */
export function shareRunning<Arguments extends unknown[], Result>(task: (...args: Arguments) => Promise<Result>) {
  let running: Promise<Result> | undefined;
  return (...args: Arguments): Promise<Result> => {
    running ??= task(...args).finally(() => {
      running = undefined;
    });
    return running;
  };
}
