import type { APIResponse, ApiFailed, ApiFailure, ApiSuccess } from './types';

const TIMEOUT_WARNING = 'You may have slow internet connectivity';

export function handleApiSuccess<Result>(result: Result): ApiSuccess<Result> {
  return { ok: true, result, error: null, warning: null };
}

export function handleApiError(error: ApiFailure | null, warning?: string): ApiFailed {
  return warning === undefined ? { ok: false, result: null, error } : { ok: false, result: null, error, warning };
}

export const timedOut = () => handleApiError(null, TIMEOUT_WARNING);

/** What a customer can be told when a call came to nothing: refused, lost, too late, or answered without what was asked. */
export function failureText({ ok, error, warning }: APIResponse): string {
  if (ok || error?.response) return 'Something went wrong. Please try again in a few moments.';
  if (!error || error.code === 'ERR_NETWORK') return warning ?? TIMEOUT_WARNING;
  return error.message;
}
