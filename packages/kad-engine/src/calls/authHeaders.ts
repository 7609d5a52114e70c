import { settings } from 'kad-platform/settings';
import { getLiveAccessToken, withCurrentToken } from './tokens/liveToken';

const originOf = (url: string) => (URL.canParse(url) ? new URL(url).origin : undefined);

/** Whether an address is on one of the retailer's own hosts. The maps service and the ad partner are third parties. */
export function isConfiguredOrigin(url: string): boolean {
  const { maps, ads, ...services } = settings.services;
  const configured = [...Object.values(services), settings.webShop, settings.webApi, settings.mediaApi];
  return /^https?:\/\//i.test(url) && URL.canParse(url) && configured.map(originOf).includes(originOf(url));
}

/**
 * The headers for a web view, picture or download: the given ones and `Authorization`, with a live token. An address
 * on any other origin gets no headers at all.
 */
export async function getAuthHeadersFor(
  url: string,
  headers: Record<string, string | number | undefined> = {},
): Promise<Record<string, string>> {
  if (!isConfiguredOrigin(url)) return {};
  const token = await getLiveAccessToken();
  const all = { Authorization: token && `Bearer ${token}`, ...withCurrentToken({ url: '', headers }).headers };
  return Object.fromEntries(
    Object.entries(all).flatMap(([name, value]) => (value == null ? [] : [[name, `${value}`]])),
  );
}
