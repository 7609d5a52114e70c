import { type APIResponse, ask, isRequestCanceled } from 'kad-engine';
import { useEffect, useEffectEvent } from 'react';

/** For a load of the returns screens that has failed. */
export function showRetryModal({ error }: APIResponse, retry: () => void, message = '') {
  if (isRequestCanceled(error)) return;
  ask({ title: 'Oops, something went wrong?', message, primary: ['Retry', retry], secondary: ['Cancel'] });
}

/** Takes the `failure` of `useLoad` or `usePagedLoad`. */
export function useRetryModal(failure: APIResponse | undefined, retry: () => void, message?: string) {
  const show = useEffectEvent((failed: APIResponse) => showRetryModal(failed, retry, message));
  useEffect(() => {
    if (failure) show(failure);
  }, [failure]);
}
