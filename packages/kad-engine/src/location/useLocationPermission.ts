import { subscribeToAppStatus } from 'kad-platform/app-state';
import { requestLocationPermission as askForPermission, checkLocationPermission } from 'kad-platform/location';
import { useCallback, useEffect, useState } from 'react';

/** Asks for the phone's position when it is first used. */
export function useLocationPermission() {
  const [hasPermission, setHasPermission] = useState(false);

  const requestLocationPermission = useCallback(async () => {
    const known = await checkLocationPermission();
    const permission = known === 'denied' ? await askForPermission() : known;
    if (permission !== 'unavailable') setHasPermission(permission === 'granted');
  }, []);

  useEffect(() => {
    requestLocationPermission();
    // The customer may come back from the phone's settings. No question then: on Android the question itself
    // counts as leaving the app, and would follow upon itself.
    return subscribeToAppStatus(async (status) => {
      if (status === 'active') setHasPermission((await checkLocationPermission()) === 'granted');
    });
  }, [requestLocationPermission]);

  return { hasPermission, requestLocationPermission };
}
