const environments = ['dev', 'qa', 'perf', 'prod'] as const;

/** Every value that differs between builds. The bundler writes the variables in, so each is named in full. */
export function settingsFor(backend: string) {
  return {
    /** Without a name it is the customers' build: nothing is recorded and no tools show. */
    environment: environments.find((name) => name === process.env.EXPO_PUBLIC_ENVIRONMENT) ?? 'prod',
    bundleId: process.env.EXPO_PUBLIC_BUNDLE_ID || 'za.co.brindle.shopping',
    /** Dialled when the app configuration names no other. */
    pharmacyNumber: process.env.EXPO_PUBLIC_PHARMACY_NUMBER || '0800123456',
    backend,
    /** The ad manager's slot on merchandised pages. */
    adUnitId: process.env.EXPO_PUBLIC_AD_UNIT_ID || '/0/shopping-app',
    /** The app's number in the phone's store, and the web shop whose links open the app. */
    attributionAppId: process.env.EXPO_PUBLIC_ATTRIBUTION_APP_ID || '0000000000',
    attributionDomain: process.env.EXPO_PUBLIC_ATTRIBUTION_DOMAIN || '',
    marketingAppGroup: process.env.EXPO_PUBLIC_MARKETING_APP_GROUP || 'group.za.co.brindle.shopping',
    /** Where customers see and share products in a browser, and the address that invitations to a list begin with. */
    webShop: process.env.EXPO_PUBLIC_WEB_SHOP || backend,
    listInviteLink: process.env.EXPO_PUBLIC_LIST_INVITE_LINK || `${backend}/invite`,
    helpCentreNumber: process.env.EXPO_PUBLIC_HELP_CENTRE_NUMBER || '0800 123 456',
    services: {
      gateway: `${backend}/gateway`,
      bff: `${backend}/bff`,
      customer: `${backend}/customer`,
      content: `${backend}/content`,
      maps: `${backend}/maps-service`,
      catalogue: `${backend}/catalogue`,
      pages: `${backend}/pages`,
      capacity: `${backend}/capacity`,
      orders: `${backend}/orders`,
      payments: `${backend}/payments`,
      returns: `${backend}/returns`,
      valueAddedServices: `${backend}/vas`,
      assistant: `${backend}/assistant`,
      pharmacy: `${backend}/pharmacy`,
      loyalty: `${backend}/loyalty`,
      ads: `${backend}/ads`,
    },
  };
}
