import { waitForAppConfig } from './config/loadAppConfig';
import { APP_CONFIG_URL } from './endpoints';
import { sendCall } from './sendCall';
import { sendWithRenewal, withLiveToken } from './tokens/liveToken';
import type { APICall, ReadCall } from './types';

/** Sends any call to a service of the retailer. Packages have `makeApiCall`, `makeQueryCall` and `writeCall` for it. */
export function callService<Reply = unknown>(call: APICall) {
  // The keys come with the app configuration itself.
  const waitUntilReady = call.url === APP_CONFIG_URL ? undefined : waitForAppConfig;
  return sendCall<Reply>(call, { waitUntilReady, prepare: withLiveToken, send: sendWithRenewal });
}

/** Reads from a service of the retailer. Never throws: check the response's `ok`. */
export const makeApiCall = <Reply = unknown>(call: ReadCall) => callService<Reply>(call);

/** Asks a question by POST, because its details do not fit into an address. It changes nothing. */
export const makeQueryCall = <Reply = unknown>(call: Omit<APICall, 'method'>) =>
  callService<Reply>({ ...call, method: 'POST' });
