import type { ClientTokenResponse } from 'kad-contracts/bff';
import { ENGINE_MODULE_ID } from '../../constants';
import { logger } from '../../diagnostics/logger';
import { waitForAppConfig } from '../config/loadAppConfig';
import { CLIENT_TOKEN_URL } from '../endpoints';
import { sendWithoutRetry, withBreadcrumbs } from '../requestLog';
import { isRequestCanceled } from '../results';
import { sendCall } from '../sendCall';

/** The app's own token, which services ask for beside or instead of the customer's. Fetched afresh each time. */
export async function getBFFCiamToken(): Promise<string | undefined> {
  const response = await sendCall<ClientTokenResponse>(
    {
      method: 'post',
      moduleId: ENGINE_MODULE_ID,
      url: CLIENT_TOKEN_URL,
      headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
    },
    // A refusal starts no token refresh: the refresh needs a client token itself.
    { withCustomerId: false, waitUntilReady: waitForAppConfig, send: withBreadcrumbs(sendWithoutRetry) },
  );
  if (response.error && !isRequestCanceled(response.error)) {
    logger.error('getBFFCiamToken: Error fetching BFF CIAM token', {
      category: 'auth/kad-engine',
      errorMessage: response.error.response?.data?.exception,
      errorCode: response.error.status,
    });
  }
  return response.result?.access_token;
}

export const getCiamAccessToken = getBFFCiamToken;
