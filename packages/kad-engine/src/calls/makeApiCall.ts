import { waitForAppConfig } from './config/loadAppConfig';
import { APP_CONFIG_URL } from './endpoints';
import { sendCall } from './sendCall';
import { sendWithRenewal, withLiveToken } from './tokens/liveToken';
import type { APICall } from './types';

/** Calls a service of the retailer. Never throws: check the response's `ok`. */
export function makeApiCall<Reply = unknown>(call: APICall) {
  // The keys come with the app configuration itself.
  const waitUntilReady = call.url === APP_CONFIG_URL ? undefined : waitForAppConfig;
  return sendCall<Reply>(call, { waitUntilReady, prepare: withLiveToken, send: sendWithRenewal });
}

/** Asks a question by POST, because its details do not fit into an address. It changes nothing. */
export const makeQueryCall = <Reply = unknown>(call: Omit<APICall, 'method'>) =>
  makeApiCall<Reply>({ ...call, method: 'POST' });
