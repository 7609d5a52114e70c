import { getErrorMessage } from 'kad-platform/crash-reporting';
import { containsIgnoreCase } from '../text/matching';

type CameraErrorCode =
  | 'PERMISSION_BLOCKED'
  | 'PERMISSION_DENIED'
  | 'IN_PROGRESS'
  | 'FILE_TOO_LARGE'
  | 'NO_RESULTS'
  | 'CANCELLED'
  | 'UNKNOWN';

export class CameraError extends Error {
  override readonly name = 'CameraError';

  constructor(
    readonly code: CameraErrorCode,
    message: string = code,
    options?: ErrorOptions,
  ) {
    super(message, options);
  }
}

export const isPermissionError = ({ code }: CameraError) =>
  code === 'PERMISSION_DENIED' || code === 'PERMISSION_BLOCKED';

/** The pickers' errors have no codes, so the message decides. */
export function normalisePickerError(thrown: unknown): CameraError {
  if (thrown instanceof CameraError) return thrown;
  const message = getErrorMessage(thrown);
  if (containsIgnoreCase('cancelled', message)) return new CameraError('CANCELLED', message);
  if (containsIgnoreCase('permission', message)) return new CameraError('PERMISSION_DENIED', message);
  return new CameraError('UNKNOWN', message, { cause: thrown instanceof Error ? thrown : undefined });
}
