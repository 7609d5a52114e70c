import { pickPdfs } from 'kad-platform/document-picker';
import { useEffect, useRef } from 'react';
import { FileTypes } from '../constants';
import { err, type Outcome, ok } from '../outcome';
import { FileError, handleFileError, toError } from './FileError';
import {
  copyAllOrRollback,
  type FileSizeFailure,
  normalizePickedFile,
  type PickedFile,
  unlinkLocalCopy,
  validatePickedFiles,
} from './pickedFiles';
import { readFileAsBase64 } from './readFileAsBase64';

export interface FileConfig {
  fileType?: FileTypes;
  multiple?: boolean;
  /** Off: of several documents, only those that are too large are left out. */
  strict?: boolean;
  /** Of each document. */
  maxFileSizeMB?: number;
  maxFiles?: number;
  /** Told of every failure but a closed picker, and of documents that were left out. */
  onError?: (error: FileError) => void;
}

type PickOutcome = Outcome<{ results: PickedFile[]; failures: FileSizeFailure[] }, FileError>;

export const DEFAULT_FILE_CONFIG = { multiple: false, strict: true } satisfies FileConfig;

/** PDF documents from the phone, as copies that live as long as the view that picked them. */
export function useFile(options: FileConfig) {
  const { fileType, multiple, strict, maxFileSizeMB, maxFiles, onError } = { ...DEFAULT_FILE_CONFIG, ...options };
  const isBusy = useRef(false);
  const copies = useRef(new Set<string>());
  const isShown = useRef(false);

  const fail = (thrown: unknown) => err(handleFileError(thrown, onError));

  const pickAndCopy = async (): Promise<PickOutcome> => {
    const picked = await selectPdfs(multiple);
    const checked = validatePickedFiles({
      picked,
      maxFileSizeMB,
      maxFiles,
      strict: !multiple || strict,
      onFailures: onError,
    });
    // The picker has put a copy of every document into the cache: delete the copies of refused ones.
    const refused = checked.ok ? checked.value.failures.map(({ file }) => file) : picked;
    for (const { uri } of refused) unlinkLocalCopy(uri);
    if (!checked.ok) return fail(checked.error);
    const copied = await copyAllOrRollback(checked.value.results);
    if (!copied.ok) return fail(copied.error);
    for (const { uri } of copied.value) copies.current.add(uri);
    if (!isShown.current) {
      removeAll(copies.current);
      return fail(new FileError('CANCELLED'));
    }
    return ok({ results: copied.value, failures: checked.value.failures });
  };

  const pickFile = async (): Promise<PickOutcome> => {
    const unsupported = assertSupportedFileType(fileType);
    if (unsupported) return fail(unsupported);
    if (isBusy.current) return fail(new FileError('IN_PROGRESS', 'A file pick is already in progress.'));
    isBusy.current = true;
    return pickAndCopy()
      .catch(fail)
      .finally(() => {
        isBusy.current = false;
      });
  };

  const readBase64 = async (uri: string): Promise<Outcome<string, FileError>> => {
    if (!copies.current.has(uri)) return fail(new FileError('NO_RESULTS', 'No file picked for uri'));
    try {
      return ok(await readFileAsBase64(uri));
    } catch (error) {
      return fail(new FileError('UNKNOWN', 'Failed to read file', { cause: toError(error) }));
    }
  };

  // Only what was copied here is deleted here.
  const removeFile = (uri: string) => {
    if (copies.current.delete(uri)) unlinkLocalCopy(uri);
  };

  const cleanTempFiles = () => removeAll(copies.current);

  useEffect(() => {
    const held = copies.current;
    isShown.current = true;
    return () => {
      isShown.current = false;
      removeAll(held);
    };
  }, []);

  return { pickFile, readBase64, removeFile, cleanTempFiles };
}

function removeAll(held: Set<string>) {
  for (const uri of held) unlinkLocalCopy(uri);
  held.clear();
}

export const assertSupportedFileType = (fileType?: FileTypes) =>
  fileType === FileTypes.PDF ? undefined : new FileError('UNSUPPORTED_FILE_TYPE', `Unsupported fileType: ${fileType}`);

async function selectPdfs(multiple: boolean): Promise<PickedFile[]> {
  const picked = await pickPdfs({ multiple });
  if (picked.length === 0) throw new FileError('CANCELLED');
  return picked.map(normalizePickedFile);
}
