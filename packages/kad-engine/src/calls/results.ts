import type { APIResponse, ApiFailed, ApiFailure, ApiSuccess } from './types';

const TIMEOUT_WARNING = 'You may have slow internet connectivity';

export function handleApiSuccess<Result>(result: Result): ApiSuccess<Result> {
  return { ok: true, result, error: null, warning: null };
}

export function handleApiError(error: ApiFailure | null, warning?: string): ApiFailed {
  return warning === undefined ? { ok: false, result: null, error } : { ok: false, result: null, error, warning };
}

export const timedOut = () => handleApiError(null, TIMEOUT_WARNING);

/** It is not sent again unasked: who has waited that long wants a "Retry". */
export const hasTimedOut = ({ ok, error }: APIResponse) => !ok && !error;

export const notSent = (message: string) => handleApiError({ message, code: 'ERR_NOT_SENT' });

export const canceled = () => handleApiError({ message: 'canceled', code: 'ERR_CANCELED' });

/** The message for the customer when a call failed, or succeeded without the expected data. */
export function failureText({ ok, error, warning }: APIResponse): string {
  if (ok || error?.response || error?.code === 'ERR_NOT_SENT')
    return 'Something went wrong. Please try again in a few moments.';
  if (!error || error.code === 'ERR_NETWORK') return warning ?? TIMEOUT_WARNING;
  return error.message;
}

/** The service gave no verdict on a failed write (no status, or 500 and up): look before sending it again. */
export function mayHaveBeenCarriedOut({ ok, error }: APIResponse): boolean {
  if (ok || error?.code === 'ERR_NOT_SENT') return false;
  return error?.status === undefined || error.status >= 500;
}

/** Takes a response's `error`. A call is canceled by its caller's signal or by the sign-out, and is no failure to show. */
export function isRequestCanceled(error: unknown): boolean {
  if (typeof error !== 'object' || error === null) return false;
  const { name, code, message } = error as { name?: unknown; code?: unknown; message?: unknown };
  return name === 'CanceledError' || code === 'ERR_CANCELED' || message === 'canceled';
}
