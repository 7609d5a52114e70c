import { getStore, whenSigningOut } from 'kad-engine';
import { getAppStoreState, rushkoActions } from '../store/access';
import { clearAllTimeouts } from '../time/timers';
import { handleUserAuthentication } from './handleUserAuthentication';
import { leaveOrderMessages } from './orderMessages';
import { routeToChooseLocation, routeToHome, routeToOnboardingError } from './outcomes';
import { raiseMislinkTicket } from './raiseMislinkTicket';
import { refreshDataAndRedirectUser } from './refreshDataAndRedirectUser';
import { resolveDeliveryContext } from './resolveDeliveryContext';
import { untilDone } from './untilDone';
import type { Visit } from './visit';

/** Makes the shop ready for a signed-in customer, then opens the page where they go on. */
export async function startUp(visit: Visit): Promise<void> {
  whenSigningOut(leaveOrderMessages);
  whenSigningOut(clearAllTimeouts);

  // The screen also shows when a lost network is back: then everything is there already.
  if (getAppStoreState()?.splashFetchCompleted) return routeToHome(visit);
  coverTheApp(visit);

  const customer = await untilDone(visit, 'handleUserAuthentication', handleUserAuthentication);
  if (!customer) return;
  if (customer === 'mislinked') return routeToOnboardingError(visit, await raiseMislinkTicket(visit));

  const storeContexts = await untilDone(visit, 'resolveDeliveryContext', () => resolveDeliveryContext(visit, customer));
  if (!storeContexts) return;
  if (!storeContexts.length) return routeToChooseLocation(visit);

  await refreshDataAndRedirectUser(visit, customer, storeContexts);
}

/** A start-up that is broken off begins anew the next time. */
function coverTheApp(visit: Visit) {
  const ui = getStore()?.getActions().ui;
  ui?.toggleLoader({ isVisible: true, isHandshake: true });
  visit.signal.addEventListener('abort', () => {
    if (visit.hasArrived) return;
    ui?.toggleLoader(false);
    rushkoActions()?.appStoreState.updateSplashFetchCompleted(false);
  });
}
