import { getPosition } from 'kad-platform/location';
import { type Position, type PositionError, PositionErrorCode } from 'kad-platform/location/types';
import { useEffect, useRef, useState } from 'react';
import { MapsApi } from '../address/MapsApi';
import { failureText } from '../calls/results';
import { useLocationPermission } from './useLocationPermission';
import { useSettings } from './useSettings';

const ENABLE_LOCATION = {
  title: 'Enable Location Services',
  message:
    'For a better shopping experience, tap "Device Settings" and enable location services for Brindle on your device.',
  primaryActionText: 'Device Settings',
  secondaryActionText: "Don't Use Location",
};

/** The phone's position, or a chosen place, and its address. */
export function useLocation() {
  const { hasPermission } = useLocationPermission();
  const { showError, openAppSettings, showReTry } = useSettings();
  const [address, updateAddress] = useState('');
  const [location, setLocation] = useState<Position>();

  const latestRequest = useRef(0);

  /** A late answer would put an earlier place over the latest: the returned function tells whether it still counts. */
  const beginRequest = () => {
    latestRequest.current += 1;
    const request = latestRequest.current;
    return () => request === latestRequest.current;
  };
  // What comes after the page was left counts no more, a failure neither.
  useEffect(() => () => void latestRequest.current++, []);

  /** The first result of the maps service. "Nothing found" changes nothing; a failure shows a dialog. */
  const firstResult = async (pending: ReturnType<typeof MapsApi.geoCodeAddress>) => {
    const isLatest = beginRequest();
    const response = await pending;
    if (!isLatest()) return undefined;
    if (!response.ok) showError(failureText(response));
    return response.ok ? response.result.results?.[0] : undefined;
  };

  const reverseGeocode = async ({ latitude, longitude }: Position) => {
    const found = await firstResult(MapsApi.reservedGeocoding(latitude, longitude));
    if (found) updateAddress(found.formatted_address);
  };

  const moveTo = async (position: Position) => {
    setLocation(position);
    if (position.latitude !== 0 && position.longitude !== 0) await reverseGeocode(position);
  };

  const geoCode = async (placeId: string) => {
    const found = await firstResult(MapsApi.geoCodeAddress(placeId));
    if (!found) return;
    updateAddress(found.formatted_address);
    const { lat, lng } = found.geometry.location;
    await moveTo({ latitude: lat, longitude: lng });
  };

  const getLocation = async () => {
    const isLatest = beginRequest();
    try {
      const position = await getPosition({ timeout: 15_000, maximumAge: 10_000 });
      if (isLatest()) await moveTo(position);
    } catch (error) {
      if (!isLatest()) return;
      const { code, message } = error as PositionError;
      if (code === PositionErrorCode.PermissionDenied) openAppSettings(ENABLE_LOCATION);
      else showReTry(message, getLocation);
    }
  };

  return { address, location, hasPermission, getLocation, geoCode, reverseGeocode, updateAddress };
}
