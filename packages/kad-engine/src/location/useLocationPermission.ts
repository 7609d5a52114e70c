import { subscribeToAppStatus } from 'kad-platform/app-state';
import { requestLocationPermission as askForPermission, checkLocationPermission } from 'kad-platform/location';
import { useEffect, useEffectEvent, useState } from 'react';

/** Asks for the phone's position when it is first used. */
export function useLocationPermission() {
  const [hasPermission, setHasPermission] = useState(false);

  async function requestLocationPermission() {
    const known = await checkLocationPermission();
    const permission = known === 'denied' ? await askForPermission() : known;
    if (permission !== 'unavailable') setHasPermission(permission === 'granted');
  }

  const requestOnFirstUse = useEffectEvent(requestLocationPermission);
  useEffect(() => {
    requestOnFirstUse();
    // Check again on return, perhaps from the phone's settings. Never ask here: on Android the permission dialog
    // itself counts as leaving the app, so it would open again and again.
    return subscribeToAppStatus(async (status) => {
      if (status === 'active') setHasPermission((await checkLocationPermission()) === 'granted');
    });
  }, []);

  return { hasPermission, requestLocationPermission };
}
