import type { StoreContext } from 'kad-contracts/catalogue';
import type { CustomerProfile } from 'kad-contracts/customer';
import type { Order } from 'kad-contracts/orders';
import {
  afterFirstPage,
  getStore,
  limitWait,
  safeNavigate,
  signOut,
  type UserProfile,
  userHasInactiveOrNoLoyaltyCards,
  whenScreenIsFree,
} from 'kad-engine';
import { setupCarts } from '../../customer/cart/confirmedCarts';
import { findOrderToEdit } from '../../customer/orders/amendment/stage';
import { OrderService } from '../../customer/orders/OrderService';
import { findAmendedOrder } from '../../customer/orders/status';
import { retrieveUserAccount } from '../../customer/payments/account';
import { FeatureFlagKey } from '../../session/flags';
import { isUserFeatureFlagEnabled } from '../../session/selectors';
import { getAuthTokensState } from '../../session/signedIn';
import { getPromotions } from '../../shop/catalogue/promotions';
import { loadFirstSlots } from '../../shop/slots/DeliverySlotService';
import { deliveryActions, deliveryState } from '../../store';
import { log, reportException } from './log';
import { routeToEditProducts, routeToHome } from './outcomes';
import { registerPushToken } from './pushRegistration';
import { isAbandoned, type StartUpRun } from './startUpRun';

/** Opens Home, or the order that the customer was changing, as soon as it is known which, and loads what they show. */
export async function refreshDataAndRedirectUser(
  run: StartUpRun,
  customer: CustomerProfile,
  storeContexts: StoreContext[],
): Promise<void> {
  deliveryActions().app.updateSplashFetchCompleted(true);
  let shopLoads: Promise<unknown> | undefined;
  let amendedOrder: Order | undefined;
  // Home opens without what hangs, and gets it later.
  const waitForIdentity = limitWait();
  const waitForShop = limitWait();
  try {
    const identity = await waitForIdentity(Promise.resolve(run.identity));
    if (isAbandoned(run)) return;
    // Judge only by a fresh profile: the one stored at sign-in lacks the card that the sign-in has just added.
    // A profile that says nothing about cards isn't one without a card.
    if (identity?.loyaltyCards && userHasInactiveOrNoLoyaltyCards(identity)) return signOutToAddCard(identity);

    getStore()?.getActions().auth.updateUserProfile({ storeContexts });
    run.offers ??= getPromotions();
    run.orders ??= OrderService.getOrderGroupsAndCommitToStore('Splash');
    const showsSlotsV2 = isUserFeatureFlagEnabled(FeatureFlagKey.EnableSlotDisplayV2);
    shopLoads = waitForShop(Promise.all([showsSlotsV2 && loadFirstSlots(), setupCarts()]));
    afterFirstPage(() => {
      retrieveUserAccount();
      run.getUserFavouriteProductsAndCommitToStore();
      registerPushToken(customer);
      run.refreshData(getAuthTokensState()?.accessToken ?? '');
    });

    await waitForShop(run.orders);
    // Read from the store: when the socket has just loaded the groups, the loader answers with none.
    amendedOrder = findAmendedOrder(deliveryState().orders.orderGroups);
    if (amendedOrder) await shopLoads;
    if (amendedOrder && !showsSlotsV2) await waitForShop(loadFirstSlots());
  } catch (error) {
    reportException('refreshDataAndRedirectUser', error);
  }
  if (isAbandoned(run)) return;
  if (amendedOrder) return routeToEditProducts(run, amendedOrder);
  routeToHome(run, shopLoads);
  openLateOrderToEdit();
}

/** When the orders have failed to load until now, the customer is busy elsewhere by the time they come. */
async function openLateOrderToEdit() {
  await OrderService.loadOrderGroupsNow.untilLoaded();
  if (!findOrderToEdit()) return;
  const open = () => {
    const order = findOrderToEdit();
    if (order) safeNavigate('kad-module-rushko-EditProducts', { order, previousPageName: 'SplashScreen' });
  };
  whenScreenIsFree(open, { opensPage: true });
}

/** The next sign-in adds the missing card. */
function signOutToAddCard({ loyaltyCards }: UserProfile) {
  log.info('User has inactive or no loyalty cards, logging out to allow card addition during onboarding', {
    loyaltyCardsCount: loyaltyCards?.cards?.length ?? 0,
  });
  signOut();
}
