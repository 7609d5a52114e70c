import { ask, type Load } from 'kad-engine';
import { useEffect, useEffectEvent } from 'react';

/** Offers "Retry" after every failure, a time-out too. A screen with several loads joins them first. */
export function useRetryQuestion({ failure, reload }: Load, title = 'Something went wrong') {
  const askToRetry = useEffectEvent(() =>
    ask({
      title,
      message: 'We’re having trouble completing your request right now. Please try again.',
      primary: ['Retry', reload],
      secondary: ['Cancel'],
    }),
  );
  useEffect(() => {
    if (failure) askToRetry();
  }, [failure]);
}
