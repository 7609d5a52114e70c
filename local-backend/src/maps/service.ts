/*
 * Defines the maps service: autocomplete, geocoding and directions, answered from the gazetteer
 * and the street map. The query schemas turn the text of a request into values before a handler
 * runs, and each handler then compares the key with those of the shop. Places are found by search,
 * by id or by nearest, and shaped by predictionOf and geocodeOf; directions take their line from
 * roadBetween.
 */
import type { Coordinates } from 'kad-contracts/common';
import type { DirectionsResponse, GeocodingResponse, PredictionsResponse } from 'kad-contracts/maps';
import * as v from 'valibot';
import { get, post } from '../core/route';
import { queryCoordinates, text } from '../core/schemas';
import { defineService } from '../core/service';
import type { Shop } from '../core/shop';
import { distance, fullAddressOf, type Place, places } from './places';
import { encodePolyline } from './polyline';
import { roadBetween } from './roads';

const API = '/maps-service/maps/api';

/**
 * Optional, so that a call without a key still reaches the handler, which answers in the form of
 * the maps service.
 */
const key = v.optional(v.string(), '');

const isMapsKey = ({ keys }: Shop, sent: string) =>
  sent === keys.GOOGLE_MAPS_API_KEY_ANDROID || sent === keys.GOOGLE_MAPS_API_KEY_IOS;

/** Answers in the published form of the maps web services, from a small gazetteer. */
export const mapsService = defineService({
  name: 'maps',
  routes: [
    post(`${API}/place/autocomplete/json`, {
      access: 'open',
      query: v.object({ key, input: v.string() }),
    }).answers<PredictionsResponse>(({ shop, query }) => {
      if (!isMapsKey(shop, query.key)) return { status: 'REQUEST_DENIED', predictions: [] };
      const predictions = search(query.input).map(predictionOf);
      return { status: predictions.length ? 'OK' : 'ZERO_RESULTS', predictions };
    }),

    post(`${API}/geocode/json`, {
      access: 'open',
      query: v.object({ key, place_id: v.optional(text), latlng: v.optional(queryCoordinates) }),
    }).answers<GeocodingResponse>(({ shop, query: { key, place_id, latlng } }) => {
      if (!isMapsKey(shop, key)) return { status: 'REQUEST_DENIED', results: [] };
      // Coordinates win over place_id here. With neither, no id matches and the answer is
      // ZERO_RESULTS.
      const place = latlng ? nearest(latlng) : places.find(({ id }) => id === place_id);
      return place ? { status: 'OK', results: [geocodeOf(place, latlng)] } : { status: 'ZERO_RESULTS', results: [] };
    }),

    get(`${API}/directions/json`, {
      access: 'open',
      query: v.object({ key, origin: queryCoordinates, destination: queryCoordinates }),
    }).answers<DirectionsResponse>(({ shop, query: { key, origin, destination } }) => {
      if (!isMapsKey(shop, key)) return { status: 'REQUEST_DENIED', routes: [] };
      // The whole road goes out as a single step; its turns are found only in the polyline.
      return { status: 'OK', routes: [{ legs: [{ steps: [stepOf(origin, destination)] }] }] };
    }),
  ],
});

/**
 * The addresses that hold most of the words, in any order, each at the start of one of theirs. The gazetteer has few
 * streets: one that it lacks still finds its suburb.
 */
function search(input: string): Place[] {
  const words = input
    .toLowerCase()
    .split(/[\s,]+/)
    .filter(Boolean);
  const found = places.map((place) => {
    // The leading space makes the first word of the address start like the others, after a space.
    const address = ` ${fullAddressOf(place).toLowerCase()}`;
    // Counts the words typed, not the places where they match: a word that fits twice is still one
    // hit.
    return { place, hits: words.filter((word) => address.includes(` ${word}`)).length };
  });
  const most = Math.max(...found.map(({ hits }) => hits));
  // "Long Street, Gardens" gives two hits for Keurboom Street in Gardens and one for the suburb's
  // other streets, so only the former is offered. Without the test for more than 0, an empty input
  // would tie all places and offer the first five.
  const best = most > 0 ? found.filter(({ hits }) => hits === most) : [];
  // Ties stay in gazetteer order: "Gardens" fits six addresses, and the sixth is cut.
  return best.slice(0, 5).map(({ place }) => place);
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
function nearest(point: Coordinates): Place | undefined {
  // Sorts a copy, as the order of the shared list decides which matches search offers first.
  const [first] = places.toSorted((one, other) => distance(point, one.point) - distance(point, other.point));
  return first && distance(point, first.point) < 25 ? first : undefined;
}

/**
 * With coordinates the answer keeps the point that was asked for and takes only the address from
 * the place; without them the default gives the place's own point.
 */
function geocodeOf(place: Place, { latitude, longitude } = place.point) {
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
 * The end location is the point asked for, while a polyline that follows streets stops at the kerb
 * before it.
 */
const stepOf = (from: Coordinates, to: Coordinates) => ({
  start_location: { lat: from.latitude, lng: from.longitude },
  end_location: { lat: to.latitude, lng: to.longitude },
  polyline: { points: encodePolyline(roadBetween(from, to)) },
});
