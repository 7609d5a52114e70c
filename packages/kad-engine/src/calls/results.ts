import { type AxiosResponse, isAxiosError } from 'axios';
import type { APICall, ApiFailed, ApiFailure, ApiSuccess } from './types';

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

/** Texts and event streams come as they are; of everything else callers get a record, a list keyed by position. */
export function bodyOf<Result>(response: AxiosResponse, request: APICall): Result {
  const contentType = String(response.headers['content-type'] ?? '').toLowerCase();
  if (request.responseType === 'text' || contentType.includes('text/event-stream')) return response.data;
  return { ...response.data };
}

/** Cut down on purpose: the request's own headers and body hold tokens. */
export function failureOf(thrown: unknown): ApiFailure {
  if (!isAxiosError(thrown)) return { message: thrown instanceof Error ? thrown.message : String(thrown) };
  const { message, code, config, response } = thrown;
  return {
    message,
    code,
    status: response?.status,
    config: { method: config?.method },
    response: response && { status: response.status, data: response.data, headers: textHeaders(response) },
  };
}

function textHeaders({ headers }: AxiosResponse): Record<string, string> {
  return Object.fromEntries(Object.entries(headers).map(([name, value]) => [name, String(value)]));
}
