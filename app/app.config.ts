import type { ConfigContext, ExpoConfig } from 'expo/config';
import { CodeGenerator, type ConfigPlugin, withAndroidManifest, withMainActivity } from 'expo/config-plugins';
import type * as Settings from 'kad-platform/settings/settings';
import { require as requireTypeScript } from 'tsx/cjs/api';

/** A phone tells whether it can open a link only for the schemes that are named here. */
const LINK_SCHEMES = ['tel', 'mailto', 'market', 'itms-apps'];
const MAP_APP_SCHEMES = ['comgooglemaps', 'waze'];

/**
 * The pages of the web shop that the packages' `deepLinks` know: Android opens them in the app, and all others in the
 * browser. A link with `digitalOrderId` is known by its query, which Android does not look at.
 */
const SHOP_PAGES = [
  'merchandised-page/',
  'product/',
  'p/',
  'search',
  'sponsored-lists/',
  'store-directory-and-leaflets',
  'my-profile/my-details',
  'my-profile/my-kudo-savings',
];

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

/** Android starts an app that it had closed with its first intent again, and so with an old link or push message. */
const FIRST_INTENT_ONCE = {
  tag: 'first-intent-once',
  anchor: /super\.onCreate\(/,
  offset: 0,
  newSrc: `
    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) {
      setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN))
    }`,
};

/** The link that brings a closed app back comes before the app can listen, which asks for the first intent later. */
const LATEST_INTENT = {
  tag: 'latest-intent',
  anchor: /^class MainActivity/,
  offset: 1,
  newSrc: `
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
};

const withFreshIntents: ConfigPlugin = (config) =>
  withMainActivity(config, ({ modResults, ...android }) => {
    const contents = [FIRST_INTENT_ONCE, LATEST_INTENT].reduce(
      (src, part) => CodeGenerator.mergeContents({ ...part, src, comment: '//' }).contents,
      modResults.contents,
    );
    return { ...android, modResults: { ...modResults, contents } };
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

  const appLinks = [
    ...SHOP_PAGES.map((page) => `${settings.webShop}/${page}`),
    settings.listInviteLink,
    `https://${settings.attributionDomain}`,
  ]
    .filter((url) => /^https:\/\/./.test(url))
    .map((url) => new URL(url));
  const linkHosts = [...new Set(appLinks.map(({ hostname }) => hostname))];
  const mapKeys = { android: process.env.GOOGLE_MAPS_API_KEY_ANDROID, ios: process.env.GOOGLE_MAPS_API_KEY_IOS };

  const native = {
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
      // One for each, since Android joins the hosts and the paths of a filter at will.
      intentFilters: appLinks.map(({ hostname, pathname }) => ({
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: [{ scheme: 'https', host: hostname, pathPrefix: pathname }],
      })),
    },
    extra: { hasGoogleMapsKey: { android: !!mapKeys.android, ios: !!mapKeys.ios } },
    plugins: [
      ...(config.plugins ?? []),
      ['react-native-maps', { androidGoogleMapsApiKey: mapKeys.android, iosGoogleMapsApiKey: mapKeys.ios }],
      [
        'expo-notifications',
        {
          icon: './assets/notification-icon.png',
          color: '#38A8AE',
          mode: process.env.APNS_ENVIRONMENT || 'development',
          enableBackgroundRemoteNotifications: true,
        },
      ],
    ],
  } as ExpoConfig;
  return withFreshIntents(withQueries(native));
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
