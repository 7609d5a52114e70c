import { cacheDirectory, deleteAsync, writeAsStringAsync } from 'expo-file-system/legacy';
import { Platform } from 'react-native';

/** Saves the bytes of a picture among the phone's photos. */
export async function saveToGallery(name: string, bytes: string, encoding: 'base64' | 'utf8'): Promise<void> {
  const { requestPermissionsAsync, saveToLibraryAsync } = await import('expo-media-library/legacy');
  const file = `${cacheDirectory}${name}`;
  await writeAsStringAsync(file, bytes, { encoding });
  try {
    // Later Androids let every app add photos, and an iPhone asks the customer by itself.
    if (Platform.OS === 'android' && Platform.Version < 33) await requestPermissionsAsync(true);
    await saveToLibraryAsync(file);
  } finally {
    await deleteAsync(file, { idempotent: true });
  }
}
