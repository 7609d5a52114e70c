import type { GeocodingResponse, PredictionsResponse } from 'kad-contracts/maps';
import { getAppKeyWhenReady } from '../calls/config/loadAppConfig';
import { MAPS_BASE_URL } from '../calls/endpoints';
import { makeApiCall } from '../calls/makeApiCall';
import { notSent } from '../calls/results';
import { AppKeys } from '../constants';

export const MapsApi = {
  getAddressPrediction: (input: string) =>
    askMaps<PredictionsResponse>(
      `place/autocomplete/json?input=${encodeURIComponent(input)}&components=country:za&language=en`,
      '&libraries=places',
    ),

  reservedGeocoding: (latitude: number, longitude: number) =>
    askMaps<GeocodingResponse>(`geocode/json?latlng=${latitude},${longitude}`),

  geoCodeAddress: (placeId: string) =>
    askMaps<GeocodingResponse>(`geocode/json?place_id=${encodeURIComponent(placeId)}`),
};

/** The service takes everything in the address, and by POST. */
async function askMaps<Answer>(question: string, ending = '') {
  const key = await getAppKeyWhenReady(AppKeys.GOOGLE_MAPS_API_KEY_ANDROID);
  if (!key) return notSent('No key for the maps service');
  return makeApiCall<Answer>({
    method: 'POST',
    url: `${MAPS_BASE_URL}/maps/api/${question}&key=${encodeURIComponent(key)}${ending}`,
    moduleId: 'kad-module-Address',
    headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
  });
}
