import { files } from 'kad-platform/files';
import { shareFile } from 'kad-platform/sharing';
import { getAuthHeadersFor } from '../calls/authHeaders';
import { rememberCustomer } from '../customer/rememberCustomer';
import { fileNameFor, plainMimeType } from './fileName';
import { SHARE_FOLDER } from './sharedFiles';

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

  const isSameCustomer = rememberCustomer();
  const request = { uri: source.uri, headers: await getAuthHeadersFor(source.uri, source.headers) };
  await files.removeOlderThan(ONE_DAY, SHARE_FOLDER).catch(() => {});
  const { uri, status, headers } = await files.download(request, SHARE_FOLDER, fileName);
  if (!isSameCustomer()) return files.remove(uri);
  if (status < 200 || status > 299) throw new Error(`File download failed with status ${status}`);
  const received = plainMimeType(contentTypeOf(headers));
  if (received && received !== mimeType) {
    throw new Error(`File response type ${received} did not match ${mimeType}`);
  }
  await shareFile({ url: uri, fileName, mimeType });
}

const contentTypeOf = (headers: Record<string, string>) =>
  Object.entries(headers).find(([name]) => name.toLowerCase() === 'content-type')?.[1];
