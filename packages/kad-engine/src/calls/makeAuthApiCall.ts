import { authInstance } from './authInstance';
import { waitForAppConfig } from './config/loadAppConfig';
import { withBreadcrumbs } from './requestLog';
import { sendCall } from './sendCall';
import { withLiveToken } from './tokens/liveToken';
import type { APICall } from './types';

/** Like `makeApiCall`; when the service rejects the customer's token, it is refreshed and the call sent again. */
export function makeAuthApiCall<Reply = unknown>(call: APICall) {
  return sendCall<Reply>(call, {
    withCustomerId: false,
    waitUntilReady: waitForAppConfig,
    prepare: withLiveToken,
    send: withBreadcrumbs(authInstance),
  });
}
