import type { ApiFailure } from 'kad-engine';

/** What crash reporting may know of a failure: never the body or headers of a request. */
export function toSafeError(thrown: unknown, label: string): Error {
  const { config, response, message } = (thrown ?? {}) as Partial<ApiFailure>;
  const outcome = response?.status ?? (typeof message === 'string' ? message : '');
  const detail = [config?.method?.toUpperCase(), outcome].filter(Boolean).join(' ');
  return new Error(detail ? `${label}: ${detail}` : label);
}

/** The part of the tokens that a log record may carry. */
export const tokenTails = (accessToken?: string, refreshToken?: string) => ({
  accessToken: accessToken?.slice(-5),
  refreshToken: refreshToken?.slice(-5),
});
