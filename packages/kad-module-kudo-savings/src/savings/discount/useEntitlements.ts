import { EntitlementsAPI, getStore, hasPromoCodes, useLoad } from 'kad-engine';
import { MODULE_ID } from '../../constants';
import { useKsPlusSubscriptionStatus } from '../../plan/useSubscriptionStatus';
import { currentSession } from '../../profile';

/** They belong to a term of the plan, so each term loads them anew. */
export function useEntitlements(enabled: boolean) {
  const { subscription } = useKsPlusSubscriptionStatus();
  return useLoad(['entitlements', subscription?.subscriptionStatus, subscription?.currentTermEnd], loadEntitlements, {
    enabled,
  });
}

async function loadEntitlements({ signal }: { signal: AbortSignal }) {
  const { customerId, accessToken } = currentSession();
  const response = await EntitlementsAPI.getUserEntitlement(customerId, MODULE_ID, accessToken, hasPromoCodes());
  if (response.ok && !signal.aborted) {
    getStore()
      ?.getActions()
      .auth.setKudoSavingsEntitlements(response.result.response ?? []);
  }
  return response;
}
