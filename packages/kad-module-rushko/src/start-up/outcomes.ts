import { getStore } from 'kad-engine';
import { MODULE_ID, routeOf, Screens } from '../constants';
import { home, type Route } from '../navigation/resets';
import type { Order } from '../orders/records';
import { isOver, type Visit } from './visit';

export function routeToHome(visit: Visit) {
  visit.getPromotions();
  open(visit, home);
}

export const routeToEditProducts = (visit: Visit, order: Order) =>
  open(visit, { name: routeOf(Screens.EditProducts), params: { order, previousPageName: Screens.SplashScreen } });

export const routeToChooseLocation = (visit: Visit) =>
  open(visit, { name: routeOf(Screens.ChooseLocation), params: { isOnboarding: true } });

export const routeToOnboardingError = (visit: Visit, ticketReference: string) =>
  open(visit, { name: routeOf(Screens.OnboardingError), params: { ticketReference } });

/** What waited for the package, such as a link, may go on afterwards. */
function open(visit: Visit, route: Route) {
  if (isOver(visit)) return;
  visit.hasArrived = true;
  const actions = getStore()?.getActions();
  actions?.ui.toggleLoader(false);
  visit.navigation.reset({ index: 0, routes: [route] });
  actions?.modules.setModuleReady(MODULE_ID);
}
