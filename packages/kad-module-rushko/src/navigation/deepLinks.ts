import type { DeepLinkDefinition } from 'kad-engine';
import { extractDigitalOrderId, extractSearchParams, getLastPathSegment, isValidMongoId } from './webLinks';

/** Links of the web shop that open the app. The first that matches anywhere in the link wins. */
export const deepLinksConfig: DeepLinkDefinition[] = [
  {
    patterns: [/merchandised-page\/.+/i],
    screenId: 'PagesScreen',
    parseParams: (link) => ({ screenId: getLastPathSegment(link) }),
  },
  {
    patterns: [/product\/.+/i, /p\/.+/i],
    screenId: 'Home',
    parseParams: (link) => {
      const id = getLastPathSegment(link);
      return isValidMongoId(id) ? { product: id } : { productAUoM: id };
    },
  },
  {
    patterns: [/\/search(?:\/|\?|$)/i],
    screenId: 'ProductListScreen',
    parseParams: (link) => extractSearchParams(link) ?? undefined,
  },
  {
    patterns: [/sponsored-lists\/.+/i],
    screenId: 'Home',
    parseParams: (link) => ({ sponsoredListId: getLastPathSegment(link) }),
  },
  {
    patterns: [/[?&]digitalOrderId=/i],
    screenId: 'DigitalDeliveriesHistory',
    parseParams: (link) => {
      const digitalOrderId = extractDigitalOrderId(link);
      return digitalOrderId ? { digitalOrderId } : undefined;
    },
  },
];
