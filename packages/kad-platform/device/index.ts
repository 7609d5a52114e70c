import * as Application from 'expo-application';
import * as ExpoDevice from 'expo-device';
import { Platform } from 'react-native';
import { settings } from '../settings';
import type { Device } from './types';

export const device: Device = {
  version: Application.nativeApplicationVersion ?? '1.0.0',
  buildNumber: Application.nativeBuildVersion ?? '1',
  bundleId: settings.bundleId,
  os: Platform.OS,
  // On Android, Platform.Version is the API level, and osName is often the fingerprint of the maker's build.
  osVersion: ExpoDevice.osVersion ?? String(Platform.Version),
  systemName: Platform.OS === 'android' ? 'Android' : (ExpoDevice.osName ?? 'iOS'),
  manufacturer: ExpoDevice.manufacturer ?? '',
  model: ExpoDevice.modelName ?? '',
  totalMemory: ExpoDevice.totalMemory ?? undefined,
  apiLevel: ExpoDevice.platformApiLevel ?? undefined,
};

let id: Promise<string> | undefined;

/** Stays the same for as long as the app is installed. */
export function getDeviceId() {
  id ??= Platform.OS === 'android' ? Promise.resolve(Application.getAndroidId()) : iosId();
  return id;
}

const iosId = async () => (await Application.getIosIdForVendorAsync()) ?? '';

/** The map, the phone's position and push messages need Google Play services. Assumed when Android cannot tell. */
export async function hasGoogleServices(): Promise<boolean> {
  if (Platform.OS !== 'android') return false;
  try {
    // Asking for a package's icon is the one way the installed libraries offer to find out whether it is there.
    const { getApplicationIconAsync } = await import('expo-intent-launcher');
    await getApplicationIconAsync('com.google.android.gms');
    return true;
  } catch (error) {
    return (error as { code?: string }).code !== 'ERR_PACKAGE_NOT_FOUND';
  }
}
