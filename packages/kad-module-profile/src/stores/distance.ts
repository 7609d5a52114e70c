const EARTH_RADIUS_KM = 6371;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** The great-circle distance as the customer reads it: "2.4 km". */
export function getDistanceInKm(latitude1: number, longitude1: number, latitude2: number, longitude2: number): string {
  const haversine = (degrees: number) => Math.sin(radians(degrees) / 2) ** 2;
  const a =
    haversine(latitude2 - latitude1) +
    Math.cos(radians(latitude1)) * Math.cos(radians(latitude2)) * haversine(longitude2 - longitude1);
  return `${(EARTH_RADIUS_KM * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a))).toFixed(1)} km`;
}
