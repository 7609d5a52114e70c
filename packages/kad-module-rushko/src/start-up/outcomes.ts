import { getStore } from 'kad-engine';
import { MODULE_ID, routeOf, Screens } from '../constants';
import { home, type Route } from '../navigation/resets';
import type { Order } from '../orders/records';

/** The start-up screen's own: it works from the first moment, and nobody goes back to the start-up. */
export interface StartUpNavigation {
  reset(state: { index: number; routes: Route[] }): void;
}

export const routeToHome = (navigation: StartUpNavigation) => open(navigation, home);

export const routeToEditProducts = (navigation: StartUpNavigation, order: Order) =>
  open(navigation, {
    name: routeOf(Screens.EditProducts),
    params: { order, previousPageName: Screens.SplashScreen },
  });

export const routeToChooseLocation = (navigation: StartUpNavigation) =>
  open(navigation, { name: routeOf(Screens.ChooseLocation), params: { isOnboarding: true } });

export const routeToOnboardingError = (navigation: StartUpNavigation, ticketReference: string) =>
  open(navigation, { name: routeOf(Screens.OnboardingError), params: { ticketReference } });

/** What waited for the package, such as a link, may go on afterwards. */
function open(navigation: StartUpNavigation, route: Route) {
  const actions = getStore()?.getActions();
  actions?.ui.toggleLoader(false);
  navigation.reset({ index: 0, routes: [route] });
  actions?.modules.setModuleReady(MODULE_ID);
}
