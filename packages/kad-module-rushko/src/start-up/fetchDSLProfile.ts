import { getErrorMessage, getStore, type UserProfile } from 'kad-engine';
import { MODULE_ID } from '../constants';
import { getAuthTokensState } from '../store/access';
import { log, reportException } from './log';
import { isOver, type Visit } from './visit';

/** The profile of the identity service: names, loyalty cards. The shop also opens without it. */
export async function fetchDSLProfile(visit: Visit, accessToken: string): Promise<UserProfile | undefined> {
  try {
    const { refreshToken, expiresIn } = getAuthTokensState() ?? {};
    const profile = await visit.getIdentityProfile({ accessToken, refreshToken, expiresIn, moduleId: MODULE_ID });
    if (profile && !isOver(visit)) getStore()?.getActions().auth.updateUserProfile(profile);
    return profile;
  } catch (error) {
    log.error('Error fetching DSL profile', { errorMessage: getErrorMessage(error) });
    reportException('fetchDSLProfile', error);
    return undefined;
  }
}
