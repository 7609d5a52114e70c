import { requestLocationPermission as askForPermission, checkLocationPermission } from 'kad-platform/location';
import { useCallback, useEffect, useState } from 'react';

/** Asks for the phone's position when it is first used. */
export function useLocationPermission() {
  const [hasPermission, setHasPermission] = useState(false);

  const requestLocationPermission = useCallback(async () => {
    const known = await checkLocationPermission();
    const permission = known === 'granted' ? known : await askForPermission();
    if (permission !== 'unavailable') setHasPermission(permission === 'granted');
  }, []);

  useEffect(() => {
    requestLocationPermission();
  }, [requestLocationPermission]);

  return { hasPermission, requestLocationPermission };
}
