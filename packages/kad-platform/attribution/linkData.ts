import type { ResolvedLink } from './types';

/** The link itself and its query values, as the service hands them over. */
export function resolveLink(link: string): ResolvedLink {
  const query = link.split('#')[0]?.split('?').slice(1).join('?');
  return { deepLinkStatus: 'FOUND', data: { ...Object.fromEntries(new URLSearchParams(query)), link } };
}
