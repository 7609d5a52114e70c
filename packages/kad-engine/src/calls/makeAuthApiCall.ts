import { authInstance } from './authInstance';
import { waitForAppConfig } from './config/loadAppConfig';
import { withBreadcrumbs } from './requestLog';
import { sendCall } from './sendCall';
import { withLiveToken } from './tokens/liveToken';
import type { APICall, ReadCall } from './types';

/** Like `callService`; when the service rejects the customer's token, it is refreshed and the call sent again. */
export function callServiceWithRefresh<Reply = unknown>(call: APICall) {
  return sendCall<Reply>(call, {
    withCustomerId: false,
    waitUntilReady: waitForAppConfig,
    prepare: withLiveToken,
    send: withBreadcrumbs(authInstance),
  });
}

/** Like `makeApiCall`, with that refresh. */
export const makeAuthApiCall = <Reply = unknown>(call: ReadCall) => callServiceWithRefresh<Reply>(call);
