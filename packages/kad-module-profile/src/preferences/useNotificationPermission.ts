/*
 * Tells whether the device allows notifications. It reads the permission on focus and again
 * whenever the app becomes active, so a change made in the settings shows on return.
 */
import { useFocusEffect } from '@react-navigation/native';
import { openPermissionSettings } from 'kad-engine';
import { subscribeToAppStatus } from 'kad-platform/app-state';
import { push } from 'kad-platform/push';
import { useState } from 'react';

/**
 * A failed reading counts as not granted, so callers need no catch.
 */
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

  return { isPermissionGranted, openSettings: () => openPermissionSettings('notifications') };
}
