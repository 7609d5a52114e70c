const WEB_PHONE_AND_MAIL = ['https:', 'http:', 'tel:', 'mailto:'];
const APP_STORES = ['market:', 'itms-apps:'];

/** Links come from catalogues, ads and messages too: any other scheme could start something on the phone. */
export const isAllowedLink = (url: string) => hasScheme(url, [...WEB_PHONE_AND_MAIL, ...APP_STORES]);

export const opensInBrowser = (url: string) => hasScheme(url, WEB_PHONE_AND_MAIL);

const hasScheme = (url: string, schemes: string[]) => schemes.some((scheme) => url.toLowerCase().startsWith(scheme));
