import { documentDirectory, moveAsync } from 'expo-file-system/legacy';
import { PermissionsAndroid, Platform } from 'react-native';
import { files } from '../files';
import type { SharedFile } from '../sharing/types';

/** Saves a public file where the customer finds it again: in Android's Downloads, or in the iPhone's Files app. */
export async function downloadFile({ url, fileName, mimeType }: SharedFile): Promise<void> {
  if (Platform.OS === 'android') {
    await requestStorage();
    const { default: blobs } = await import('react-native-blob-util');
    const addAndroidDownloads = {
      useDownloadManager: true,
      notification: true,
      title: fileName,
      mime: mimeType,
      path: `${blobs.fs.dirs.LegacyDownloadDir}/${fileName}`,
    };
    await blobs.config({ addAndroidDownloads }).fetch('GET', url);
    return;
  }
  // By way of the cache, so that an error page never shows up among the customer's files.
  const { uri, status } = await files.download({ uri: url }, 'downloads', fileName);
  if (status !== 200) throw new Error(`The download was refused: ${status}`);
  await moveAsync({ from: uri, to: `${documentDirectory}${encodeURIComponent(fileName)}` });
}

/** Android 9 and older end an app that saves among the downloads without the customer's permission. */
async function requestStorage() {
  if (Number(Platform.Version) >= 29) return;
  const answer = await PermissionsAndroid.request('android.permission.WRITE_EXTERNAL_STORAGE');
  if (answer !== 'granted') throw new Error('The customer allows no downloads');
}
