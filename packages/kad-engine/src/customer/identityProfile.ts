import { handleApiError, handleApiSuccess } from '../calls/results';
import { ENGINE_MODULE_ID } from '../constants';
import { logger } from '../diagnostics/logger';
import { withRetries } from '../loading/withRetries';
import type { UserProfile } from '../store/auth';
import { getStore } from '../store/holder';
import type { Tokens } from '../store/tokens';
import { AuthAPI } from './AuthAPI';
import { endExpiredSession } from './endExpiredSession';
import { rememberCustomer } from './rememberCustomer';

export interface ProfileRequest extends Partial<Tokens> {
  accessToken: string;
  moduleId: string;
}

const category = 'auth/kad-engine';
export const tokenTail = (token = '') => token.slice(-5);

/** The identity service's record of the customer. A session that the service no longer knows is ended. */
export async function fetchUserProfile(request: ProfileRequest): Promise<UserProfile | undefined> {
  const { accessToken, refreshToken, expiresIn, moduleId } = request;
  const attributes = { category, accessToken: tokenTail(accessToken), moduleId };
  logger.info('useProfile: Fetching user profile(DSL) /ZA/users', attributes);
  const isSameCustomer = rememberCustomer();
  const response = await AuthAPI.getUserProfile(accessToken, moduleId);
  if (!isSameCustomer()) return undefined;
  if (response.ok) {
    logger.info('useProfile: User profile (DSL) fetched successfully', attributes);
    return response.result.response?.user;
  }
  logger.error('useProfile: User profile (DSL) fetch failed', {
    ...attributes,
    errorMessage: response.error?.message ?? response.warning,
    refreshToken: tokenTail(refreshToken),
    expiresIn,
  });
  if (String(response.error?.response?.data?.exception).includes('expired')) {
    const errorMessage = 'Token used or expired';
    logger.warn('useProfile: Session expired, forcing logout', { ...attributes, errorMessage });
    getStore()?.getActions().ui.toggleLoader(false);
    endExpiredSession();
  }
  return undefined;
}

/** Names, numbers and loyalty cards: merged into the stored profile, which lacks them after a launch. */
export const loadIdentityProfile = withRetries(async () => {
  const { accessToken = '', refreshToken, expiresIn } = getStore()?.getState().tokens ?? {};
  const user = await fetchUserProfile({ accessToken, refreshToken, expiresIn, moduleId: ENGINE_MODULE_ID });
  if (!user) return handleApiError({ message: 'The profile could not be loaded' });
  getStore()?.getActions().auth.updateUserProfile(user);
  return handleApiSuccess(user);
});
