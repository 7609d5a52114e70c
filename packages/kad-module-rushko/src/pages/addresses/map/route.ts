import type { Coordinates } from 'kad-contracts/common';
import type { Order } from 'kad-contracts/orders';

// Distances are plain degrees: within one delivery the earth is flat enough.

const OFF_ROUTE_DEGREES = 0.001;

/** The encoded polyline format: differences at five decimals, zig-zag signed, in chunks of five bits. */
export function decodePolyline(encoded: string): Coordinates[] {
  let at = 0;
  const nextDifference = () => {
    let value = 0;
    for (let shift = 0, hasMore = true; hasMore; shift += 5) {
      const chunk = encoded.charCodeAt(at++) - 63;
      value |= (chunk & 31) << shift;
      hasMore = chunk >= 32;
    }
    return value & 1 ? ~(value >> 1) : value >> 1;
  };

  const points: Coordinates[] = [];
  let [latitude, longitude] = [0, 0];
  while (at < encoded.length) {
    latitude += nextDifference();
    longitude += nextDifference();
    points.push({ latitude: latitude / 1e5, longitude: longitude / 1e5 });
  }
  return points;
}

const distance = (a: Coordinates, b: Coordinates) => Math.hypot(a.latitude - b.latitude, a.longitude - b.longitude);

function distanceToSegment(point: Coordinates, from: Coordinates, to: Coordinates) {
  const north = to.latitude - from.latitude;
  const east = to.longitude - from.longitude;
  const projected = (point.latitude - from.latitude) * north + (point.longitude - from.longitude) * east;
  const share = Math.min(1, Math.max(0, projected / (north ** 2 + east ** 2) || 0));
  return distance(point, { latitude: from.latitude + share * north, longitude: from.longitude + share * east });
}

/** A route of fewer than two points always counts as left. */
export const hasDeviated = (route: Coordinates[], position: Coordinates) =>
  !route.some((to, index) => {
    const from = route[index - 1];
    return from && distanceToSegment(position, from, to) <= OFF_ROUTE_DEGREES;
  });

/** What is left of the route: the position, then the route from its nearest point on. */
export function trimRoute(route: Coordinates[], position: Coordinates): Coordinates[] {
  if (!route.length) return [];
  const distances = route.map((point) => distance(point, position));
  return [position, ...route.slice(distances.indexOf(Math.min(...distances)))];
}

/** Where the driver is or, until that is known, the store. */
export function determineOrderOriginCoordinates(order?: Order | null): Coordinates {
  const driver = order?.orderDelivery?.driver?.currentLocation;
  if (driver?.latitude && driver.longitude) return driver;
  return order?.stores?.[0]?.coords ?? { latitude: 0, longitude: 0 };
}
