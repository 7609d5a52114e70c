import type { KsPlusSubscription, PaidTier } from 'kad-contracts/plan';
import { useStoreState } from 'kad-engine';
import { SubscriptionStatus } from '../constants';

const NO_SUBSCRIPTION: KsPlusSubscription = {};

/** Undefined while the plan is not known; without fields for a customer who never had it. */
export const subscriptionOf = (plan: PaidTier | undefined) => plan && (plan.subscriptions?.[0] ?? NO_SUBSCRIPTION);

/** Each flag is true only when it is known to be. */
export function subscriptionFlags(subscription: KsPlusSubscription | undefined) {
  const subscriptionStatus = subscription?.subscriptionStatus;
  const neverSubscribed = subscription !== undefined && Object.keys(subscription).length === 0;
  const isActive = subscriptionStatus === SubscriptionStatus.Active;
  const isNonRenewing = subscriptionStatus === SubscriptionStatus.NonRenewing;
  const isCancelled = subscriptionStatus === SubscriptionStatus.Cancelled;
  const isStopped = isCancelled || isNonRenewing;
  return {
    subscription,
    subscriptionStatus,
    neverSubscribed,
    isActive,
    isNonRenewing,
    isCancelled,
    isKsPlusSubscriber: isActive || isNonRenewing,
    canReactivate: isStopped,
    canUsePromoCodes: isActive,
    shouldShowReactivateOnly: isStopped,
    scheduledCancellationDate: isNonRenewing ? subscription?.currentTermEnd : undefined,
    hasAppliedPromoCode: Boolean(subscription?.couponItems?.length),
    showUpgradeBanner: neverSubscribed || isStopped,
  };
}

export const statusOf = (plan: PaidTier | undefined) => subscriptionFlags(subscriptionOf(plan));

export function useKsPlusSubscriptionStatus() {
  return subscriptionFlags(useStoreState(({ auth }) => subscriptionOf(auth.userProfile.kudoSavingsPlus)));
}

export const useIsKsPlusSubscriber = () =>
  useStoreState(({ auth }) => statusOf(auth.userProfile.kudoSavingsPlus).isKsPlusSubscriber);
