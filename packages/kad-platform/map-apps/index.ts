import { Linking, Platform } from 'react-native';
import type { MapApp, MapPoint } from './types';

/** The map apps of this phone that can show the point. */
export async function mapAppsFor({ latitude, longitude }: MapPoint): Promise<MapApp[]> {
  const point = `${latitude},${longitude}`;
  const app = (id: string, name: string, link: string) => ({ id, name, link, open: () => Linking.openURL(link) });
  // Android itself offers the apps that take this link.
  if (Platform.OS === 'android') return [app('maps', 'Maps', `geo:${point}?q=${point}`)];

  // An iPhone answers only for the schemes that app.config.ts names.
  const others = [
    app('google-maps', 'Google Maps', `comgooglemaps://?q=${point}`),
    app('waze', 'Waze', `waze://?ll=${point}&navigate=yes`),
  ];
  const installed = await Promise.all(others.map(({ link }) => Linking.canOpenURL(link)));
  return [app('apple-maps', 'Apple Maps', `maps://?q=${point}`), ...others.filter((_, index) => installed[index])];
}
