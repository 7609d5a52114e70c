import type { PickedImage } from 'kad-platform/image-picker/types';
import { bytesToMB, exceedsSizeLimitMB, roundedMB } from '../files/megabytes';
import { err, type Outcome, ok } from '../outcome';
import { CameraError } from './CameraError';

export interface CameraResult {
  path: string;
  base64: string | null;
  mime: string;
  /** Bytes. */
  size: number;
  width: number;
  height: number;
  filename?: string;
}

export interface CameraSizeFailure {
  path: string;
  filename?: string;
  sizeMB: number;
  maxSizeMB: number;
}

type Checked = Outcome<{ results: CameraResult[]; failures: CameraSizeFailure[] }, CameraError>;

interface PickerResponse {
  response: PickedImage | PickedImage[];
  maxFileSizeMB: number;
  strict: boolean;
  onFailures?: (error: CameraError) => void;
}

export function processPickerResponse({ response, maxFileSizeMB, strict, onFailures }: PickerResponse): Checked {
  const items = [response].flat();
  if (items.length === 0) return err(new CameraError('NO_RESULTS', 'Picker resolved without any selected files.'));
  if (!strict) return partialMultiPickerResponse({ items, maxFileSizeMB, onFailures });
  for (const item of items) {
    const error = validateFileSize(item, maxFileSizeMB);
    if (error) return err(error);
  }
  return ok({ results: items.map(mapToResult), failures: [] });
}

/** Leaves out the pictures that are too large, and fails only when none is left. */
export function partialMultiPickerResponse({
  items,
  maxFileSizeMB,
  onFailures,
}: { items: PickedImage[] } & Pick<PickerResponse, 'maxFileSizeMB' | 'onFailures'>): Checked {
  const isTooLarge = ({ size }: PickedImage) => exceedsSizeLimitMB(size, maxFileSizeMB);
  const results = items.filter((item) => !isTooLarge(item)).map(mapToResult);
  const failures = items.filter(isTooLarge).map(
    ({ path, filename, size }): CameraSizeFailure => ({
      path,
      filename,
      sizeMB: roundedMB(size),
      maxSizeMB: maxFileSizeMB,
    }),
  );
  const tooLarge = (message: string) => new CameraError('FILE_TOO_LARGE', message);
  if (results.length === 0) {
    return err(tooLarge(`All ${failures.length} selected file(s) exceed the ${maxFileSizeMB} MB limit.`));
  }
  if (failures.length > 0) {
    const names = failures.map(({ filename, path }) => filename ?? path).join(', ');
    onFailures?.(tooLarge(`${failures.length} file(s) exceeded the ${maxFileSizeMB} MB limit: ${names}`));
  }
  return ok({ results, failures });
}

export const mapToResult = ({ path, data, mime, size, width, height, filename }: PickedImage): CameraResult => ({
  path,
  base64: data ?? null,
  mime,
  size,
  width,
  height,
  filename,
});

export function validateFileSize({ filename, path, size }: PickedImage, limit: number): CameraError | undefined {
  if (!exceedsSizeLimitMB(size, limit)) return undefined;
  const megabytes = bytesToMB(size).toFixed(2);
  return new CameraError(
    'FILE_TOO_LARGE',
    `File "${filename ?? path}" size (${megabytes} MB) exceeds the ${limit} MB limit.`,
  );
}
