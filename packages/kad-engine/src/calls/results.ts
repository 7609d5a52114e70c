import type { ApiFailed, ApiFailure, ApiSuccess } from './types';

const TIMEOUT_WARNING = 'You may have slow internet connectivity';

export function handleApiSuccess<Result>(result: Result): ApiSuccess<Result> {
  return { ok: true, result, error: null, warning: null };
}

export function handleApiError(error: ApiFailure | null, warning?: string): ApiFailed {
  return warning === undefined ? { ok: false, result: null, error } : { ok: false, result: null, error, warning };
}

export const timedOut = () => handleApiError(null, TIMEOUT_WARNING);

/** What a customer can be told about a failed call, time-outs included. */
export function failureText({ error, warning }: ApiFailed): string {
  if (error?.response) return 'Something went wrong. Please try again in a few moments.';
  if (!error || error.code === 'ERR_NETWORK') return warning ?? TIMEOUT_WARNING;
  return error.message;
}
