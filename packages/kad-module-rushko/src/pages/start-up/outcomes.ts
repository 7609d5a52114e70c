import type { Order } from 'kad-contracts/orders';
import { getStore, type Route, reportFirstPage } from 'kad-engine';
import { MODULE_ID } from '../../constants';
import { home } from '../../navigation/resets';
import { getIsAuthenticated } from '../../session/signedIn';
import { isAbandoned, type StartUpRun } from './startUpRun';

/** Links and push messages wait for what they may build on, such as the carts. */
export function routeToHome(run: StartUpRun, isShopReady?: Promise<unknown>) {
  open(run, home);
  Promise.resolve(isShopReady).finally(() => markReady(run));
}

export function routeToEditProducts(run: StartUpRun, order: Order) {
  openAlone(run, { name: 'kad-module-rushko-EditProducts', params: { order, previousPageName: 'SplashScreen' } });
  markReady(run);
}

export const routeToChooseLocation = (run: StartUpRun) =>
  openAlone(run, { name: 'kad-module-rushko-ChooseLocation', params: { isOnboarding: true } });

export const routeToOnboardingError = (run: StartUpRun, ticketReference: string) =>
  openAlone(run, { name: 'kad-module-rushko-OnboardingError', params: { ticketReference } });

function openAlone(run: StartUpRun, route: Route) {
  open(run, route);
  reportFirstPage();
}

function open(run: StartUpRun, route: Route) {
  if (isAbandoned(run)) return;
  run.hasRouted = true;
  run.endLoaderTask?.();
  run.navigation.reset({ index: 0, routes: [route] });
}

/** Releases waiting links and push messages, which would lead past the pages that are not the shop. */
function markReady(run: StartUpRun) {
  if (run.hasRouted && getIsAuthenticated()) getStore()?.getActions().modules.setModuleReady(MODULE_ID);
}
