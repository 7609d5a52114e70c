import type { SignInTokens } from 'kad-contracts/gateway';
import { ask, getStore, logger, rememberCustomer, useProfile } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { slightIssue } from '../ui/slightIssue';
import { replaceProfile } from './unfinishedSignIn';

const category = 'onboarding';

/** Stores the tokens of a verified PIN and their customer's profile. Returns false when the profile could not be read. */
export function useSignIn() {
  const { getUserProfile } = useProfile();

  return async (verified: SignInTokens, beforeProfile?: (accessToken: string) => Promise<void>) => {
    const tokens = {
      accessToken: verified.accessToken ?? '',
      refreshToken: verified.refreshToken ?? '',
      expiresIn: Date.now() + (verified.expiresIn ?? 0) * 1000,
    };
    logger.info('OTP verification successful', { category, expiresIn: tokens.expiresIn });
    getStore()?.getActions().tokens.updateTokens(tokens);
    await beforeProfile?.(tokens.accessToken);

    const isSameCustomer = rememberCustomer();
    const profile = await getUserProfile({ ...tokens, moduleId: MODULE_ID });
    if (!profile) {
      logger.error('Failed to fetch (DSL) user profile after OTP verification', { category });
      // The customer has just been told that the session is over.
      if (isSameCustomer()) ask({ ...slightIssue(), primary: ['OK'] });
      return false;
    }
    logger.info('Fetched (DSL) user profile after OTP verification', { category });
    replaceProfile(profile);
    return true;
  };
}
