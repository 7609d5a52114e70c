import { canceled } from '../calls/results';
import type { APIResponse } from '../calls/types';

/**
 * For loads into the store. A new run aborts the one before it, which resolves as canceled, so that a late response
 * never replaces a newer one. `cancel` is for a page that was left meanwhile.
 *
 *     const loadOrders = latestOnly((signal, customerId: string) => getOrders(customerId, { signal }));
 */
export function latestOnly<Args extends unknown[], Result>(
  load: (signal: AbortSignal, ...args: Args) => Promise<APIResponse<Result>>,
) {
  let latest: AbortController | undefined;
  const run = async (...args: Args): Promise<APIResponse<Result>> => {
    latest?.abort();
    latest = new AbortController();
    const { signal } = latest;
    const response = await load(signal, ...args);
    return signal.aborted ? canceled() : response;
  };
  return Object.assign(run, { cancel: () => latest?.abort() });
}
