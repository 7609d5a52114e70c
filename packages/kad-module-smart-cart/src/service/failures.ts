import type { APIResponse, ApiFailed, WriteFailure } from 'kad-engine';
import { getErrorMessage } from 'kad-platform/crash-reporting';

const NIMBI_SERVICE_UNAVAILABLE_MESSAGE = 'Nimbi is currently unavailable. Please try again shortly.';

/** Without the response's headers: they must neither reach crash reporting nor be searched for "token". */
export function getNimbiApiErrorMessage({ error }: Pick<ApiFailed, 'error'>): string {
  if (!error) return 'Nimbi completion request failed';
  const { message, code, status, response } = error;
  return JSON.stringify({ message, code, status, body: response?.data ?? response?.text });
}

/** For steps that handle a failed call together with whatever else may throw. */
export function resultOf<Result>(response: APIResponse<Result>): Result {
  if (!response.ok) throw new Error(getNimbiApiErrorMessage(response));
  return response.result;
}

export const getWriteErrorMessage = (failure: WriteFailure) =>
  getNimbiApiErrorMessage({ error: ('error' in failure && failure.error) || null });

/** Null unless the service has run out of capacity. */
export function getFriendlyStreamErrorMessage(error: unknown): string | null {
  const isOverloaded = /token|quota|rate limit|too many requests|429/i.test(getErrorMessage(error, ''));
  return isOverloaded ? NIMBI_SERVICE_UNAVAILABLE_MESSAGE : null;
}
