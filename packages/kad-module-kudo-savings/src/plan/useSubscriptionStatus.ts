import type { KsPlusSubscription, PaidTier } from 'kad-contracts/plan';
import { useStoreState } from 'kad-engine';
import { SubscriptionStatus } from '../constants';

export const subscriptionOf = (plan?: PaidTier | null) => plan?.subscriptions?.[0];

export function subscriptionFlags(subscription?: KsPlusSubscription) {
  const subscriptionStatus = subscription?.subscriptionStatus;
  const hasSubscription = Object.keys(subscription ?? {}).length > 0;
  const isActive = subscriptionStatus === SubscriptionStatus.Active;
  const isNonRenewing = subscriptionStatus === SubscriptionStatus.NonRenewing;
  const isCancelled = subscriptionStatus === SubscriptionStatus.Cancelled;
  const isStopped = isCancelled || isNonRenewing;
  return {
    subscription,
    subscriptionStatus,
    hasSubscription,
    isActive,
    isNonRenewing,
    isCancelled,
    isKsPlusSubscriber: isActive || isNonRenewing,
    canReactivate: isStopped,
    canUsePromoCodes: isActive,
    shouldShowReactivateOnly: isStopped,
    scheduledCancellationDate: isNonRenewing ? subscription?.currentTermEnd : undefined,
    hasAppliedPromoCode: Boolean(subscription?.couponItems?.length),
    showUpgradeBanner: !hasSubscription || isStopped,
  };
}

export const statusOf = (plan?: PaidTier | null) => subscriptionFlags(subscriptionOf(plan));

export function useKsPlusSubscriptionStatus() {
  return subscriptionFlags(useStoreState(({ auth }) => subscriptionOf(auth.userProfile.kudoSavingsPlus)));
}

export const useIsKsPlusSubscriber = () =>
  useStoreState(({ auth }) => statusOf(auth.userProfile.kudoSavingsPlus).isKsPlusSubscriber);
