import type { Files } from './types';

/** Files live in the page's memory; each has an address of its own until it is removed. */
const downloads = new Map<string, { folder: string; time: number }>();

export const files: Files = {
  keep: async (uri) => uri,
  remove: async (uri) => {
    URL.revokeObjectURL(uri);
    downloads.delete(uri);
  },
  readBase64: async (uri) => {
    const answer = await fetch(uri);
    if (!answer.ok) throw new Error(`The file could not be read: ${answer.status}`);
    return base64Of(await answer.blob());
  },
  download: async ({ uri, headers, timeout }, folder) => {
    const answer = await fetch(uri, { headers, signal: timeout ? AbortSignal.timeout(timeout) : undefined });
    const copy = URL.createObjectURL(await answer.blob());
    downloads.set(copy, { folder, time: Date.now() });
    return { uri: copy, status: answer.status, headers: Object.fromEntries(answer.headers) };
  },
  removeOlderThan: async (age, folder) => {
    for (const [uri, download] of downloads) {
      if (download.folder === folder && Date.now() - download.time > age) await files.remove(uri);
    }
  },
};

const base64Of = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).split(',')[1] ?? '');
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });
