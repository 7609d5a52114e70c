import { captureException, shareAuthedFile } from 'kad-engine';
import { somethingWentWrongModal } from '../ui/somethingWentWrongModal';
import type { AuthenticatedSource } from './sources';

interface ShareOptions {
  fileName?: string;
  mimeType: string;
  onShareResult?: () => void;
  onErrorModalDismiss?: () => void;
}

let isSharing = false;

/** One share at a time. A share sheet that the customer closes counts as a share. */
export async function shareDocument(source: AuthenticatedSource, options: ShareOptions) {
  const { fileName, mimeType, onShareResult, onErrorModalDismiss } = options;
  if (isSharing) return;
  isSharing = true;
  try {
    await shareAuthedFile(source, { mimeType, fileName: withBaseName(fileName) });
    onShareResult?.();
  } catch (error) {
    captureException(error);
    somethingWentWrongModal(
      undefined,
      onErrorModalDismiss && { dismissable: false, primaryAction: onErrorModalDismiss },
    );
  } finally {
    isSharing = false;
  }
}

/** The engine cleans a name and adds a missing extension, but refuses a name of which nothing would be left. */
function withBaseName(fileName = '') {
  const nothingBeforeExtension = /(?:^|[\\/])[.\s]*?(\.[a-z0-9]+)?\s*$/i.exec(fileName);
  return nothingBeforeExtension ? `prescription${nothingBeforeExtension[1] ?? ''}` : fileName;
}
