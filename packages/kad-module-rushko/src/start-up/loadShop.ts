/*
 * Fills the store for one visit and tells the caller how that ended. It waits for the identity
 * profile, checks the loyalty cards in the store, then runs the remaining loads together. The
 * result is the order being changed, undefined when there is none or a load threw, or 'stopped'
 * when the visit is over or the customer was signed out here.
 */
import { getStore, signOut } from 'kad-engine';
import { mapToStoreServiceInfo, type StoreContext } from '../addresses/storeContexts';
import { FeatureFlagKey } from '../constants/flags';
import { OrderStatusCodes } from '../constants/orders';
import { OrderService } from '../orders/OrderService';
import type { Order } from '../orders/records';
import { userHasInactiveOrNoLoyaltyCards } from '../payments/loyaltyCards';
import { DeliverySlotService } from '../slots/DeliverySlotService';
import { getAuthTokensState, getUserProfileState, rushkoActions } from '../store/access';
import { isUserFeatureFlagEnabled } from '../store/selectors';
import type { CustomerProfile } from '../store/user';
import { log, reportException } from './log';
import { joinOrderMessages } from './orderMessages';
import { isOver, type Visit } from './visit';

/** Loads what Home needs, side by side. Gives the order that the customer was changing, if there is one. */
export async function loadShop(
  visit: Visit,
  customer: CustomerProfile,
  storeContexts: StoreContext[],
): Promise<Order | undefined | 'stopped'> {
  rushkoActions()?.appStoreState.updateSplashFetchCompleted(true);
  try {
    await visit.identity;
    if (isOver(visit)) return 'stopped';
    const auth = getStore()?.getActions().auth;
    auth?.updateUserProfile({ storeContexts });

    const profile = getUserProfileState() ?? {};
    if (userHasInactiveOrNoLoyaltyCards(profile)) {
      log.info('User has inactive or no loyalty cards, logging out to allow card addition during onboarding', {
        loyaltyCardsCount: profile.loyaltyCards?.cards?.length ?? 0,
      });
      signOut();
      return 'stopped';
    }

    const customerId = getStore()?.getState().auth.uid;
    visit.refreshData(getAuthTokensState()?.accessToken ?? '', { ...profile, customerId });

    // Read once, so that the V2 load and the V1 load further down can't both run if the flag
    // changes in between.
    const showsSlotsV2 = isUserFeatureFlagEnabled(FeatureFlagKey.EnableSlotDisplayV2);
    // Only the answer about the orders is used. The first rejection ends the wait and goes to the
    // catch, while the other calls run on.
    const [orders] = await Promise.all([
      OrderService.getOrderGroupsAndCommitToStore('Splash'),
      showsSlotsV2 && DeliverySlotService.fetchAndStoreAllFirstAvailableDeliverySlots(),
      joinOrderMessages(customer),
      visit.setupCarts(),
      visit.retrieveUserAccount(),
      visit.getUserFavouriteProductsAndCommitToStore(),
    ]);
    if (isOver(visit)) return 'stopped';

    // The first match wins and groups without orders count as empty: a group with none, then one
    // with A placed and B amending, gives B.
    const amendedOrder = orders.result
      ?.flatMap((group) => group.orders ?? [])
      .find(({ status }) => status?.code === OrderStatusCodes.AMENDING);
    if (amendedOrder && !showsSlotsV2) await loadFirstSlotsV1(visit, storeContexts);
    return isOver(visit) ? 'stopped' : amendedOrder;
  } catch (error) {
    reportException('loadShop', error);
    // A failed load is reported but doesn't stop the start-up; to the caller it looks the same as
    // no order being changed.
    return isOver(visit) ? 'stopped' : undefined;
  }
}

async function loadFirstSlotsV1(visit: Visit, storeContexts: StoreContext[]) {
  const stores = storeContexts.map(mapToStoreServiceInfo);
  // One after the other: if the first call rejects, the second never starts and the error reaches
  // the catch in loadShop.
  await visit.fetchFirstDeliverySlots(true, stores);
  await visit.fetchAndUpdateStoreDeliverySlots(true, stores, true);
}
