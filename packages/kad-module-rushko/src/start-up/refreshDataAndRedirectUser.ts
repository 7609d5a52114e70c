/*
 * Covers the last stretch of the start-up, from known stores to an open page. The identity profile
 * decides first whether the customer is signed out to add a card. Otherwise refreshData puts
 * stores and profile in place and runs the loads, and the order it finds decides between the edit
 * page and Home. An error is reported and leads Home, while a visit that is over opens nothing.
 */
import { getStore, signOut, type UserProfile } from 'kad-engine';
import { mapToStoreServiceInfo, type StoreContext } from '../addresses/storeContexts';
import { FeatureFlagKey } from '../constants/flags';
import { OrderStatusCodes } from '../constants/orders';
import { OrderService } from '../orders/OrderService';
import type { Order } from '../orders/records';
import { userHasInactiveOrNoLoyaltyCards } from '../payments/loyaltyCards';
import { DeliverySlotService } from '../slots/DeliverySlotService';
import { getAuthTokensState, rushkoActions } from '../store/access';
import { isUserFeatureFlagEnabled } from '../store/selectors';
import type { CustomerProfile } from '../store/user';
import { log, reportException } from './log';
import { joinOrderMessages } from './orderMessages';
import { routeToEditProducts, routeToHome } from './outcomes';
import { isOver, type Visit } from './visit';

/** Loads what the shop needs and opens Home, or the order that the customer was changing. */
export async function refreshDataAndRedirectUser(
  visit: Visit,
  customer: CustomerProfile,
  storeContexts: StoreContext[],
): Promise<void> {
  // While this is set, startUp skips its steps and opens Home, even if the loads below are still
  // running.
  rushkoActions()?.appStoreState.updateSplashFetchCompleted(true);
  let amendedOrder: Order | undefined;
  try {
    // The load began during authentication and may still be under way. If it rejects, refreshData
    // is skipped and the customer reaches Home without these loads.
    const identity = await visit.identity;
    if (isOver(visit)) return;
    // Without an answer there is only the profile of the sign-in, which lacks the card that it has just added.
    if (identity && userHasInactiveOrNoLoyaltyCards(identity)) return signOutToAddCard(identity);
    amendedOrder = await refreshData(visit, customer, storeContexts);
  } catch (error) {
    reportException('refreshDataAndRedirectUser', error);
  }
  // Asked again because the loads take time, and a sign-out during them must not end on a shop
  // page.
  if (isOver(visit)) return;
  if (amendedOrder) routeToEditProducts(visit, amendedOrder);
  else routeToHome(visit);
}

/** The sign-in offers a card. */
function signOutToAddCard({ loyaltyCards }: UserProfile) {
  log.info('User has inactive or no loyalty cards, logging out to allow card addition during onboarding', {
    loyaltyCardsCount: loyaltyCards?.cards?.length ?? 0,
  });
  signOut();
}

/** Side by side. Gives the order that the customer was changing, if there is one. */
async function refreshData(visit: Visit, customer: CustomerProfile, storeContexts: StoreContext[]) {
  const store = getStore();
  store?.getActions().auth.updateUserProfile({ storeContexts });
  // Read only after the update above, so that the profile handed to refreshData can include the
  // new stores.
  const { uid: customerId, userProfile } = store?.getState().auth ?? {};
  visit.refreshData(getAuthTokensState()?.accessToken ?? '', { ...userProfile, customerId });

  const showsSlotsV2 = isUserFeatureFlagEnabled(FeatureFlagKey.EnableSlotDisplayV2);
  // Promise.all keeps the order of its list, so orders belongs to the first call whichever
  // finishes first. With V2 off, the second entry is a plain false, which passes through.
  const [orders] = await Promise.all([
    OrderService.getOrderGroupsAndCommitToStore('Splash'),
    showsSlotsV2 && DeliverySlotService.fetchAndStoreAllFirstAvailableDeliverySlots(),
    joinOrderMessages(customer),
    visit.setupCarts(),
    visit.retrieveUserAccount(),
    visit.getUserFavouriteProductsAndCommitToStore(),
  ]);
  const amendedOrder = orders.result
    ?.flatMap((group) => group.orders ?? [])
    .find(({ status }) => status?.code === OrderStatusCodes.AMENDING);
  // The edit page waits for these slots. If loading them rejects, the order found is lost with it
  // and the customer goes Home.
  if (amendedOrder && !showsSlotsV2) await loadFirstSlotsV1(visit, storeContexts);
  return amendedOrder;
}

async function loadFirstSlotsV1(visit: Visit, storeContexts: StoreContext[]) {
  const stores = storeContexts.map(mapToStoreServiceInfo);
  await visit.fetchFirstDeliverySlots(true, stores);
  await visit.fetchAndUpdateStoreDeliverySlots(true, stores, true);
}
