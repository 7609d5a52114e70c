import { makeApiCall } from '../calls/makeApiCall';
import { isRequestCanceled } from '../calls/results';
import type { APICall, APIResponse, ResponseBody } from '../calls/types';
import { logger } from '../diagnostics/logger';
import { scrubSensitiveString } from '../diagnostics/scrub';

/** A call that changes something. Only a declared write and `fireAndForget` send it, so that none goes unwatched. */
export class UnsentWrite<Reply = unknown> {
  constructor(
    readonly call: APICall,
    private readonly makeCall: typeof makeApiCall<Reply>,
  ) {}

  static send<Reply>(write: UnsentWrite<Reply>): Promise<APIResponse<ResponseBody<Reply>>> {
    return write.makeCall(write.call);
  }
}

/** For a package's own helpers. Some services want `makeAuthApiCall`. */
export const writeCall = <Reply>(call: APICall, makeCall: typeof makeApiCall<Reply> = makeApiCall<Reply>) =>
  new UnsentWrite<Reply>(call, makeCall);

/** For a write of which the customer is told nothing, such as "viewed". Resolves to whether the service took it. */
export async function fireAndForget(write: UnsentWrite): Promise<boolean> {
  const { ok, error } = await UnsentWrite.send(write);
  const { method, url } = write.call;
  if (!ok && !isRequestCanceled(error)) {
    logger.warn('A call in the background failed', { method, url: scrubSensitiveString(url), status: error?.status });
  }
  return ok;
}
