import type { AdEvent } from 'kad-platform/mobile-ads/types';
import { matchDeepLink } from '../navigation/deepLinks';
import { openFromOutside } from '../navigation/openFromOutside';

/** Such as "kad-module-rushko-MyOrders". */
const ROUTE_NAME = /-[A-Z][A-Za-z0-9_]*$/;

/** Opens the place in the app that an ad asks for: a link that a package knows, a route, or a page of the shop. */
export function routeAdDestination({ name, data }: AdEvent) {
  if (name !== 'navigate' || !data) return;
  const destination = data.trim();
  const link = matchDeepLink(destination);
  if (link) openFromOutside(link.screen, link.params);
  else if (ROUTE_NAME.test(destination)) openFromOutside(destination);
  else openFromOutside('kad-module-rushko-PagesScreen', { screenId: destination });
}
