import { openLink } from '../links';
import { settings } from '../settings';
import type { MapApp, MapPoint } from './types';

export const mapAppsFor = async ({ latitude, longitude }: MapPoint): Promise<MapApp[]> => [
  { id: 'web', name: 'Web map', open: () => openLink(`${settings.webMap}${latitude},${longitude}`) },
];
