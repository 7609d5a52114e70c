import { type APIResponse, hasTimedOut } from 'kad-engine';

/** Calls again at once after a failure other than a time-out; returns the first success or the last failure. */
export async function retry<Result>(
  attempt: () => Promise<APIResponse<Result>>,
  maxRetries = 3,
): Promise<APIResponse<Result>> {
  const response = await attempt();
  return response.ok || hasTimedOut(response) || maxRetries === 0 ? response : retry(attempt, maxRetries - 1);
}
