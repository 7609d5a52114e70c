import { type APIResponse, ask, useLoad, withLoader } from 'kad-engine';
import { useEffect, useEffectEvent } from 'react';

/** Loads once, under the covering loader. Every failure, a time-out too, offers "Retry". */
export function useLoadWithRetry<Result>(name: string, load: () => Promise<APIResponse<Result>>) {
  const { data, failure, reload } = useLoad([name], () => withLoader(load));

  const offerRetry = useEffectEvent(() =>
    ask({
      title: 'Something went wrong',
      message: 'We’re having trouble completing your request right now. Please try again.',
      primary: ['Retry', reload],
      secondary: ['Cancel'],
    }),
  );
  useEffect(() => {
    if (failure) offerRetry();
  }, [failure]);

  return { data, hasFailed: failure !== undefined, reload };
}
