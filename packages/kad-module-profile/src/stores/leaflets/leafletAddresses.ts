import { settings } from 'kad-platform/settings';
import { nthLastIndexOf } from '../nthLastIndexOf';

/** The directory could name any address; only the local back end may go without https. */
export const isSafeLeafletUrl = (url: string) => /^https:\/\//i.test(url) || url.startsWith(`${settings.backend}/`);

/** The PDF lies inside the brochure's folder and bears that folder's name. */
export function pdfUrlOf(leafletUrl: string): string {
  const folder = leafletUrl.slice(0, leafletUrl.lastIndexOf('/'));
  const publication = folder.slice(nthLastIndexOf(leafletUrl, '/', 2) + 1);
  return `${folder}/files/assets/common/downloads/${publication}.pdf`;
}

/** Without its slash, a path such as "@other.host/x" would lead to another site. */
export const coverUrlOf = (site: string, path: string | null) => (path?.startsWith('/') ? site + path : undefined);
