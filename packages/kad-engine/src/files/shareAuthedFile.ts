import { files } from 'kad-platform/files';
import { shareFile } from 'kad-platform/sharing';
import { fileNameFor, plainMimeType } from './fileName';

const SHARE_FOLDER = 'kad-share';
const ONE_DAY = 86_400_000;

interface Source {
  uri: string;
  headers?: Record<string, string>;
}

/** Downloads a file that only the signed-in customer may read, and offers it on the share sheet. */
export async function shareAuthedFile(source: Source, file: { mimeType: string; fileName?: string }): Promise<void> {
  const mimeType = plainMimeType(file.mimeType);
  if (!mimeType) throw new Error('A valid mimeType is required');
  const fileName = fileNameFor(file.fileName, mimeType);

  await files.removeOlderThan(ONE_DAY, SHARE_FOLDER).catch(() => {});
  const { uri, status, headers } = await files.download(source, SHARE_FOLDER, fileName);
  if (status < 200 || status > 299) throw new Error(`File download failed with status ${status}`);
  const received = plainMimeType(contentTypeOf(headers));
  if (received && received !== mimeType) {
    throw new Error(`File response type ${received} did not match ${mimeType}`);
  }
  await shareFile({ url: uri, fileName, mimeType });
}

const contentTypeOf = (headers: Record<string, string>) =>
  Object.entries(headers).find(([name]) => name.toLowerCase() === 'content-type')?.[1];
