/** The service answers 200 also when it refuses. */
interface MapsResponse {
  status?: 'OK' | 'ZERO_RESULTS' | 'REQUEST_DENIED';
}

interface LatLng {
  lat: number;
  lng: number;
}

/** A suggestion of the maps service; without a place id it stands for the phone's own position. */
export interface AddressPredictionDescription {
  description: string;
  place_id?: string;
  structured_formatting?: { main_text: string; secondary_text: string };
}

export interface PredictionsResponse extends MapsResponse {
  predictions?: AddressPredictionDescription[];
}

export interface GeocodingResponse extends MapsResponse {
  results?: {
    place_id?: string;
    formatted_address: string;
    geometry: { location: LatLng };
    address_components?: { long_name: string; short_name: string; types: string[] }[];
  }[];
}

export interface DirectionsResponse extends MapsResponse {
  routes?: { legs: { steps: { start_location: LatLng; end_location: LatLng; polyline: { points: string } }[] }[] }[];
}
