import { isAxiosError } from 'axios';
import { addBreadcrumb, captureException } from 'kad-platform/crash-reporting';
import { waitForAppConfig } from './appKeys';
import { authInstance } from './authInstance';
import { getDefaultHeaders, mapCustomHeaders } from './headers';
import { isTimeout, optionsOf } from './httpClient';
import { sendRecorded, withMetadata } from './inspector';
import { bodyOf, failureOf, handleApiError, handleApiSuccess, timedOut } from './results';
import { scrubSensitiveString } from './scrub';
import type { APICall, APIResponse } from './types';

/** Like `makeApiCall`, for calls with the customer's token: an expired one is refreshed and the call sent again. */
export async function makeAuthApiCall<Result = unknown>(request: APICall): Promise<APIResponse<Result>> {
  await waitForAppConfig();
  return sendRecorded(send, request) as Promise<APIResponse<Result>>;
}

async function send(request: APICall): Promise<APIResponse> {
  if (!request.moduleId) return withMetadata(handleApiError({ message: 'moduleID is required' }));
  const data = { url: scrubSensitiveString(request.url), method: request.method };
  try {
    request.headers = {
      ...(await getDefaultHeaders(request.url, false)),
      ...request.headers,
      ...mapCustomHeaders(request.customHeaders),
    };
    addBreadcrumb('Making API call', 'auth', data);
    const response = await authInstance(optionsOf(request));
    addBreadcrumb('API call succeeded', 'auth', data);
    return withMetadata(handleApiSuccess(bodyOf(response, request)), response);
  } catch (failure) {
    if (isTimeout(failure)) {
      addBreadcrumb('API call timed out', 'api', data);
      captureException(new Error('Auth API timed out'));
      return withMetadata(timedOut());
    }
    return withMetadata(handleApiError(failureOf(failure)), isAxiosError(failure) ? failure.response : undefined);
  }
}
