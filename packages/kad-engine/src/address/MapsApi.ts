import { getAppKeyWhenReady } from '../calls/appKeys';
import { MAPS_BASE_URL } from '../calls/endpoints';
import { makeApiCall } from '../calls/makeApiCall';
import { AppKeys } from '../constants';

/** A suggestion of the maps service; without a place id it stands for the phone's own position. */
export interface AddressPredictionDescription {
  description: string;
  place_id?: string;
}

export interface GeocodingAnswer {
  results?: { formatted_address: string; geometry: { location: { lat: number; lng: number } } }[];
}

export const MapsApi = {
  getAddressPrediction: (input: string) =>
    askMaps<{ predictions?: AddressPredictionDescription[] }>(
      `place/autocomplete/json?input=${encodeURIComponent(input)}&components=country:za&language=en`,
      '&libraries=places',
    ),

  reservedGeocoding: (latitude: number, longitude: number) =>
    askMaps<GeocodingAnswer>(`geocode/json?latlng=${latitude},${longitude}`),

  geoCodeAddress: (placeId: string) => askMaps<GeocodingAnswer>(`geocode/json?place_id=${encodeURIComponent(placeId)}`),
};

/** The service takes everything in the address, and by POST. */
async function askMaps<Answer>(question: string, ending = '') {
  const key = encodeURIComponent((await getAppKeyWhenReady(AppKeys.GOOGLE_MAPS_API_KEY_ANDROID)) ?? '');
  return makeApiCall<Answer>({
    method: 'POST',
    url: `${MAPS_BASE_URL}/maps/api/${question}&key=${key}${ending}`,
    moduleId: 'kad-module-Address',
    headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
  });
}
