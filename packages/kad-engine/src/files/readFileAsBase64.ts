import { files } from 'kad-platform/files';

export const readFileAsBase64 = (uri: string) => files.readBase64(uri);
