import { copyText } from '../clipboard';
import { download } from './download.web';
import type { SharedFile, SharedText, ShareOutcome } from './types';

/** Browsers without a share sheet download the file. */
export async function shareFile({ url, fileName, mimeType }: SharedFile) {
  const file = new File([await (await fetch(url)).blob()], fileName, { type: mimeType });
  const shared = { files: [file], title: fileName };
  if (!navigator.canShare?.(shared)) return download(url, fileName);
  try {
    await navigator.share(shared);
  } catch (error) {
    // Closing the sheet is no failure.
    if ((error as DOMException).name !== 'AbortError') throw error;
  }
}

export async function shareText({ message, title }: SharedText): Promise<ShareOutcome> {
  try {
    await navigator.share({ text: message, title });
    return 'shared';
  } catch (error) {
    if ((error as DOMException).name === 'AbortError') return 'dismissed';
  }
  // The browser has no share sheet, or refuses it because the press lies too far back.
  if (!(await copyText(message))) throw new Error('The text could be neither shared nor copied');
  return 'copied';
}
