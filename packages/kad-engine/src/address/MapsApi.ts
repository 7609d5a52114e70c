/*
 * Asks the maps service for address suggestions, geocoding and routes. The methods of `MapsApi`
 * only write the path and query of their question; `askMaps` adds the host, the key and the
 * module, and makes the call. Without a key no question goes out, and the caller gets what
 * `notSent` returns.
 */
import type { Coordinates } from 'kad-contracts/common';
import type { DirectionsResponse, GeocodingResponse, PredictionsResponse } from 'kad-contracts/maps';
import { getAppKeyWhenReady } from '../calls/config/loadAppConfig';
import { MAPS_BASE_URL } from '../calls/endpoints';
import { makeApiCall, makeQueryCall } from '../calls/makeApiCall';
import { notSent } from '../calls/results';
import { AppKeys } from '../constants';

export const MapsApi = {
  // Encoding keeps an `&` in the typed text inside `input`; otherwise it would begin a parameter
  // of its own.
  getAddressPrediction: (input: string) =>
    askMaps<PredictionsResponse>(
      `place/autocomplete/json?input=${encodeURIComponent(input)}&components=country:za&language=en`,
      { ending: '&libraries=places' },
    ),

  reservedGeocoding: (latitude: number, longitude: number) =>
    askMaps<GeocodingResponse>(`geocode/json?latlng=${latitude},${longitude}`),

  geoCodeAddress: (placeId: string) =>
    askMaps<GeocodingResponse>(`geocode/json?place_id=${encodeURIComponent(placeId)}`),

  getDirections: (from: Coordinates, to: Coordinates) =>
    askMaps<DirectionsResponse>(
      `directions/json?origin=${from.latitude},${from.longitude}&destination=${to.latitude},${to.longitude}`,
      { isGet: true },
    ),
};

/** The service takes everything in the address, also when it is asked by POST. */
async function askMaps<Answer>(question: string, { ending = '', isGet = false } = {}) {
  const key = await getAppKeyWhenReady(AppKeys.GOOGLE_MAPS_API_KEY_ANDROID);
  if (!key) return notSent('No key for the maps service');
  // The key is joined on with `&`, so a question must already contain its `?` and a first
  // parameter.
  const call = {
    url: `${MAPS_BASE_URL}/maps/api/${question}&key=${encodeURIComponent(key)}${ending}`,
    moduleId: 'kad-module-Address',
  };
  if (isGet) return makeApiCall<Answer>({ ...call, method: 'GET' });
  const headers = { Accept: 'application/json', 'Content-Type': 'application/json' };
  return makeQueryCall<Answer>({ ...call, data: {}, headers });
}
