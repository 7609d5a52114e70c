import { sendRequest } from 'kad-platform/http';
import { waitForAppConfig } from './appKeys';
import { APP_CONFIG_URL } from './endpoints';
import { sendCall } from './sendCall';
import type { APICall, APIResponse } from './types';

/** Calls a service of the retailer. Never throws: ask the answer whether it is `ok`. */
export async function makeApiCall<Result = unknown>(request: APICall): Promise<APIResponse<Result>> {
  // The keys come with the app configuration itself.
  if (request.url !== APP_CONFIG_URL) await waitForAppConfig();
  return sendCall(request, { withCustomerId: true, send: sendRequest });
}
