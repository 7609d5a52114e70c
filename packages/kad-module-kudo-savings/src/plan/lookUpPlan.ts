import type { PaidTier } from 'kad-contracts/plan';
import {
  type APIResponse,
  getStore,
  handleApiError,
  handleApiSuccess,
  hasPromoCodes,
  KudoSavingsPlusAPI,
} from 'kad-engine';
import { MODULE_ID } from '../constants';
import { currentSession, getUserProfileState } from '../profile';

export const storedPlan = () => getUserProfileState()?.kudoSavingsPlus;

/** Loads the plan and stores it. */
export async function loadPlan(): Promise<APIResponse<PaidTier>> {
  const { accessToken } = currentSession();
  const response = await KudoSavingsPlusAPI.getUserProfile(MODULE_ID, accessToken, hasPromoCodes());
  if (!response.ok) return response;
  if (!response.result.response) return handleApiError({ message: 'The answer holds no profile' });
  const plan = response.result.response.kudoSavingsPlus ?? {};
  getStore()?.getActions().auth.setUserKudoSavingsPlus(plan);
  return handleApiSuccess(plan);
}

/** Undefined when the services did not tell. */
export const lookUpPlan = async () => (await loadPlan()).result ?? undefined;
