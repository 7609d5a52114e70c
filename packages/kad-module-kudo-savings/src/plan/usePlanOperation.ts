import { type APIResponse, handleApiError } from 'kad-engine';
import { useState } from 'react';

/** Runs one change of the plan at a time and keeps its outcome. It shows nothing. */
export function usePlanOperation() {
  const [state, setState] = useState<'idle' | 'loading' | APIResponse>('idle');

  /** Resolves to the outcome. `unableText` is the error of a failure that has none of its own, such as a time-out. */
  async function run(unableText: string, operation: () => Promise<APIResponse>): Promise<APIResponse> {
    setState('loading');
    const answer = await operation();
    const outcome = answer.ok || answer.error ? answer : handleApiError({ message: unableText });
    setState(outcome);
    return outcome;
  }

  const outcome = typeof state === 'string' ? undefined : state;
  return {
    run,
    resetState: () => setState('idle'),
    state: { isLoading: state === 'loading', errors: outcome?.error, response: outcome?.result },
  };
}
