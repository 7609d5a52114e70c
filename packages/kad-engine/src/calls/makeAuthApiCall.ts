import { addBreadcrumb, captureException } from 'kad-platform/crash-reporting';
import { scrubSensitiveString } from '../diagnostics/scrub';
import { waitForAppConfig } from './appKeys';
import { authInstance } from './authInstance';
import { isTimeout, sendCall } from './sendCall';
import type { APICall, APIResponse } from './types';

/** Like `makeApiCall`, for calls with the customer's token: an expired one is refreshed and the call sent again. */
export async function makeAuthApiCall<Result = unknown>(request: APICall): Promise<APIResponse<Result>> {
  await waitForAppConfig();
  return sendCall(request, { withCustomerId: false, send });
}

async function send(request: APICall) {
  const data = { url: scrubSensitiveString(request.url), method: request.method };
  addBreadcrumb('Making API call', 'auth', data);
  try {
    const response = await authInstance(request);
    addBreadcrumb('API call succeeded', 'auth', data);
    return response;
  } catch (failure) {
    if (isTimeout(failure)) {
      addBreadcrumb('API call timed out', 'api', data);
      captureException(new Error('Auth API timed out'));
    }
    throw failure;
  }
}
