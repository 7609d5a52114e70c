import { type APIResponse, captureException, isRequestCanceled, type WriteFailure } from 'kad-engine';
import { toSafeError } from './safeError';

/** Tells crash reporting of a failed call. One that was canceled has not failed. */
export function reportFailure({ ok, error }: APIResponse, label: string) {
  if (!ok && !isRequestCanceled(error)) captureException(toSafeError(error, label));
}

export const reportFailedWrite = (failure: WriteFailure, label: string) =>
  captureException(toSafeError(failure.state === 'refused' ? failure.error : undefined, label));
