import { handleApiError, handleApiSuccess } from '../calls/results';
import type { APIResponse } from '../calls/types';

interface StoreEntry {
  permissions?: { modulesWithWriteAccess?: string[] };
  data?: unknown;
}

const refusal = (message: string) => handleApiError({ message });

/** Replaces a package's data when the asking package may write there. */
export function checkPermissionsAndUpdateStoreSlice(
  sliceToUpdate: string,
  moduleId: string,
  data: unknown,
  entries: object,
): APIResponse<string> {
  if (!sliceToUpdate) return refusal('[sliceToUpdate: string] not provided');
  if (!moduleId) return refusal('[moduleID: string] not provided');
  if (!data || Object.keys(data).length === 0) return refusal('An empty payload was provided');
  const entry = Object.hasOwn(entries, sliceToUpdate) && (entries as Record<string, StoreEntry>)[sliceToUpdate];
  if (!entry) return refusal("This slice doesn't exist");
  if (!entry.permissions?.modulesWithWriteAccess?.includes(moduleId))
    return refusal('You dont have access to this slice');
  entry.data = data;
  return handleApiSuccess(`${moduleId}: Slice has been updated`);
}
