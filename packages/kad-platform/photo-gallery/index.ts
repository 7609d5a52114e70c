import { cacheDirectory, deleteAsync, type EncodingType, writeAsStringAsync } from 'expo-file-system/legacy';
import { Platform } from 'react-native';

/** Saves the bytes of a picture among the phone's photos. */
export async function saveToGallery(name: string, bytes: string, encoding: string): Promise<void> {
  const { requestPermissionsAsync, saveToLibraryAsync } = await import('expo-media-library/legacy');
  const file = `${cacheDirectory}${name}`;
  await writeAsStringAsync(file, bytes, { encoding: encoding as EncodingType });
  try {
    // Android lets an app add photos; iOS asks the customer once.
    if (Platform.OS === 'ios') await requestPermissionsAsync(true);
    await saveToLibraryAsync(file);
  } finally {
    await deleteAsync(file, { idempotent: true });
  }
}
