/*
 * Gives a component functions that load the customer's records, and keeps the results in two
 * places: the profile in the component's own state, feature flags and savings data in the store's
 * auth part. The two functions that write to the store take a check from rememberCustomer before
 * they send and ask it again once the answer is in, so an answer meant for another customer is
 * dropped.
 */
import { useState } from 'react';
import { logger } from '../diagnostics/logger';
import { ask } from '../dialogs/ask';
import { withLoader } from '../loader/withLoader';
import { arePromoCodesEnabled } from '../loyalty/arePromoCodesEnabled';
import { KudoSavingsPlusAPI } from '../loyalty/loyaltyApi';
import type { UserProfile } from '../store/auth';
import { useStoreActions } from '../store/hooks';
import { AuthAPI } from './AuthAPI';
import { fetchUserProfile, type ProfileRequest, tokenTail } from './identityProfile';
import { rememberCustomer } from './rememberCustomer';

const category = 'auth/kad-engine';

/** Loads the signed-in customer's records from the services. */
export function useProfile() {
  const auth = useStoreActions((actions) => actions.auth);
  const [userProfile, setUserProfile] = useState<UserProfile>();

  async function getUserProfile(request: ProfileRequest): Promise<UserProfile | undefined> {
    const user = await fetchUserProfile(request);
    // The copy is a new object, so React rerenders even if the fetch hands back the same object as
    // before. Without a user, the last profile stays.
    if (user) setUserProfile({ ...user });
    return user;
  }

  async function getFeatureFlags(request: { accessToken: string; uid: string; moduleId: string }): Promise<void> {
    const { accessToken, uid, moduleId } = request;
    const attributes = { category, accessToken: tokenTail(accessToken), moduleId };
    logger.info('useProfile: Fetching feature flags via getUserProfileV2', attributes);
    // Must come before the await: taken afterwards, it would remember whoever is signed in by
    // then.
    const isSameCustomer = rememberCustomer();
    const response = await AuthAPI.getUserProfileV2(uid, accessToken, moduleId);
    const flags = response.result?.userProfile?.userSegment;
    // An answer without flags leaves those in the store as they are.
    if (!flags || !isSameCustomer()) return;
    logger.info('useProfile: Feature flags via getUserProfileV2 fetched successfully', attributes);
    auth.setFeatureFlags(flags);
  }

  /** Nothing uses it yet. */
  const getUserKudoSavingsProfile = async (moduleId: string, accessToken: string): Promise<void> => {
    const isSameCustomer = rememberCustomer();
    const response = await withLoader(() =>
      KudoSavingsPlusAPI.getUserProfile(moduleId, accessToken, arePromoCodesEnabled()),
    );
    // Stands before the failure branch too, so that another customer doesn't get the retry dialog.
    if (!isSameCustomer()) return;
    if (response.ok) {
      auth.setUserKudoSavingsPlus(response.result.response?.kudoSavingsPlus ?? {});
      return;
    }
    ask({
      title: 'There was an error fetching your k-plus profile.',
      message: "We couldn't load your Kudo Savings Plus profile. Please try again.",
      primary: ['Retry', () => getUserKudoSavingsProfile(moduleId, accessToken)],
      secondary: ['Cancel'],
    });
  };

  return { userProfile, getUserProfile, getFeatureFlags, getUserKudoSavingsProfile };
}
