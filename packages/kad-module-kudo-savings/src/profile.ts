import { getStore, useStoreState } from 'kad-engine';
import type { FeatureFlags } from './constants';

const getAuthTokensState = () => getStore()?.getState().tokens;

export const getUserProfileState = () => getStore()?.getState().auth.userProfile;

export const useFeatureFlag = (name: FeatureFlags) =>
  useStoreState(({ auth }) => Boolean(auth.userProfile.featureFlags?.[name]));

/** What the calls say of who is signed in at this moment. */
export function currentSession() {
  const { uid = '', userId = '', customerId = '' } = getUserProfileState() ?? {};
  return { uid, userId, customerId, accessToken: getAuthTokensState()?.accessToken ?? '' };
}
