import { getDocumentAsync } from 'expo-document-picker';
import type { PickedDocument } from './types';

/** An empty list when the customer closes the picker. */
export async function pickPdfs({ multiple }: { multiple: boolean }): Promise<PickedDocument[]> {
  const { assets } = await getDocumentAsync({ type: 'application/pdf', multiple, copyToCacheDirectory: true });
  return assets ?? [];
}
