import { chooseFiles } from '../files/chooseFiles.web';
import type { PickedDocument } from './types';

export async function pickPdfs({ multiple }: { multiple: boolean }): Promise<PickedDocument[]> {
  const chosen = await chooseFiles({ accept: 'application/pdf', multiple });
  return chosen.map((file) => ({
    uri: URL.createObjectURL(file),
    name: file.name,
    mimeType: file.type || null,
    size: file.size,
  }));
}
