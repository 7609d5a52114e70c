import type { MapStyleRule } from 'kad-platform/map/types';

const paint = (color: string, elementType: string, featureType?: string): MapStyleRule => ({
  ...(featureType && { featureType }),
  elementType,
  stylers: [{ color }],
});

/** Light grey, so that markers and the route stand out. A later rule paints over an earlier one. */
export const customMapStyle: MapStyleRule[] = [
  paint('#f5f5f5', 'geometry'),
  { elementType: 'labels.icon', stylers: [{ visibility: 'off' }] },
  paint('#616161', 'labels.text.fill'),
  paint('#f5f5f5', 'labels.text.stroke'),
  paint('#bdbdbd', 'labels.text.fill', 'administrative.land_parcel'),
  paint('#eeeeee', 'geometry', 'poi'),
  paint('#757575', 'labels.text.fill', 'poi'),
  paint('#e5e5e5', 'geometry', 'poi.park'),
  paint('#9e9e9e', 'labels.text.fill', 'poi.park'),
  paint('#ffffff', 'geometry', 'road'),
  paint('#757575', 'labels.text.fill', 'road.arterial'),
  paint('#dadada', 'geometry', 'road.highway'),
  paint('#616161', 'labels.text.fill', 'road.highway'),
  paint('#9e9e9e', 'labels.text.fill', 'road.local'),
  paint('#e5e5e5', 'geometry', 'transit.line'),
  paint('#eeeeee', 'geometry', 'transit.station'),
  paint('#c9c9c9', 'geometry', 'water'),
  paint('#9e9e9e', 'labels.text.fill', 'water'),
];
