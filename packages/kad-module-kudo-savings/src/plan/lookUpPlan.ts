import type { PaidTier } from 'kad-contracts/plan';
import { type APIResponse, handleApiSuccess, loadPaidTier } from 'kad-engine';
import { getUserProfileState } from '../profile';

export const storedPlan = () => getUserProfileState()?.kudoSavingsPlus;

/** Without a loader or a dialog. What the services tell goes into the store. */
export async function loadPlan(): Promise<APIResponse<PaidTier>> {
  const response = await loadPaidTier();
  return response.ok ? handleApiSuccess(response.result.kudoSavingsPlus ?? {}) : response;
}

/** Undefined when the services did not tell. */
export const lookUpPlan = async () => (await loadPlan()).result ?? undefined;
