import type { PaidTier } from 'kad-contracts/plan';
import { withSpan } from 'kad-platform/crash-reporting';
import { ENGINE_MODULE_ID } from '../constants';
import { rememberCustomer } from '../customer/rememberCustomer';
import type { LoyaltyData, UserProfile } from '../store/auth';
import { useStoreActions } from '../store/hooks';
import { arePromoCodesEnabled } from './arePromoCodesEnabled';
import { isSubscriptionActive } from './isSubscriptionActive';
import { EntitlementsAPI, KudoSavingsPlusAPI, LifeTimeSavingsAPI } from './loyaltyApi';

/** Reloads what the app knows of the customer's loyalty. A part that can't be loaded stays as it was. */
export function useDataRefresh() {
  const { updateUserProfile, setKSData } = useStoreActions((actions) => actions.auth);

  async function refreshData(accessToken: string, profile: UserProfile): Promise<LoyaltyData> {
    const isSameCustomer = rememberCustomer();
    const useBFF = arePromoCodesEnabled(profile);
    const loaded: LoyaltyData = {};
    // Stored as it comes: a page may load the same part anew meanwhile, and has the newer one.
    const take = (part: LoyaltyData) => {
      if (!isSameCustomer()) return;
      Object.assign(loaded, part);
      setKSData(part);
    };

    const paidTier = await withSpan('ksplus profile', () =>
      KudoSavingsPlusAPI.getUserProfile(ENGINE_MODULE_ID, accessToken, useBFF),
    );
    if (paidTier.result?.response && isSameCustomer()) {
      const { kudoSavingsPlus = {}, firstName, lastName, email, mobileNumber } = paidTier.result.response;
      take({ kudoSavingsPlus });
      updateUserProfile({ firstName, lastName, email, mobileNumber });
      if (hasUnusedDiscount(kudoSavingsPlus)) {
        const entitlements = await withSpan('ks+ entitlement', () =>
          EntitlementsAPI.getUserEntitlement(profile.customerId ?? '', ENGINE_MODULE_ID, accessToken, useBFF),
        );
        if (entitlements.result?.response) take({ entitlements: entitlements.result.response });
      }
    }

    if (!isSameCustomer()) return {};
    const savings = await withSpan('lifetime savings', () => LifeTimeSavingsAPI.getLifeTimeSavingsBalance(accessToken));
    if (savings.result?.response) take({ lifeTimeSavings: savings.result.response });
    return isSameCustomer() ? loaded : {};
  }

  return { refreshData };
}

/** Entitlements are loaded only for an active subscription whose discount is still unused. */
const hasUnusedDiscount = (paidTier: PaidTier) =>
  isSubscriptionActive(paidTier?.subscriptions?.[0]) === 'active' && paidTier?.savings?.discountRedeemed === false;
