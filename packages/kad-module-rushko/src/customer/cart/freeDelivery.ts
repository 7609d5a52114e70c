import { getStore, type IStoreState, isSubscriptionActive } from 'kad-engine';
import type { serviceOptionId } from '../../serviceOptions';
import { type DeliveryState, deliveryActions, deliveryState } from '../../store';
import { cartApi } from './api';

// Members of the paid loyalty tier get free delivery from a certain cart total. Views read the selectors.

const selectSubscription = (state?: IStoreState) => state?.auth.userProfile?.kudoSavingsPlus?.subscriptions?.[0];

export const selectHasActiveKudoSavingsPlus = (state?: IStoreState) =>
  isSubscriptionActive(selectSubscription(state)) === 'active';

/** In rands; nothing while the values have not been loaded. */
export function selectFreeDeliveryAmount({ app }: DeliveryState, option?: serviceOptionId): number | undefined {
  const amount = app.kudoSavingsPlusBanner?.find((value) => value.serviceOptionId === option)?.amount;
  const rands = Number.parseFloat(String(amount));
  return Number.isNaN(rands) ? undefined : rands;
}

export const kudoSavingsPlusStatus = () => selectSubscription(getStore()?.getState())?.subscriptionStatus;

export const hasActiveKudoSavingsPlus = () => selectHasActiveKudoSavingsPlus(getStore()?.getState());

/** The total is in rands. */
export function userQualifiesForKudoPlusFreeDelivery(cart: { serviceOptionId: serviceOptionId; cartTotal?: number }) {
  const amount = selectFreeDeliveryAmount(deliveryState(), cart.serviceOptionId);
  return hasActiveKudoSavingsPlus() && amount !== undefined && (cart.cartTotal ?? 0) >= amount;
}

export async function getKudoSavingsBannerValues(): Promise<void> {
  const { result } = await cartApi.getKudoSavingsPlusBasketBanner();
  if (result) deliveryActions().app.updateKudoSavingsPlusBanner(Object.values(result));
}
