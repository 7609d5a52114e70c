/*
 * Asks the maps service for a route and flattens the steps of its first leg into one list of
 * points; failures are logged, not thrown.
 */
import type { Coordinates } from 'kad-contracts/common';
import { logger, MapApi } from 'kad-engine';
import { decodePolyline } from './route';

const pointOf = ({ lat, lng }: { lat: number; lng: number }) => ({ latitude: lat, longitude: lng });

/** The road between two points; a straight line when the maps service gives none. */
export async function fetchDirections(origin: Coordinates, destination: Coordinates): Promise<Coordinates[]> {
  const { result, error } = await MapApi.getDirections(origin, destination);
  if (!result) logger.warn('Error fetching directions:', { error: error?.message });
  else if (result.status !== 'OK') logger.warn('Directions API error:', { status: result.status });

  const steps = (result?.status === 'OK' && result.routes?.[0]?.legs?.[0]?.steps) || [];
  // A step without a start or an end adds nothing.
  const road = steps.flatMap(({ start_location: start, end_location: end, polyline }) =>
    start && end ? [pointOf(start), ...decodePolyline(polyline?.points ?? ''), pointOf(end)] : [],
  );
  // Both ends are included, so there are at least two points, as `hasDeviated` needs.
  return [origin, ...road, destination];
}
