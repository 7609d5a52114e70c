import { unbuilt } from 'kad-engine';

/** True when the returns service has taken the note. */
export async function handleUpdateCollectionNote(_returnId: string, _note: string): Promise<boolean> {
  return unbuilt('returns/handleUpdateCollectionNote').ok;
}
