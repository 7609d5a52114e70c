import { ENGINE_MODULE_ID } from '../constants';
import { logger } from '../diagnostics/logger';
import { CLIENT_TOKEN_URL } from './endpoints';
import { makeAuthApiCall } from './makeAuthApiCall';

/** The app's own token, which services ask for beside or instead of the customer's. Fetched afresh each time. */
export async function getBFFCiamToken(): Promise<string | undefined> {
  const answer = await makeAuthApiCall<{ access_token?: string }>({
    method: 'post',
    moduleId: ENGINE_MODULE_ID,
    url: CLIENT_TOKEN_URL,
    headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
  });
  if (answer.error) {
    logger.error('getBFFCiamToken: Error fetching BFF CIAM token', {
      category: 'auth/kad-engine',
      errorMessage: answer.error.response?.data?.exception,
      errorCode: answer.error.status,
    });
  }
  return answer.result?.access_token;
}

export const getCiamAccessToken = getBFFCiamToken;
