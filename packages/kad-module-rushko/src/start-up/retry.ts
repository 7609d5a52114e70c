import type { APIResponse } from 'kad-engine';

/** Calls again at once after a failure; gives the first success or the last failure. */
export async function retry<Result>(
  attempt: () => Promise<APIResponse<Result>>,
  maxRetries = 3,
): Promise<APIResponse<Result>> {
  const answer = await attempt();
  return answer.ok || maxRetries === 0 ? answer : retry(attempt, maxRetries - 1);
}
