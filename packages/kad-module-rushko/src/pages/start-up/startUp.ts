import {
  awaitFirstPage,
  clearAllTimeouts,
  registerMethods,
  retryFailedLoads,
  startLoaderTask,
  whenSigningOut,
} from 'kad-engine';
import { findOrderToEdit } from '../../customer/orders/amendment/stage';
import { PaymentsFallbackTimerKey } from '../../customer/payments/fallbackTimerKey';
import { endPaymentCountdown } from '../../customer/payments/paymentWait';
import { getPromotions } from '../../shop/catalogue/promotions';
import { deliveryActions, deliveryState } from '../../store';
import { catchUp } from './handleSwitchToForeground';
import { handleUserAuthentication } from './handleUserAuthentication';
import { routeToChooseLocation, routeToEditProducts, routeToHome, routeToOnboardingError } from './outcomes';
import { unregisterPushToken } from './pushRegistration';
import { raiseMislinkTicket } from './raiseMislinkTicket';
import { refreshDataAndRedirectUser } from './refreshDataAndRedirectUser';
import { resolveDeliveryContext } from './resolveDeliveryContext';
import { retryOrSignOut } from './retryOrSignOut';
import { sharedMethods } from './sharedMethods';
import { startFromLastVisit } from './startFromLastVisit';
import type { StartUpRun } from './startUpRun';

/** Makes the shop ready for a signed-in customer, and opens the page where they go on. Says what starts when. */
export async function startUp(run: StartUpRun): Promise<void> {
  registerMethods(sharedMethods);
  whenSigningOut(unregisterPushToken);
  whenSigningOut(clearAllTimeouts);

  showLoader(run);

  // The screen also shows when a lost network is back: then all has been loaded before, and may have changed.
  if (deliveryState().app.splashFetchCompleted) {
    getPromotions();
    retryFailedLoads();
    const caughtUp = catchUp();
    const amendedOrder = findOrderToEdit() && (await caughtUp) ? findOrderToEdit() : undefined;
    if (amendedOrder) return routeToEditProducts(run, amendedOrder);
    routeToHome(run);
    return endPaymentCountdown(PaymentsFallbackTimerKey.OrderAmendment);
  }
  awaitFirstPage();

  const authentication = retryOrSignOut(run, 'handleUserAuthentication', handleUserAuthentication);
  startFromLastVisit(run);

  const customer = await authentication;
  if (!customer) return;
  if (customer === 'mislinked') return routeToOnboardingError(run, await raiseMislinkTicket(run));

  const storeContexts = await retryOrSignOut(run, 'resolveDeliveryContext', () =>
    resolveDeliveryContext(run, customer),
  );
  if (!storeContexts) return;
  // Without any, those of the last visit go too.
  deliveryActions().catalogue.updateStoreContexts(storeContexts.length ? storeContexts : null);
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
