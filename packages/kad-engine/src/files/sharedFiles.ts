import { files } from 'kad-platform/files';

/** The cache folder of downloads that were offered on the share sheet. */
export const SHARE_FOLDER = 'kad-share';

export const removeSharedFiles = () => files.removeOlderThan(Number.NEGATIVE_INFINITY, SHARE_FOLDER);
