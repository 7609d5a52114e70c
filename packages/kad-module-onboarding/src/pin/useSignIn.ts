import { ask, logger, useProfile, useStoreActions } from 'kad-engine';
import type { SignInTokens } from '../api/useAuthAPI';
import { MODULE_ID, slightIssue } from '../constants';

const category = 'onboarding';

/** Keeps the tokens of a verified PIN and fetches the profile of their customer; nothing when it could not be had. */
export function useSignIn() {
  const updateTokens = useStoreActions((actions) => actions.tokens.updateTokens);
  const { getUserProfile } = useProfile();

  return async (answer?: SignInTokens, beforeProfile?: (accessToken: string) => Promise<void>) => {
    const { accessToken, refreshToken = '', expiresIn = 0 } = answer ?? {};
    if (!accessToken) return undefined;
    const tokens = { accessToken, refreshToken, expiresIn: Date.now() + expiresIn * 1000 };
    logger.info('OTP verification successful', { category, expiresIn: tokens.expiresIn });
    updateTokens(tokens);
    await beforeProfile?.(accessToken);

    const profile = await getUserProfile({ ...tokens, moduleId: MODULE_ID });
    if (profile) {
      logger.info('Fetched (DSL) user profile after OTP verification', { category });
      return profile;
    }
    logger.error('Failed to fetch (DSL) user profile after OTP verification', { category });
    ask({ ...slightIssue, primary: ['OK'] });
    return undefined;
  };
}
