/*
 * Reads the destination of an ad as a product, a search or a merchandised page. Each reader
 * returns navigation params, or null if the link is of another kind, so a caller can try them in
 * turn.
 */
import { decodeUrl, extractSearchParams, getLastPathSegment, isValidMongoId } from '../../../navigation/webLinks';

const pathOf = (destination: string) => destination.split(/[?#]/)[0] ?? '';

export function getGamProductNavigationParams(destination: string) {
  // The segment after `product` or `p` must be the last one, so `product/milk/reviews` gives null.
  const segment = /(?:^|\/)(?:product|p)\/([^/]+)\/?$/i.exec(pathOf(destination))?.[1];
  const id = getLastPathSegment(segment ?? '');
  if (!id) return null;
  return isValidMongoId(id) ? { productId: id } : { productAUoM: id };
}

const isSearchLink = (link: string) => link.includes('?') && /(?:^|\/)search\/?$/i.test(pathOf(link));

/** Only a link that was encoded as a whole is decoded first: reading the query decodes again, and "%26" would split it. */
export function getGamSearchNavigationParams(destination: string) {
  const link = [destination, decodeUrl(destination)].find(isSearchLink);
  return link ? extractSearchParams(link) : null;
}

export function getGamMerchandisedPageNavigationParams(destination: string) {
  const pieces = pathOf(decodeUrl(destination)).split('/').filter(Boolean);
  const screenId = getLastPathSegment(pieces.at(-1) ?? '');
  return screenId && pieces.at(-2)?.toLowerCase() === 'merchandised-page' ? { screenId } : null;
}

export const getGamPreviousPageName = (screenName?: string) =>
  screenName?.toLowerCase() === 'homepage' ? 'Home' : screenName;
