import { getStore, whenSigningOut } from 'kad-engine';
import { getAppStoreState, rushkoActions, rushkoState } from '../store/access';
import { clearAllTimeouts } from '../timers';
import { handleUserAuthentication } from './handleUserAuthentication';
import { loadShop } from './loadShop';
import { leaveOrderMessages } from './orderMessages';
import { routeToChooseLocation, routeToEditProducts, routeToHome } from './outcomes';
import { resolveDeliveryContext } from './resolveDeliveryContext';
import { untilDone } from './untilDone';
import type { Visit } from './visit';

/** Makes the shop ready for a signed-in customer, then opens the page where they go on. */
export async function startUp(visit: Visit): Promise<void> {
  whenSigningOut(leaveOrderMessages);
  whenSigningOut(clearAllTimeouts);

  // The screen also shows when a lost network is back: then everything is there already.
  const known = rushkoState()?.userStoreState.data.user;
  if (known && getAppStoreState()?.splashFetchCompleted) return openHome(visit);

  getStore()?.getActions().ui.toggleLoader({ isVisible: true, isHandshake: true });
  const leaveHalfway = () => {
    getStore()?.getActions().ui.toggleLoader(false);
    rushkoActions()?.appStoreState.updateSplashFetchCompleted(false);
  };
  visit.signal.addEventListener('abort', leaveHalfway);

  const authenticate = (isRetry: boolean) => handleUserAuthentication(visit, isRetry);
  const customer = known ?? (await untilDone(visit, 'handleUserAuthentication', authenticate));
  if (customer === 'stopped') return;

  const storeContexts = await untilDone(visit, 'resolveDeliveryContext', () => resolveDeliveryContext(visit, customer));
  if (storeContexts === 'stopped') return;

  const amendedOrder = storeContexts.length ? await loadShop(visit, customer, storeContexts) : undefined;
  if (amendedOrder === 'stopped') return;

  visit.signal.removeEventListener('abort', leaveHalfway);
  if (!storeContexts.length) routeToChooseLocation(visit.navigation);
  else if (amendedOrder) routeToEditProducts(visit.navigation, amendedOrder);
  else openHome(visit);
}

function openHome({ navigation, getPromotions }: Visit) {
  getPromotions();
  routeToHome(navigation);
}
