/**
 * Tracks the abort controllers of running calls, so that all of them can be canceled at once.
 */
const inFlight = new Set<AbortController>();

export function registerRequest(controller: AbortController) {
  inFlight.add(controller);
}

export function unregisterRequest(controller?: AbortController) {
  if (controller) inFlight.delete(controller);
}

export function cancelAllRequests(reason = 'session-expired') {
  // Works on a copy, as abort listeners may change the set meanwhile.
  const controllers = [...inFlight];
  inFlight.clear();
  for (const controller of controllers) controller.abort(reason);
}

/** Nothing uses it yet. */
export const getActiveRequestCount = () => inFlight.size;
