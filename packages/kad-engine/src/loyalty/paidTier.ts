import type { LoyaltyEntitlement, PaidTierProfile } from 'kad-contracts/gateway';
import type { PaidTier } from 'kad-contracts/plan';
import { handleApiError, handleApiSuccess } from '../calls/results';
import type { APIResponse } from '../calls/types';
import { ENGINE_MODULE_ID } from '../constants';
import { keepNewest } from '../loading/keepNewest';
import { withRetries } from '../loading/withRetries';
import { getStore } from '../store/holder';
import { arePromoCodesEnabled } from './arePromoCodesEnabled';
import { EntitlementsAPI, KudoSavingsPlusAPI } from './loyaltyApi';

// Whoever loads the plan or its entitlements does it here: many pages ask, and the customer pays, stops and switches
// while an answer is on its way.

const session = () => {
  const { auth, tokens } = getStore()?.getState() ?? {};
  return { uid: auth?.userProfile.customerId || auth?.uid || '', accessToken: tokens?.accessToken ?? '' };
};

const expectPlan = keepNewest((plan: PaidTier) => {
  const auth = getStore()?.getActions().auth;
  // Every change of the stored profile makes the app ask for a client token.
  const stored = getStore()?.getState().auth.userProfile.kudoSavingsPlus;
  if (JSON.stringify(plan) !== JSON.stringify(stored)) auth?.setUserKudoSavingsPlus(plan);
});

const expectEntitlements = keepNewest((entitlements: LoyaltyEntitlement[]) =>
  getStore()?.getActions().auth.setKudoSavingsEntitlements(entitlements),
);

/** The plan goes into the store. The names, the number and the e-mail address beside it are the caller's. */
export const loadPaidTier = withRetries(async (): Promise<APIResponse<PaidTierProfile>> => {
  const keepPlan = expectPlan();
  const response = await KudoSavingsPlusAPI.getUserProfile(
    ENGINE_MODULE_ID,
    session().accessToken,
    arePromoCodesEnabled(),
  );
  if (!response.ok) return response;
  const profile = response.result.response;
  if (!profile) return handleApiError({ message: 'The answer holds no profile' });
  keepPlan(profile.kudoSavingsPlus ?? {});
  return handleApiSuccess(profile);
});

export async function loadEntitlementsOf(uid: string): Promise<APIResponse<LoyaltyEntitlement[]>> {
  const keepLoaded = expectEntitlements();
  const { accessToken } = session();
  const response = await EntitlementsAPI.getUserEntitlement(uid, ENGINE_MODULE_ID, accessToken, arePromoCodesEnabled());
  if (!response.ok) return response;
  const entitlements = response.result.response ?? [];
  keepLoaded(entitlements);
  return handleApiSuccess(entitlements);
}

export const loadEntitlements = () => loadEntitlementsOf(session().uid);

/** After the customer has changed one. */
export const keepEntitlements = (entitlements: LoyaltyEntitlement[]) => expectEntitlements()(entitlements);
