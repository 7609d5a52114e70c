import { type APIResponse, ask, useLoad, withLoader } from 'kad-engine';

/** Loads once, under the covering loader. Every failure, a time-out too, offers "Retry". */
export function useLoadWithRetry<Result>(
  name: string,
  load: () => Promise<APIResponse<Result>>,
  failureTitle = 'Something went wrong',
) {
  return useLoad([name], () => withLoader(load), {
    onFailure: (_failure, retry) =>
      ask({
        title: failureTitle,
        message: 'We’re having trouble completing your request right now. Please try again.',
        primary: ['Retry', retry],
        secondary: ['Cancel'],
      }),
  });
}
