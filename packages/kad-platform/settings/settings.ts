const environments = ['dev', 'qa', 'perf', 'prod'] as const;

/** Every value that differs between builds. The bundler writes the variables in, so each is named in full. */
export function settingsFor(backend: string) {
  const baseUrl = (configured: string | undefined, localPath = '') =>
    (configured || backend + localPath).replace(/\/+$/, '');
  return {
    /** Without a name it is the customers' build: nothing is recorded and no tools show. */
    environment: environments.find((name) => name === process.env.EXPO_PUBLIC_ENVIRONMENT) ?? 'prod',
    bundleId: process.env.EXPO_PUBLIC_BUNDLE_ID || 'za.co.brindle.shopping',
    /** Dialled when the app configuration names no other. */
    pharmacyNumber: process.env.EXPO_PUBLIC_PHARMACY_NUMBER || '0800123456',
    backend,
    /** The ad manager's slot on merchandised pages. */
    adUnitId: process.env.EXPO_PUBLIC_AD_UNIT_ID || '/0/shopping-app',
    /** The app's number in the phone's store, and the host of the links that the attribution service resolves. */
    attributionAppId: process.env.EXPO_PUBLIC_ATTRIBUTION_APP_ID || '0000000000',
    attributionDomain: process.env.EXPO_PUBLIC_ATTRIBUTION_DOMAIN || '',
    marketingAppGroup: process.env.EXPO_PUBLIC_MARKETING_APP_GROUP || 'group.za.co.brindle.shopping',
    /** Where customers see and share products in a browser, and the address that invitations to a list begin with. */
    webShop: baseUrl(process.env.EXPO_PUBLIC_WEB_SHOP),
    listInviteLink: process.env.EXPO_PUBLIC_LIST_INVITE_LINK || `${backend}/invite`,
    /** The supermarket's own web site, with the stores' leaflets, and the page of campaign and competition terms. */
    brandWebSite: baseUrl(process.env.EXPO_PUBLIC_BRAND_WEB_SITE, '/web-site'),
    campaignTerms: process.env.EXPO_PUBLIC_CAMPAIGN_TERMS_URL || `${backend}/web-site/campaign-terms`,
    /** The public host names of the supermarket and of the delivery service, as help pages write them. */
    brandHost: process.env.EXPO_PUBLIC_BRAND_HOST || 'www.brindle.example',
    deliveryHost: process.env.EXPO_PUBLIC_DELIVERY_HOST || 'www.rushko.example',
    /** Where a browser shows a point: "latitude,longitude" is added to it. */
    webMap: process.env.EXPO_PUBLIC_WEB_MAP_URL || `${backend}/web-site/map?point=`,
    helpCentreNumber: process.env.EXPO_PUBLIC_HELP_CENTRE_NUMBER || '0800 123 456',
    /** Ten digits; the registration form dials it. */
    supportNumber: process.env.EXPO_PUBLIC_SUPPORT_NUMBER || '0800123456',
    /** The base addresses of product videos and of product documents. */
    webApi: baseUrl(process.env.EXPO_PUBLIC_WEB_API_URL || process.env.EXPO_PUBLIC_WEB_SHOP),
    mediaApi: baseUrl(process.env.EXPO_PUBLIC_MEDIA_API_URL || process.env.EXPO_PUBLIC_WEB_SHOP),
    /** A product's media link is a video when it has one of these hosts. Separated by commas in the variable. */
    videoHosts: (process.env.EXPO_PUBLIC_VIDEO_HOSTS || 'youtube.com,www.youtube.com,m.youtube.com,youtu.be').split(
      /\s*,\s*/,
    ),
    videoThumbnailHost: process.env.EXPO_PUBLIC_VIDEO_THUMBNAIL_HOST || 'img.youtube.com',
    /** The catalogue file on the colour chooser's sample cards. */
    sampleImageId: process.env.EXPO_PUBLIC_SAMPLE_IMAGE_ID || 'granola-served',
    /** Each defaults to its path on the local back end. */
    services: {
      gateway: baseUrl(process.env.EXPO_PUBLIC_GATEWAY_URL, '/gateway'),
      bff: baseUrl(process.env.EXPO_PUBLIC_BFF_URL, '/bff'),
      customer: baseUrl(process.env.EXPO_PUBLIC_CUSTOMER_URL, '/customer'),
      content: baseUrl(process.env.EXPO_PUBLIC_CONTENT_URL, '/content'),
      maps: baseUrl(process.env.EXPO_PUBLIC_MAPS_URL, '/maps-service'),
      catalogue: baseUrl(process.env.EXPO_PUBLIC_CATALOGUE_URL, '/catalogue'),
      pages: baseUrl(process.env.EXPO_PUBLIC_PAGES_URL, '/pages'),
      capacity: baseUrl(process.env.EXPO_PUBLIC_CAPACITY_URL, '/capacity'),
      orders: baseUrl(process.env.EXPO_PUBLIC_ORDERS_URL, '/orders'),
      payments: baseUrl(process.env.EXPO_PUBLIC_PAYMENTS_URL, '/payments'),
      returns: baseUrl(process.env.EXPO_PUBLIC_RETURNS_URL, '/returns'),
      valueAddedServices: baseUrl(process.env.EXPO_PUBLIC_VALUE_ADDED_SERVICES_URL, '/vas'),
      assistant: baseUrl(process.env.EXPO_PUBLIC_ASSISTANT_URL, '/assistant'),
      pharmacy: baseUrl(process.env.EXPO_PUBLIC_PHARMACY_URL, '/pharmacy'),
      loyalty: baseUrl(process.env.EXPO_PUBLIC_LOYALTY_URL, '/loyalty'),
      ads: baseUrl(process.env.EXPO_PUBLIC_ADS_URL, '/ads'),
    },
  };
}
