import { clearAllTimeouts, registerMethods, startLoaderTask, whenSigningOut } from 'kad-engine';
import { findAmendedOrder } from '../../customer/orders/status';
import { deliveryActions, deliveryState } from '../../store';
import { handleUserAuthentication } from './handleUserAuthentication';
import { routeToChooseLocation, routeToEditProducts, routeToHome, routeToOnboardingError } from './outcomes';
import { unregisterPushToken } from './pushRegistration';
import { raiseMislinkTicket } from './raiseMislinkTicket';
import { refreshDataAndRedirectUser } from './refreshDataAndRedirectUser';
import { resolveDeliveryContext } from './resolveDeliveryContext';
import { retryOrSignOut } from './retryOrSignOut';
import { sharedMethods } from './sharedMethods';
import type { StartUpRun } from './startUpRun';

/** Makes the shop ready for a signed-in customer, then opens the page where they go on. */
export async function startUp(run: StartUpRun): Promise<void> {
  registerMethods(sharedMethods);
  whenSigningOut(unregisterPushToken);
  whenSigningOut(clearAllTimeouts);

  // The screen also shows when a lost network is back: then everything is there already.
  if (deliveryState().app.splashFetchCompleted) {
    const amendedOrder = findAmendedOrder(deliveryState().orders.orderGroups);
    return amendedOrder ? routeToEditProducts(run, amendedOrder) : routeToHome(run);
  }
  showLoader(run);

  const customer = await retryOrSignOut(run, 'handleUserAuthentication', handleUserAuthentication);
  if (!customer) return;
  if (customer === 'mislinked') return routeToOnboardingError(run, await raiseMislinkTicket(run));

  const storeContexts = await retryOrSignOut(run, 'resolveDeliveryContext', () =>
    resolveDeliveryContext(run, customer),
  );
  if (!storeContexts) return;
  if (!storeContexts.length) return routeToChooseLocation(run);

  await refreshDataAndRedirectUser(run, customer, storeContexts);
}

/** A start-up that is broken off begins anew the next time. */
function showLoader(run: StartUpRun) {
  run.endLoaderTask = startLoaderTask({ isHandshake: true });
  run.signal.addEventListener('abort', () => {
    if (run.hasRouted) return;
    run.endLoaderTask?.();
    deliveryActions().app.updateSplashFetchCompleted(false);
  });
}
