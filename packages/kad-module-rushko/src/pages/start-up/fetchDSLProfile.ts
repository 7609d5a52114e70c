import { getErrorMessage, getStore, type UserProfile } from 'kad-engine';
import { MODULE_ID } from '../../constants';
import { getAuthTokensState } from '../../session/signedIn';
import { log, reportException } from './log';
import { isAbandoned, type StartUpRun } from './startUpRun';

/** The profile of the identity service: names, loyalty cards. The shop also opens without it. */
export async function fetchDSLProfile(run: StartUpRun, accessToken: string): Promise<UserProfile | undefined> {
  try {
    const { refreshToken, expiresIn } = getAuthTokensState() ?? {};
    const profile = await run.getIdentityProfile({ accessToken, refreshToken, expiresIn, moduleId: MODULE_ID });
    if (profile && !isAbandoned(run)) getStore()?.getActions().auth.updateUserProfile(profile);
    return profile;
  } catch (error) {
    log.error('Error fetching DSL profile', { errorMessage: getErrorMessage(error) });
    reportException('fetchDSLProfile', error);
    return undefined;
  }
}
