/*
 * Ends the start-up by opening one page. The exported functions build a destination and hand it to
 * open, which does nothing for an abandoned run.
 */
import type { Order } from 'kad-contracts/orders';
import { getStore, type Route } from 'kad-engine';
import { MODULE_ID, routeOf, Screens } from '../constants';
import { home } from '../navigation/resets';
import { isAbandoned, type StartUpRun } from './startUpRun';

export function routeToHome(run: StartUpRun) {
  // Requested without waiting, and even when open then finds the run abandoned.
  run.getPromotions();
  open(run, home);
}

export const routeToEditProducts = (run: StartUpRun, order: Order) =>
  open(run, { name: routeOf(Screens.EditProducts), params: { order, previousPageName: Screens.SplashScreen } });

export const routeToChooseLocation = (run: StartUpRun) =>
  open(run, { name: routeOf(Screens.ChooseLocation), params: { isOnboarding: true } });

export const routeToOnboardingError = (run: StartUpRun, ticketReference: string) =>
  open(run, { name: routeOf(Screens.OnboardingError), params: { ticketReference } });

/** Marks the package ready too, which releases waiting links and push messages. */
function open(run: StartUpRun, route: Route) {
  if (isAbandoned(run)) return;
  run.hasRouted = true;
  run.endLoaderTask?.();
  // The reset comes before the module is marked ready. The other way round, a released link could
  // open its page first and lose it to this reset.
  run.navigation.reset({ index: 0, routes: [route] });
  getStore()?.getActions().modules.setModuleReady(MODULE_ID);
}
