type FileErrorCode =
  | 'UNSUPPORTED_FILE_TYPE'
  | 'TOO_MANY_FILES'
  | 'FILE_TOO_LARGE'
  | 'IN_PROGRESS'
  | 'NO_RESULTS'
  | 'CANCELLED'
  | 'UNKNOWN';

export class FileError extends Error {
  override readonly name = 'FileError';

  constructor(
    readonly code: FileErrorCode,
    message: string = code,
    options?: ErrorOptions,
  ) {
    super(message, options);
  }
}

/** An error object unchanged; of anything else its text. */
export const toError = (thrown: unknown) => (thrown instanceof Error ? thrown : new Error(JSON.stringify(thrown)));

/** Reports every failure to the caller, except a closed picker. */
export function handleFileError(thrown: unknown, onError?: (error: FileError) => void): FileError {
  const error =
    thrown instanceof FileError ? thrown : new FileError('UNKNOWN', 'Failed to pick file', { cause: toError(thrown) });
  if (error.code !== 'CANCELLED') onError?.(error);
  return error;
}
