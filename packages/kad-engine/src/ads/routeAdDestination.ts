import type { AdEvent } from 'kad-platform/mobile-ads/types';
import { matchDeepLink, safeTarget } from '../navigation/deepLinks';
import { safeNavigate } from '../navigation/safeNavigate';
import { getStore } from '../store/holder';

/** Such as "kad-module-rushko-MyOrders". */
const ROUTE_NAME = /-[A-Z][A-Za-z0-9_]*$/;

/** Opens the place in the app that an ad asks for: a link that a package knows, a route, or a page of the shop. */
export function routeAdDestination({ name, data }: AdEvent) {
  if (name !== 'navigate' || !data) return;
  const destination = data.trim();
  const target = safeTarget(
    matchDeepLink(destination) ?? routeOrPage(destination),
    getStore()?.getState().allSuperAppScreens ?? {},
  );
  if (target) safeNavigate(target.screen, target.params);
}

const routeOrPage = (destination: string) =>
  ROUTE_NAME.test(destination)
    ? { screen: destination, params: {} }
    : { screen: 'kad-module-rushko-PagesScreen', params: { screenId: destination } };
