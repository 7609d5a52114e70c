import { randomUUID } from 'expo-crypto';
import {
  cacheDirectory,
  deleteAsync,
  downloadAsync,
  EncodingType,
  FileSystemSessionType,
  getInfoAsync,
  makeDirectoryAsync,
  moveAsync,
  readAsStringAsync,
  readDirectoryAsync,
} from 'expo-file-system/legacy';
import type { Files } from './types';

async function makeCacheFolder(name: string) {
  const folder = `${cacheDirectory}${name}/`;
  await makeDirectoryAsync(folder, { intermediates: true });
  return folder;
}

export const files: Files = {
  keep: async (uri, name) => {
    const to = (await makeCacheFolder(`picked/${randomUUID()}`)) + encodeURIComponent(name);
    await moveAsync({ from: uri, to });
    return to;
  },
  remove: (uri) => deleteAsync(uri, { idempotent: true }),
  readBase64: (uri) => readAsStringAsync(uri, { encoding: EncodingType.Base64 }),
  download: async ({ uri, headers, timeout }, folder, name) => {
    const to = (await makeCacheFolder(folder)) + encodeURIComponent(name);
    // Otherwise an iPhone without a network goes on trying for ever.
    const download = downloadAsync(uri, to, { headers, sessionType: FileSystemSessionType.FOREGROUND });
    return withinTime(download, timeout).catch(async (error) => {
      await files.remove(to);
      throw error;
    });
  },
  removeOlderThan: async (age, name) => {
    const folder = await makeCacheFolder(name);
    const names = await readDirectoryAsync(folder);
    await Promise.all(names.map((file) => removeWhenOlder(folder + encodeURIComponent(file), age)));
  },
};

function withinTime<Result>(task: Promise<Result>, timeout?: number) {
  return new Promise<Result>((resolve, reject) => {
    const timer = timeout ? setTimeout(() => reject(new Error('The download took too long')), timeout) : undefined;
    task.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}

async function removeWhenOlder(uri: string, age: number) {
  const info = await getInfoAsync(uri);
  const isOld = info.exists && !info.isDirectory && Date.now() - info.modificationTime * 1000 > age;
  if (isOld) await deleteAsync(uri, { idempotent: true });
}
