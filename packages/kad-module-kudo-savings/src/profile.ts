import { getStore, useStoreState } from 'kad-engine';
import type { FeatureFlags } from './constants';

const getAuthTokensState = () => getStore()?.getState().tokens;

export const getUserProfileState = () => getStore()?.getState().auth.userProfile;

/** A switch of the signed-in customer. The engine's `useFeatureFlag` reads the app's configuration. */
export const useCustomerFlag = (name: FeatureFlags) =>
  useStoreState(({ auth }) => Boolean(auth.userProfile.featureFlags?.[name]));

/** What the calls say of who is signed in at this moment. */
export function currentSession() {
  const { uid = '', userId = '', customerId = '' } = getUserProfileState() ?? {};
  return { uid, userId, customerId, accessToken: getAuthTokensState()?.accessToken ?? '' };
}
