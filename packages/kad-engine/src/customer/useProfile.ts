import { useState } from 'react';
import { logger } from '../diagnostics/logger';
import { ask } from '../dialogs/ask';
import { withLoader } from '../loader/withLoader';
import { arePromoCodesEnabled } from '../loyalty/arePromoCodesEnabled';
import { KudoSavingsPlusAPI } from '../loyalty/loyaltyApi';
import type { UserProfile } from '../store/auth';
import { useStoreActions } from '../store/hooks';
import type { Tokens } from '../store/tokens';
import { AuthAPI } from './AuthAPI';
import { endExpiredSession } from './endExpiredSession';
import { rememberCustomer } from './rememberCustomer';

interface ProfileRequest extends Partial<Tokens> {
  accessToken: string;
  moduleId: string;
}

const category = 'auth/kad-engine';
const tail = (token = '') => token.slice(-5);

/** Loads the signed-in customer's records from the services. */
export function useProfile() {
  const { auth, ui } = useStoreActions((actions) => actions);
  const [userProfile, setUserProfile] = useState<UserProfile>();

  async function getUserProfile(request: ProfileRequest): Promise<UserProfile | undefined> {
    const { accessToken, refreshToken, expiresIn, moduleId } = request;
    const attributes = { category, accessToken: tail(accessToken), moduleId };
    logger.info('useProfile: Fetching user profile(DSL) /ZA/users', attributes);
    const isSameCustomer = rememberCustomer();
    const response = await AuthAPI.getUserProfile(accessToken, moduleId);
    if (!isSameCustomer()) return undefined;
    if (response.ok) {
      logger.info('useProfile: User profile (DSL) fetched successfully', attributes);
      const user = response.result.response?.user;
      setUserProfile(user && { ...user });
      return user;
    }
    logger.error('useProfile: User profile (DSL) fetch failed', {
      ...attributes,
      errorMessage: response.error?.message ?? response.warning,
      refreshToken: tail(refreshToken),
      expiresIn,
    });
    if (String(response.error?.response?.data?.exception).includes('expired')) {
      const errorMessage = 'Token used or expired';
      logger.warn('useProfile: Session expired, forcing logout', { ...attributes, errorMessage });
      ui.toggleLoader(false);
      endExpiredSession();
    }
    return undefined;
  }

  async function getFeatureFlags(request: { accessToken: string; uid: string; moduleId: string }): Promise<void> {
    const { accessToken, uid, moduleId } = request;
    const attributes = { category, accessToken: tail(accessToken), moduleId };
    logger.info('useProfile: Fetching feature flags via getUserProfileV2', attributes);
    const isSameCustomer = rememberCustomer();
    const response = await AuthAPI.getUserProfileV2(uid, accessToken, moduleId);
    const flags = response.result?.userProfile?.userSegment;
    if (!flags || !isSameCustomer()) return;
    logger.info('useProfile: Feature flags via getUserProfileV2 fetched successfully', attributes);
    auth.setFeatureFlags(flags);
  }

  const getUserKudoSavingsProfile = async (moduleId: string, accessToken: string): Promise<void> => {
    const isSameCustomer = rememberCustomer();
    const response = await withLoader(() =>
      KudoSavingsPlusAPI.getUserProfile(moduleId, accessToken, arePromoCodesEnabled()),
    );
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
