import { getStore } from 'kad-engine';
import { MODULE_ID, routeOf, Screens } from '../constants';
import { resetTo, resetToHome } from '../navigation/resets';
import type { Order } from '../orders/records';
import type { Visit } from './visit';

export function routeToHome({ getPromotions }: Pick<Visit, 'getPromotions'>) {
  getPromotions();
  open(resetToHome);
}

export const routeToEditProducts = (order: Order) =>
  open(() =>
    resetTo({ name: routeOf(Screens.EditProducts), params: { order, previousPageName: Screens.SplashScreen } }),
  );

export const routeToChooseLocation = () =>
  open(() => resetTo({ name: routeOf(Screens.ChooseLocation), params: { isOnboarding: true } }));

export const routeToOnboardingError = (ticketReference: string) =>
  open(() => resetTo({ name: routeOf(Screens.OnboardingError), params: { ticketReference } }));

/** The page takes the place of the start-up screen; what waited for the package, such as a link, may go on. */
function open(reset: () => void) {
  const actions = getStore()?.getActions();
  actions?.ui.toggleLoader(false);
  reset();
  actions?.modules.setModuleReady(MODULE_ID);
}
