import type { ConfigContext, ExpoConfig } from 'expo/config';
import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';
import type * as Settings from 'kad-platform/settings/settings';
import { require as requireTypeScript } from 'tsx/cjs/api';

/** A phone tells whether it can open a link only for the schemes that are named here. */
const LINK_SCHEMES = ['tel', 'mailto', 'market', 'itms-apps'];
const MAP_APP_SCHEMES = ['comgooglemaps', 'waze'];

/** Android hides other apps unless the manifest names them. */
const withQueries: ConfigPlugin = (config) =>
  withAndroidManifest(config, (android) => {
    android.modResults.manifest.queries.push({
      package: [{ $: { 'android:name': 'com.google.android.gms' } }],
      intent: LINK_SCHEMES.map((scheme) => ({
        action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
        data: [{ $: { 'android:scheme': scheme } }],
      })),
    });
    return android;
  });

/** app.json, with what follows from the settings and what must not be committed. */
export default ({ config, projectRoot }: ConfigContext) => {
  // Expo compiles this file only, not what it imports.
  const { settingsFor }: typeof Settings = requireTypeScript(
    'kad-platform/settings/settings.ts',
    `${projectRoot}/app.config.ts`,
  );
  const settings = settingsFor(process.env.EXPO_PUBLIC_BACKEND_URL ?? '');
  const isRelease = process.env.NODE_ENV === 'production';
  if (isRelease) requireAddresses({ backend: settings.backend, ...settings.services });

  const linkHosts = httpsHosts([settings.webShop, settings.listInviteLink, `https://${settings.attributionDomain}`]);
  const mapKeys = { android: process.env.GOOGLE_MAPS_API_KEY_ANDROID, ios: process.env.GOOGLE_MAPS_API_KEY_IOS };

  return withQueries({
    ...config,
    ios: {
      ...config.ios,
      bundleIdentifier: settings.bundleId,
      associatedDomains: linkHosts.length ? linkHosts.map((host) => `applinks:${host}`) : undefined,
      infoPlist: {
        ...config.ios?.infoPlist,
        LSApplicationQueriesSchemes: [...LINK_SCHEMES, ...MAP_APP_SCHEMES],
        // Both together show the documents folder, with the downloaded leaflets, in the Files app.
        UIFileSharingEnabled: true,
        LSSupportsOpeningDocumentsInPlace: true,
      },
    },
    android: {
      ...config.android,
      package: settings.bundleId,
      googleServicesFile: process.env.GOOGLE_SERVICES_JSON,
      intentFilters: linkHosts.map((host) => ({
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [{ scheme: 'https', host }],
      })),
    },
    extra: { hasGoogleMapsKey: { android: !!mapKeys.android, ios: !!mapKeys.ios } },
    plugins: [
      ...(config.plugins ?? []),
      ['react-native-maps', { androidGoogleMapsApiKey: mapKeys.android, iosGoogleMapsApiKey: mapKeys.ios }],
      [
        'expo-notifications',
        { mode: process.env.APNS_ENVIRONMENT || 'development', enableBackgroundRemoteNotifications: true },
      ],
    ],
  } as ExpoConfig);
};

/** Without them a release would look for the services on the customer's own phone. Phones refuse plain http in a release. */
function requireAddresses(services: Record<string, string>) {
  const missing = Object.entries(services).filter(([, url]) => !/^https:\/\/./.test(url));
  if (missing.length === 0) return;
  throw new Error(
    `A release needs an https address for: ${missing.map(([name]) => name).join(', ')}. ` +
      'Set EXPO_PUBLIC_BACKEND_URL, and the variable of each service that lies elsewhere (packages/kad-platform/settings).',
  );
}

const httpsHosts = (urls: string[]) => [
  ...new Set(urls.filter((url) => /^https:\/\/./.test(url)).map((url) => new URL(url).hostname)),
];
