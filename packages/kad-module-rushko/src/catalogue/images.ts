/*
 * Builds a catalogue file's address; without an id it is empty.
 */
import { settings } from 'kad-platform/settings';

export function getImageURIFromFileId(fileId?: string): string {
  return fileId ? `${settings.services.catalogue}/files/${encodeURIComponent(fileId)}` : '';
}
