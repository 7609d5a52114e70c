import type { PermissionState } from '../permission';
import type { Position, PositionOptions } from './types';

export async function checkLocationPermission(): Promise<PermissionState> {
  const { state } = await navigator.permissions.query({ name: 'geolocation' });
  if (state === 'prompt') return 'denied';
  return state === 'granted' ? 'granted' : 'blocked';
}

/** Browsers ask when the position is first read. */
export async function requestLocationPermission(): Promise<PermissionState> {
  await getPosition({ timeout: 15_000, maximumAge: Number.POSITIVE_INFINITY }).catch(() => {});
  return checkLocationPermission();
}

export const getPosition = (options: PositionOptions) =>
  new Promise<Position>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      reject,
      { ...options, enableHighAccuracy: true },
    );
  });
