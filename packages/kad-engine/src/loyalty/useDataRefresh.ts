import type { PaidTier } from 'kad-contracts/plan';
import { withSpan } from 'kad-platform/crash-reporting';
import { rememberCustomer } from '../customer/rememberCustomer';
import type { LoyaltyData } from '../store/auth';
import { getStore } from '../store/holder';
import { useStoreActions } from '../store/hooks';
import { isSubscriptionActive } from './isSubscriptionActive';
import { LifeTimeSavingsAPI } from './loyaltyApi';
import { loadEntitlementsOf, loadPaidTier } from './paidTier';

/** Reloads what the app knows of the customer's loyalty. A part that can't be loaded stays as it was. */
export function useDataRefresh() {
  const { updateUserProfile, setLifeTimeSavings } = useStoreActions((actions) => actions.auth);

  async function refreshData(accessToken: string): Promise<LoyaltyData> {
    const isSameCustomer = rememberCustomer();
    const loaded: LoyaltyData = {};
    const paidTier = await withSpan('ksplus profile', loadPaidTier.join);
    if (paidTier.ok && isSameCustomer()) {
      const { kudoSavingsPlus = {}, firstName, lastName, email, mobileNumber } = paidTier.result;
      loaded.kudoSavingsPlus = kudoSavingsPlus;
      updateUserProfile({ firstName, lastName, email, mobileNumber });
      if (hasUnusedDiscount(kudoSavingsPlus)) {
        const entitlements = await withSpan('ks+ entitlement', () =>
          loadEntitlementsOf(getStore()?.getState().auth.uid ?? ''),
        );
        if (entitlements.ok) loaded.entitlements = entitlements.result;
      }
    }

    if (!isSameCustomer()) return {};
    const savings = await withSpan('lifetime savings', () => LifeTimeSavingsAPI.getLifeTimeSavingsBalance(accessToken));
    if (!isSameCustomer()) return {};
    if (savings.result?.response) {
      loaded.lifeTimeSavings = savings.result.response;
      setLifeTimeSavings(loaded.lifeTimeSavings);
    }
    return loaded;
  }

  return { refreshData };
}

/** Entitlements are loaded only for an active subscription whose discount is still unused. */
const hasUnusedDiscount = (paidTier: PaidTier) =>
  isSubscriptionActive(paidTier?.subscriptions?.[0]) === 'active' && paidTier?.savings?.discountRedeemed === false;
