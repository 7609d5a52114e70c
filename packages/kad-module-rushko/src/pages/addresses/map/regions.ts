import type { Coordinates } from 'kad-contracts/common';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '../../../ui/screenSize';

const ASPECT = SCREEN_WIDTH / SCREEN_HEIGHT;

/** Shown until an address or a position is known. */
export const DEFAULT_POINT: Coordinates = { latitude: -33.883371, longitude: 18.681816 };

/** A few districts: from further away, the browser's town is only a net of main roads. */
export const OVERVIEW_REGION = { ...DEFAULT_POINT, latitudeDelta: 0.03, longitudeDelta: 0.03 * ASPECT };

/** A few streets. Each step of `zoom` halves what shows. */
export function closeRegion({ latitude, longitude }: Coordinates, zoom = 0) {
  const latitudeDelta = 0.00922 / 2 ** zoom;
  return { latitude, longitude, latitudeDelta, longitudeDelta: (latitudeDelta * ASPECT) / 10 };
}
