import { loadEntitlements, useLoad } from 'kad-engine';
import { useKsPlusSubscriptionStatus } from '../../plan/useSubscriptionStatus';

/** They belong to a term of the plan, so each term loads them anew. */
export function useEntitlements(enabled: boolean) {
  const { subscription } = useKsPlusSubscriptionStatus();
  return useLoad(['entitlements', subscription?.subscriptionStatus, subscription?.currentTermEnd], loadEntitlements, {
    enabled,
  });
}
