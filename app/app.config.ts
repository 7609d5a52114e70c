import type { ConfigContext, ExpoConfig } from 'expo/config';
import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** A phone tells only for kinds of links that are named here whether it can open one. */
const LINKS = ['tel', 'mailto', 'market', 'itms-apps'];

const withLinkQueries: ConfigPlugin = (config) =>
  withAndroidManifest(config, (android) => {
    android.modResults.manifest.queries.push({
      intent: LINKS.map((scheme) => ({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': scheme } }],
      })),
    });
    return android;
  });

/** app.json, with what it can't say, and what must not be committed: the keys of the phones' maps. */
export default ({ config }: ConfigContext) =>
  withLinkQueries({
    ...config,
    ios: { ...config.ios, infoPlist: { ...config.ios?.infoPlist, LSApplicationQueriesSchemes: LINKS } },
    plugins: [
      ...(config.plugins ?? []),
      [
        'react-native-maps',
        {
          androidGoogleMapsApiKey: process.env.GOOGLE_MAPS_API_KEY_ANDROID,
          iosGoogleMapsApiKey: process.env.GOOGLE_MAPS_API_KEY_IOS,
        },
      ],
    ],
  } as ExpoConfig);
