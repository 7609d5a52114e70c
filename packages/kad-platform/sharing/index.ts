import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import type { SharedFile, SharedText, ShareOutcome } from './types';

/** Ends when the customer has shared the file or closed the sheet. */
export const shareFile = ({ url, fileName, mimeType }: SharedFile) =>
  shareAsync(url, { mimeType, dialogTitle: fileName });

/** Android reports "shared" also when the sheet was dismissed. */
export async function shareText(text: SharedText): Promise<ShareOutcome> {
  const { action } = await Share.share(text, { dialogTitle: text.title, subject: text.title });
  return action === Share.sharedAction ? 'shared' : 'dismissed';
}
