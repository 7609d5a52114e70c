import type { Order } from 'kad-contracts/orders';
import { getStore, type Route } from 'kad-engine';
import { MODULE_ID } from '../../constants';
import { home } from '../../navigation/resets';
import { isAbandoned, type StartUpRun } from './startUpRun';

export function routeToHome(run: StartUpRun) {
  run.getPromotions();
  open(run, home);
}

export const routeToEditProducts = (run: StartUpRun, order: Order) =>
  open(run, { name: 'kad-module-rushko-EditProducts', params: { order, previousPageName: 'SplashScreen' } });

export const routeToChooseLocation = (run: StartUpRun) =>
  open(run, { name: 'kad-module-rushko-ChooseLocation', params: { isOnboarding: true } });

export const routeToOnboardingError = (run: StartUpRun, ticketReference: string) =>
  open(run, { name: 'kad-module-rushko-OnboardingError', params: { ticketReference } });

/** Marks the package ready too, which releases waiting links and push messages. */
function open(run: StartUpRun, route: Route) {
  if (isAbandoned(run)) return;
  run.hasRouted = true;
  run.endLoaderTask?.();
  run.navigation.reset({ index: 0, routes: [route] });
  getStore()?.getActions().modules.setModuleReady(MODULE_ID);
}
