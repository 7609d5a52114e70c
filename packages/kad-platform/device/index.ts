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
  osVersion: String(Platform.Version),
  systemName: ExpoDevice.osName ?? Platform.OS,
  manufacturer: ExpoDevice.manufacturer ?? '',
  model: ExpoDevice.modelName ?? '',
};

let id: Promise<string> | undefined;

/** Stays the same for as long as the app is installed. */
export function getDeviceId() {
  id ??= Platform.OS === 'android' ? Promise.resolve(Application.getAndroidId()) : iosId();
  return id;
}

const iosId = async () => (await Application.getIosIdForVendorAsync()) ?? '';

/** Google's services are asked for by the map and by push messages. Every Android phone with its app store has them. */
export const hasGoogleServices = () =>
  Platform.OS === 'android'
    ? ExpoDevice.hasPlatformFeatureAsync('com.google.android.feature.GOOGLE_EXPERIENCE')
    : Promise.resolve(false);
