import { ENGINE_MODULE_ID } from '../../constants';
import type { Tokens } from '../../store/tokens';
import { getAuthApiKeyWhenReady } from '../config/loadAppConfig';
import { GET_USER_PROFILE } from '../endpoints';
import { sendCall } from '../sendCall';

/** For tokens that can't be refreshed: whether the access token has ended too, by its date or by the identity service. */
export async function isSessionOver({ accessToken, expiresIn }: Tokens): Promise<boolean> {
  if (expiresIn && expiresIn <= Date.now()) return true;
  const { error } = await sendCall({
    url: GET_USER_PROFILE,
    moduleId: ENGINE_MODULE_ID,
    headers: { access_token: accessToken, Expires: '0', 'x-api-key': getAuthApiKeyWhenReady() },
  });
  return String(error?.response?.data?.exception).includes('expired');
}
