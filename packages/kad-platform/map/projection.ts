import type { Coordinate, EdgePadding, Region } from './types';

export interface Size {
  width: number;
  height: number;
}

export interface Point {
  x: number;
  y: number;
}

/** Places coordinates on a flat picture that shows at least the region. Good for a town, not for a continent. */
export function projectionOf(region: Region, { width, height }: Size) {
  // A degree of latitude is longer than one of longitude.
  const stretch = 1 / Math.cos((region.latitude * Math.PI) / 180);
  const scale = Math.min(width / region.longitudeDelta, height / (region.latitudeDelta * stretch));
  return {
    toPoint: ({ latitude, longitude }: Coordinate): Point => ({
      x: width / 2 + (longitude - region.longitude) * scale,
      y: height / 2 - (latitude - region.latitude) * scale * stretch,
    }),
    toCoordinate: ({ x, y }: Point): Coordinate => ({
      latitude: region.latitude - (y - height / 2) / (scale * stretch),
      longitude: region.longitude + (x - width / 2) / scale,
    }),
  };
}

export type Projection = ReturnType<typeof projectionOf>;

const NO_PADDING: EdgePadding = { top: 0, right: 0, bottom: 0, left: 0 };
const SMALLEST_SPAN = 0.003;

/** The region that shows all coordinates, with room at the edges. */
export function regionAround(coordinates: Coordinate[], { width, height }: Size, padding = NO_PADDING): Region {
  const latitudes = coordinates.map(({ latitude }) => latitude);
  const longitudes = coordinates.map(({ longitude }) => longitude);
  const [south, north] = [Math.min(...latitudes), Math.max(...latitudes)];
  const [west, east] = [Math.min(...longitudes), Math.max(...longitudes)];
  const free = {
    width: Math.max(1, width - padding.left - padding.right),
    height: Math.max(1, height - padding.top - padding.bottom),
  };
  const latitudeDelta = Math.max(SMALLEST_SPAN, north - south) * (height / free.height);
  const longitudeDelta = Math.max(SMALLEST_SPAN, east - west) * (width / free.width);
  const middle = { latitude: (south + north) / 2, longitude: (west + east) / 2, latitudeDelta, longitudeDelta };
  // Uneven edges move the middle of the picture away from the middle of the coordinates.
  const centre = projectionOf(middle, { width, height }).toCoordinate({
    x: width / 2 + (padding.right - padding.left) / 2,
    y: height / 2 + (padding.bottom - padding.top) / 2,
  });
  return { ...middle, ...centre };
}
