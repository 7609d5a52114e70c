import type { PaidTier } from 'kad-contracts/plan';
import { getStore, hasPromoCodes, KudoSavingsPlusAPI } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { currentSession, getUserProfileState } from '../profile';

export const storedPlan = () => getUserProfileState()?.kudoSavingsPlus;

/** Loads the plan and stores it, without a loader or a dialog. Undefined when the services did not tell. */
export async function lookUpPlan(): Promise<PaidTier | undefined> {
  const { result } = await KudoSavingsPlusAPI.getUserProfile(MODULE_ID, currentSession().accessToken, hasPromoCodes());
  if (!result?.response) return undefined;
  const plan = result.response.kudoSavingsPlus;
  getStore()?.getActions().auth.setUserKudoSavingsPlus(plan);
  return plan ?? {};
}
