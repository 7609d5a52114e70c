import { shareAsync } from 'expo-sharing';
import type { SharedFile } from './types';

/** Ends when the customer has shared the file or closed the sheet. */
export const shareFile = ({ url, fileName, mimeType }: SharedFile) =>
  shareAsync(url, { mimeType, dialogTitle: fileName });
