/*
 * Registers three routes on a Fastify server that answer autocomplete, geocoding and directions
 * requests from a list of places held in memory. Each handler checks the key in the query first
 * and reports a refusal as a status in the body. Coordinates come in as text, are read by pointOf
 * and go out again as lat and lng fields. The handlers change no state, so calls may come in any
 * order.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Point } from '../records/address';
import type { State } from '../state/state';
import { distance, fullAddressOf, type Place, places } from './places';
import { encodePolyline } from './polyline';

interface Query {
  key?: string;
  input?: string;
  latlng?: string;
  place_id?: string;
  origin?: string;
  destination?: string;
}

/** Answers in the published form of the maps web services, from a small gazetteer. */
export function mapsRoutes(server: FastifyInstance, state: State) {
  type Call = { Querystring: Query };
  // Read once, when the routes are registered: a key that is replaced in the state later is not
  // noticed here.
  const keys = [state.keys.GOOGLE_MAPS_API_KEY_ANDROID, state.keys.GOOGLE_MAPS_API_KEY_IOS];
  const isRefused = ({ query }: FastifyRequest<Call>) => !keys.includes(query.key ?? '');

  server.post<Call>('/maps-service/maps/api/place/autocomplete/json', async (request) => {
    if (isRefused(request)) return { status: 'REQUEST_DENIED', predictions: [] };
    const predictions = search(request.query.input ?? '').map(predictionOf);
    return { status: predictions.length ? 'OK' : 'ZERO_RESULTS', predictions };
  });

  server.post<Call>('/maps-service/maps/api/geocode/json', async (request) => {
    if (isRefused(request)) return { status: 'REQUEST_DENIED', results: [] };
    const { place_id, latlng } = request.query;
    // A place_id wins over latlng, and an unknown one finds nothing instead of falling back to the
    // coordinates.
    const place = place_id ? places.find(({ id }) => id === place_id) : nearest(pointOf(latlng));
    return { status: place ? 'OK' : 'ZERO_RESULTS', results: place ? [geocodeOf(place, latlng)] : [] };
  });

  server.get<Call>('/maps-service/maps/api/directions/json', async (request) => {
    if (isRefused(request)) return { status: 'REQUEST_DENIED', routes: [] };
    const [from, to] = [pointOf(request.query.origin), pointOf(request.query.destination)];
    // The way turns once: along the starting latitude, then along the final longitude. From
    // -33.9,18.4 to -34.0,18.5 the corner is -33.9,18.5.
    const corner = { latitude: from.latitude, longitude: to.longitude };
    const steps = [stepOf(from, corner), stepOf(corner, to)];
    return { status: 'OK', routes: [{ legs: [{ steps }] }] };
  });
}

/** All the words, in any order, each at the start of a word of the address. */
function search(input: string): Place[] {
  const words = input
    .toLowerCase()
    .split(/[\s,]+/)
    .filter(Boolean);
  // Without this, every() would hold for an empty list of words and the first five places would
  // come back.
  if (!words.length) return [];
  return places
    .filter((place) => {
      // The leading space lets the first word of the address match like the others: "sea" finds "
      // sea point", but "oint" does not.
      const text = ` ${fullAddressOf(place).toLowerCase()}`;
      return words.every((word) => text.includes(` ${word}`));
    })
    .slice(0, 5);
}

const predictionOf = (place: Place) => ({
  place_id: place.id,
  description: fullAddressOf(place),
  structured_formatting: {
    main_text: `${place.streetNumber} ${place.street}`,
    secondary_text: `${place.suburb}, ${place.city}, South Africa`,
  },
});

/** Within 25 km: further out there is no address to give. */
function nearest(point: Point): Place | undefined {
  // toSorted works on a copy, so the shared list keeps its order.
  const [first] = places.toSorted((one, other) => distance(point, one.point) - distance(point, other.point));
  return first && distance(point, first.point) < 25 ? first : undefined;
}

function geocodeOf(place: Place, latlng?: string) {
  // The caller's own coordinates are echoed when there are any; the place's point serves only a
  // lookup by id alone.
  const { latitude, longitude } = latlng ? pointOf(latlng) : place.point;
  const component = (type: string, name: string, short = name) => ({
    long_name: name,
    short_name: short,
    types: [type, 'political'],
  });
  return {
    place_id: place.id,
    formatted_address: fullAddressOf(place),
    geometry: { location: { lat: latitude, lng: longitude } },
    address_components: [
      component('street_number', place.streetNumber),
      component('route', place.street),
      component('sublocality', place.suburb),
      component('locality', place.city),
      component('administrative_area_level_1', place.province),
      component('country', 'South Africa', 'ZA'),
      component('postal_code', place.postalCode),
    ],
  };
}

/**
 * The defaults fill in parts that are missing, so no text at all gives 0,0.
 */
function pointOf(text = ''): Point {
  const [latitude = 0, longitude = 0] = text.split(',').map(Number);
  return { latitude, longitude };
}

const stepOf = (from: Point, to: Point) => ({
  start_location: { lat: from.latitude, lng: from.longitude },
  end_location: { lat: to.latitude, lng: to.longitude },
  polyline: { points: encodePolyline([from, to]) },
});
