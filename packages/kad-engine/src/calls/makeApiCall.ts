import { isAxiosError } from 'axios';
import { waitForAppConfig } from './appKeys';
import { APP_CONFIG_URL } from './endpoints';
import { getDefaultHeaders, mapCustomHeaders } from './headers';
import { httpClient, isTimeout, optionsOf } from './httpClient';
import { sendRecorded, withMetadata } from './inspector';
import { bodyOf, failureOf, handleApiError, handleApiSuccess, timedOut } from './results';
import type { APICall, APIResponse } from './types';

/** Calls a service of the retailer. Never throws: ask the answer whether it is `ok`. */
export async function makeApiCall<Result = unknown>(request: APICall): Promise<APIResponse<Result>> {
  // The keys come with the app configuration itself.
  if (request.url !== APP_CONFIG_URL) await waitForAppConfig();
  return sendRecorded(send, request) as Promise<APIResponse<Result>>;
}

async function send(request: APICall): Promise<APIResponse> {
  if (!request.moduleId) return withMetadata(handleApiError({ message: 'moduleID is required' }));
  try {
    request.headers = {
      ...(await getDefaultHeaders(request.url, true)),
      ...request.headers,
      ...mapCustomHeaders(request.customHeaders),
    };
    const response = await httpClient(optionsOf(request));
    return withMetadata(handleApiSuccess(bodyOf(response, request)), response);
  } catch (failure) {
    if (isTimeout(failure)) return withMetadata(timedOut());
    return withMetadata(handleApiError(failureOf(failure)), isAxiosError(failure) ? failure.response : undefined);
  }
}
