import type { LoyaltyEntitlement } from 'kad-contracts/gateway';
import type { PaidTier } from 'kad-contracts/plan';
import {
  type APIResponse,
  arePromoCodesEnabled,
  EntitlementsAPI,
  getStore,
  handleApiError,
  handleApiSuccess,
  KudoSavingsPlusAPI,
} from 'kad-engine';
import { MODULE_ID } from '../constants';
import { currentSession, getUserProfileState } from '../profile';

export const storedPlan = () => getUserProfileState()?.kudoSavingsPlus;

// Without a loader or a dialog. What the services tell goes into the store.

export async function loadPlan(): Promise<APIResponse<PaidTier>> {
  const { accessToken } = currentSession();
  const response = await KudoSavingsPlusAPI.getUserProfile(MODULE_ID, accessToken, arePromoCodesEnabled());
  if (!response.ok) return response;
  if (!response.result.response) return handleApiError({ message: 'The answer holds no profile' });
  const plan = response.result.response.kudoSavingsPlus ?? {};
  getStore()?.getActions().auth.setUserKudoSavingsPlus(plan);
  return handleApiSuccess(plan);
}

/** Undefined when the services did not tell. */
export const lookUpPlan = async () => (await loadPlan()).result ?? undefined;

export async function loadEntitlements(): Promise<APIResponse<LoyaltyEntitlement[]>> {
  const { customerId, accessToken } = currentSession();
  const response = await EntitlementsAPI.getUserEntitlement(customerId, MODULE_ID, accessToken, arePromoCodesEnabled());
  if (!response.ok) return response;
  const entitlements = response.result.response ?? [];
  getStore()?.getActions().auth.setKudoSavingsEntitlements(entitlements);
  return handleApiSuccess(entitlements);
}
