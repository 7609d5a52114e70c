import { download } from './download.web';
import type { SharedFile } from './types';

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
