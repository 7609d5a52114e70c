import * as Location from 'expo-location';
import { Platform } from 'react-native';
import { permissionState } from '../permission';
import { type Position, type PositionError, PositionErrorCode, type PositionOptions } from './types';

export const checkLocationPermission = async () => permissionState(await Location.getForegroundPermissionsAsync());

export const requestLocationPermission = async () =>
  permissionState(await Location.requestForegroundPermissionsAsync());

const accuracy = Platform.OS === 'ios' ? Location.Accuracy.Highest : Location.Accuracy.High;

export async function getPosition({ timeout, maximumAge }: PositionOptions): Promise<Position> {
  if ((await checkLocationPermission()) !== 'granted') {
    throw failure(PositionErrorCode.PermissionDenied, 'Location permission was not granted.');
  }
  const known = await Location.getLastKnownPositionAsync({ maxAge: maximumAge });
  const { coords } = known ?? (await withinTime(Location.getCurrentPositionAsync({ accuracy }), timeout));
  return { latitude: coords.latitude, longitude: coords.longitude };
}

function withinTime<Result>(result: Promise<Result>, timeout: number): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(failure(PositionErrorCode.Timeout, 'Location request timed out.')), timeout);
    result
      .then(resolve, (error) => reject(failure(PositionErrorCode.Unavailable, error.message)))
      .finally(() => clearTimeout(timer));
  });
}

const failure = (code: number, message: string): PositionError => Object.assign(new Error(message), { code });
