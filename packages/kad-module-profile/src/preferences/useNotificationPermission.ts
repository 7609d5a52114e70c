import { useFocusEffect } from '@react-navigation/native';
import { showToast, ToastyType } from 'kad-engine';
import { subscribeToAppStatus } from 'kad-platform/app-state';
import { openAppSettings } from 'kad-platform/links';
import { push } from 'kad-platform/push';
import { useState } from 'react';
import { Platform } from 'react-native';

const readPermission = () =>
  push.getPermission().then(
    (permission) => permission === 'authorized',
    () => false,
  );

/** `isPermissionGranted` is undefined until the first reading, so that no warning flashes up meanwhile. */
export function useNotificationPermission() {
  const [isPermissionGranted, setIsPermissionGranted] = useState<boolean>();

  useFocusEffect(() => {
    const read = () => readPermission().then(setIsPermissionGranted);
    read();
    return subscribeToAppStatus((status) => status === 'active' && read());
  });

  return { isPermissionGranted, openSettings };
}

function openSettings() {
  if (Platform.OS !== 'web') openAppSettings();
  else showToast({ message: "Allow notifications in your browser's site settings.", type: ToastyType.Info });
}
