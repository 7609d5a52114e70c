import { files } from '../files';
import { download } from '../sharing/download.web';
import type { SharedFile } from '../sharing/types';

const KEEP_MS = 60_000;

/** Fetched first: a link to another site would neither take the name nor tell of a failure. */
export async function downloadFile({ url, fileName }: SharedFile): Promise<void> {
  await files.removeOlderThan(KEEP_MS, 'downloads');
  const { uri, status } = await files.download({ uri: url }, 'downloads', fileName);
  if (status !== 200) throw new Error(`The download was refused: ${status}`);
  download(uri, fileName);
}
