import { untilConnected } from 'kad-platform/network';
import { callService } from '../calls/makeApiCall';
import { callServiceWithRefresh } from '../calls/makeAuthApiCall';
import { isRequestCanceled } from '../calls/results';
import type { APICall, APIResponse, ResponseBody } from '../calls/types';
import { logger } from '../diagnostics/logger';
import { scrubSensitiveString } from '../diagnostics/scrub';

/** A call that changes something. Only a declared write and `fireAndForget` send it, so that none goes unwatched. */
export class UnsentWrite<Reply = unknown> {
  constructor(
    readonly call: APICall,
    private readonly makeCall: typeof callService<Reply>,
  ) {}

  /** What became of a write that went with the network can be found out, and told, only when that is back. */
  static async send<Reply>(write: UnsentWrite<Reply>): Promise<APIResponse<ResponseBody<Reply>>> {
    const response = await write.makeCall(write.call);
    if (!response.ok) await untilConnected();
    return response;
  }
}

/** For a package's own helpers. */
export const writeCall = <Reply>(call: APICall) => new UnsentWrite<Reply>(call, callService<Reply>);

/** For a service that rejects the customer's token with 400 or 404: it is refreshed, and the call sent again. */
export const writeCallWithRefresh = <Reply>(call: APICall) =>
  new UnsentWrite<Reply>(call, callServiceWithRefresh<Reply>);

/** For a write of which the customer is told nothing, such as "viewed". Resolves to whether the service took it. */
export async function fireAndForget(write: UnsentWrite): Promise<boolean> {
  const { ok, error } = await UnsentWrite.send(write);
  const { method, url } = write.call;
  if (!ok && !isRequestCanceled(error)) {
    logger.warn('A call in the background failed', { method, url: scrubSensitiveString(url), status: error?.status });
  }
  return ok;
}
