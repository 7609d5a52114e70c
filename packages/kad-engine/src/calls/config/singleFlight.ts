/** Callers that arrive while the task runs share the result of that run. */
export function singleFlight<Result>(task: () => Promise<Result>) {
  let running: Promise<Result> | undefined;
  return (): Promise<Result> => {
    running ??= task().finally(() => {
      running = undefined;
    });
    return running;
  };
}
