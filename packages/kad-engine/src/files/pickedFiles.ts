import type { PickedDocument } from 'kad-platform/document-picker/types';
import { files } from 'kad-platform/files';
import { err, type Outcome, ok } from '../outcome';
import { FileError, toError } from './FileError';
import { lastSegment } from './fileName';
import { exceedsSizeLimitMB, roundedMB } from './megabytes';

export interface PickedFile {
  uri: string;
  name: string | null;
  mimeType: string | null;
  /** Bytes. */
  size: number | null;
}

export interface FileSizeFailure {
  file: PickedFile;
  sizeMB: number;
  maxSizeMB: number;
}

type Checked = Outcome<{ results: PickedFile[]; failures: FileSizeFailure[] }, FileError>;

interface PickedFiles {
  picked: PickedFile[];
  maxFileSizeMB?: number;
  maxFiles?: number;
  strict: boolean;
  onFailures?: (error: FileError) => void;
}

export const normalizePickedFile = ({ uri, name, mimeType, size }: PickedDocument): PickedFile => ({
  uri,
  name: name ?? null,
  mimeType: mimeType ?? null,
  size: size ?? null,
});

export function validatePickedFiles({ picked, maxFileSizeMB, maxFiles, strict, onFailures }: PickedFiles): Checked {
  if (maxFiles !== undefined && picked.length > maxFiles) {
    return err(new FileError('TOO_MANY_FILES', `Selecting these files would exceed the limit of ${maxFiles}`));
  }
  if (!strict) return partialValidatePickedFiles({ picked, maxFileSizeMB, onFailures });
  if (picked.some((file) => exceedsLimit(file, maxFileSizeMB))) return err(new FileError('FILE_TOO_LARGE'));
  return ok({ results: picked, failures: [] });
}

/** Leaves out the documents that are too large, and fails only when none is left. */
export function partialValidatePickedFiles({
  picked,
  maxFileSizeMB,
  onFailures,
}: Pick<PickedFiles, 'picked' | 'maxFileSizeMB' | 'onFailures'>): Checked {
  const results = picked.filter((file) => !exceedsLimit(file, maxFileSizeMB));
  const failures = picked
    .filter((file) => exceedsLimit(file, maxFileSizeMB))
    .map((file) => ({ file, sizeMB: roundedMB(file.size ?? 0), maxSizeMB: maxFileSizeMB ?? 0 }));
  const tooLarge = (message: string) => new FileError('FILE_TOO_LARGE', message);
  if (results.length === 0) {
    return err(tooLarge(`All ${failures.length} selected file(s) exceed the ${maxFileSizeMB} MB limit.`));
  }
  if (failures.length > 0) {
    onFailures?.(tooLarge(`${failures.length} file(s) exceeded the ${maxFileSizeMB} MB limit and were excluded.`));
  }
  return ok({ results, failures });
}

/** A document of unknown size passes. */
export const exceedsLimit = ({ size }: PickedFile, limit?: number) =>
  limit !== undefined && size !== null && exceedsSizeLimitMB(size, limit);

/** A copy of every document, or none at all. */
export async function copyAllOrRollback(picked: PickedFile[]): Promise<Outcome<PickedFile[], FileError>> {
  const copies = await Promise.all(picked.map(copyPickedFileToCache));
  const failed = copies.find((copy) => !copy.ok);
  const made = copies.flatMap((copy) => (copy.ok ? [copy.value] : []));
  if (!failed || failed.ok) return ok(made);
  await Promise.all(made.map(({ uri }) => unlinkLocalCopy(uri)));
  return err(failed.error);
}

export async function copyPickedFileToCache(file: PickedFile): Promise<Outcome<PickedFile, FileError>> {
  try {
    return ok({ ...file, uri: await files.keep(file.uri, copyName(file)) });
  } catch (error) {
    return err(new FileError('UNKNOWN', 'Failed to copy file to cache', { cause: toError(error) }));
  }
}

/** The name comes from another app: only its last part may become a part of a path. */
function copyName({ name, mimeType }: PickedFile) {
  // biome-ignore lint/suspicious/noControlCharactersInRegex: these are what must go
  const safe = lastSegment(name ?? '').replace(/[\u0000-\u001f\u007f]/g, '');
  if (safe.replaceAll('.', '')) return safe;
  return `picked-${Date.now()}.${mimeType === 'application/pdf' ? 'pdf' : 'bin'}`;
}

export const unlinkLocalCopy = (uri: string) => files.remove(uri).catch(() => {});
